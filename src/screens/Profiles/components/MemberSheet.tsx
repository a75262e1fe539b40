/*
 * Offers a bottom sheet of actions on another member, chosen by how the two stand to each other.
 * Adding a friend, withdrawing a request and unblocking go to `onAct` at once; unfriending,
 * blocking and reporting first set `question`, which shows a `PersonQuestion`, and reach `onAct`
 * on confirmation. Copying the link is handled here, after the call that closes the sheet.
 */
import { useState } from 'react';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { SheetRow } from '@/components/overlay/SheetRow';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { copyToClipboardToast } from '@/components/text/CommonHelpers';
import { showToast } from '@/core/device/toast';
import type { UserProfileData } from '@/core/records/people';
import { ConstantData } from '@/core/text/ConstantData';
import type { PersonAction } from '@/shared/people/actOnPerson';
import { type AskedAction, PersonQuestion } from '@/shared/people/PersonQuestion';
import { standingOf } from '@/shared/people/standing';

interface MemberSheetProps {
  member: UserProfileData;
  /**
   * Receives the action to carry out. The sheet doesn't call `onClose` along with it, so closing
   * is up to the receiver.
   */
  onAct: (action: PersonAction) => void;
  onClose: () => void;
}

/** The options in another member's profile. */
export function MemberSheet({ member, onAct, onClose }: MemberSheetProps) {
  const { profile, profile_link } = member;
  const name = profile.full_name;
  // Undefined while nothing is asked. For 'block', the dialog gets its own text and button; for
  // the other actions, the spread of `false` adds no props.
  const [question, setQuestion] = useState<AskedAction>();
  // Decides the rows: exactly one of Block and Unblock is shown, and at most one of the three
  // friendship rows. 'blocked' matches none of those three.
  const standing = standingOf(member);

  return (
    <>
      <BottomSheet label={name} onClose={onClose}>
        {standing === 'friends' && (
          <SheetRow
            picture={Pictures.unfriend}
            title="Unfriend"
            onPress={() => setQuestion('unfriend')}
          />
        )}
        {standing === 'strangers' && (
          <SheetRow picture={Pictures.add} title="Add Friend" onPress={() => onAct('ask')} />
        )}
        {standing === 'asked' && (
          <SheetRow
            picture={Pictures.unfriend}
            title="Cancel request"
            onPress={() => onAct('withdraw')}
          />
        )}
        {standing === 'blocked' ? (
          <SheetRow picture={Pictures.block} title="Unblock" onPress={() => onAct('unblock')} />
        ) : (
          <SheetRow picture={Pictures.block} title="Block" onPress={() => setQuestion('block')} />
        )}
        <SheetRow
          picture={Pictures.report_post}
          title="Report"
          onPress={() => setQuestion('report')}
        />
        <SheetRow
          picture={Pictures.copy_link}
          title="Copy profile URL"
          onPress={() => {
            onClose();
            copyLink(profile_link);
          }}
        />
        <SheetRow
          picture={ImageAssets.shareNews}
          title="Share Profile"
          onPress={() => {
            onClose();
            showToast(ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON);
          }}
        />
      </BottomSheet>
      {question && (
        <PersonQuestion
          action={question}
          name={name}
          {...(question === 'block' && {
            text: `Are you sure you want to Block ${name}?`,
            confirmText: 'Block',
          })}
          onCancel={() => setQuestion(undefined)}
          onConfirm={() => {
            // `question` is a constant of this render, so `onAct` still gets the action after the
            // state has been cleared.
            setQuestion(undefined);
            onAct(question);
          }}
        />
      )}
    </>
  );
}

/**
 * An empty link is not copied, and a toast says why.
 */
function copyLink(link: string) {
  if (link) void copyToClipboardToast(link, ConstantData.MESSAGE_COPY_PROFILE_LINK);
  else showToast('This profile has no link.');
}
