/*
 * Draws a bottom sheet of actions for one person and carries out the one that is chosen. The hook
 * holds the person in its state: `openMenu` sets them, and closing clears them, which takes the
 * sheet away. Chat starts at once, while the other rows first set a question, which is drawn as a
 * dialog along with the sheet. Confirming it closes the menu and calls `actOnPerson`; cancelling
 * clears the question and leaves the sheet open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BottomSheet } from '@/components/overlay/BottomSheet';
import { SheetRow } from '@/components/overlay/SheetRow';
import { Avatar } from '@/components/picture/Avatar';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';

import { actOnPerson } from './actOnPerson';
import { openChat } from './openChat';
import { type AskedAction, PersonQuestion } from './PersonQuestion';
import { friendsSince } from './texts';

interface PersonMenuProps {
  person: FriendSummary;
  /** Adds "Unfriend", for the member's own friends. */
  canUnfriend?: boolean;
  /**
   * The toast after each action, without the person's name at its beginning. By default, it is the server's
   * message.
   */
  success?: Partial<Record<AskedAction, string>>;
  onClose: () => void;
}

/**
 * The menu for a person in a list. `openMenu` opens it, and the screen has to draw `layer`. The menu stays
 * open even if the person leaves the list.
 */
export function usePersonMenu(menu: Pick<PersonMenuProps, 'canUnfriend' | 'success'>) {
  // Holds the whole person and not just an id, so the menu needs no list to find the name and the
  // picture again.
  const [person, openMenu] = useState<FriendSummary>();
  // Undefined while nobody is chosen, so the screen can draw it at any time. Closing unmounts the
  // menu, and with it a question that was still open.
  const layer = person && (
    <PersonMenu {...menu} person={person} onClose={() => openMenu(undefined)} />
  );
  return { openMenu, layer };
}

/** Asks for a confirmation before a person is removed, blocked or reported. */
function PersonMenu({ person, canUnfriend, success, onClose }: PersonMenuProps) {
  // Undefined while nothing has to be confirmed.
  const [question, setQuestion] = useState<AskedAction>();
  const name = person.full_name;

  function act(action: AskedAction) {
    // Closes first, so that the sheet and the dialog don't wait for the server. The request goes
    // on without this component.
    onClose();
    const end = success?.[action];
    // With the name "Ana" and the text "was blocked.", the toast is "Ana was blocked." Without a
    // text, undefined is passed on, and `actOnPerson` chooses the toast.
    void actOnPerson(person, action, end && `${name} ${end}`);
  }

  return (
    <>
      <BottomSheet label={name} onClose={onClose}>
        <Head person={person} />
        <SheetRow
          picture={Pictures.chat}
          title={`Chat with ${name}`}
          description={`Start your conversation with ${name}`}
          onPress={() => {
            // Clears the person before the chat opens, so the menu isn't still there when the
            // member comes back.
            onClose();
            openChat(person);
          }}
        />
        {canUnfriend && (
          <SheetRow
            picture={Pictures.unfriend}
            title={`Unfriend ${name}`}
            description={`Remove ${name} from your friend list.`}
            onPress={() => setQuestion('unfriend')}
          />
        )}
        <SheetRow
          picture={Pictures.block}
          title={`Block ${name}`}
          description="People you block can no longer send friend requests, tag you, invite you to events or see content you post."
          onPress={() => setQuestion('block')}
        />
        <SheetRow
          picture={Pictures.report_post}
          title={`Report ${name}`}
          description="Your report is anonymous. We won’t notify the account that you reported them."
          onPress={() => setQuestion('report')}
        />
      </BottomSheet>
      {question && (
        <PersonQuestion
          action={question}
          name={name}
          onCancel={() => setQuestion(undefined)}
          onConfirm={() => act(question)}
        />
      )}
    </>
  );
}

function Head({ person }: Pick<PersonMenuProps, 'person'>) {
  // Without a text from `friendsSince`, the line below the name is left out.
  const since = friendsSince(person);
  return (
    <View style={styles.head}>
      <Avatar source={person.profile_image} size={50} />
      <View style={styles.texts}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          {person.full_name}
        </Text>
        {since && <Text style={CommonStyle.fontRegular12Grey7070}>{since}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    ...inRow(14),
    paddingHorizontal: '7.5%',
    paddingBottom: moderateScale(10),
  },
  texts: { flex: 1, gap: 2 },
});
