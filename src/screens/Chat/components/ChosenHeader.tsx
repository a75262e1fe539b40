/*
 * A header that shows how many messages are selected and offers to copy or delete them. The
 * selection belongs to the caller, and each action reads what it needs from it before calling
 * onDone. Delete first opens ChatDeleteModal, whose answer decides between deleting for the member
 * and for everyone.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Pictures } from '@/components/picture/ImageAssets';
import { copyToClipboardToast } from '@/components/text/CommonHelpers';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { deleteMessages } from '@/core/chat/deleting';
import { CHAT_MESSAGE_TYPE_TEXT, type ChatPartner } from '@/core/records/chat';

import type { ShownMessage } from '../messages';
import { ChatDeleteModal } from './ChatDeleteModal';

interface ChosenHeaderProps {
  partner: ChatPartner;
  /** The selected messages, in the order in which they were selected. */
  messages: ShownMessage[];
  /**
   * Ends the selection. The back arrow calls it too, without doing anything to the messages.
   */
  onDone: () => void;
}

/** Replaces the header while messages are selected. Its buttons copy and delete them. */
export function ChosenHeader({ partner, messages, onDone }: ChosenHeaderProps) {
  // Whether the sheet with the question is open. Closing the sheet resets it, but keeps the
  // selection.
  const [asking, setAsking] = useState(false);
  // There must be at least one message, because the type of the first is read without a check.
  const [first] = messages;

  // The copying isn't awaited, so the selection ends at once.
  const copy = () => {
    void copyToClipboardToast(first.message);
    onDone();
  };
  // The second argument decides the reach: with the partner's id the messages are deleted for
  // both, with undefined only for the member. The ids are collected before onDone, which may empty
  // the selection, and the header doesn't wait for the result.
  const remove = (forAll: boolean) => {
    const ids = messages.map(({ message_id }) => message_id);
    void deleteMessages(ids, forAll ? partner.user_id : undefined);
    onDone();
  };

  return (
    <Header onBack={onDone}>
      <Text
        aria-label={`${messages.length} chosen`}
        style={[CommonStyle.fontMedium16White, styles.count]}
      >
        {messages.length}
      </Text>
      <View style={styles.icons}>
        {first.type === CHAT_MESSAGE_TYPE_TEXT && (
          <HeaderIcon picture={Pictures.copy_circle} label="Copy" onPress={copy} />
        )}
        <HeaderIcon
          picture={Pictures.delete_circle}
          label="Delete"
          onPress={() => setAsking(true)}
        />
      </View>
      {asking && (
        <ChatDeleteModal
          selectedMessage={messages}
          otherPartyProfileUserId={partner.user_id}
          msgDeleteforMe={() => remove(false)}
          msgDeleteforAll={() => remove(true)}
          onClosePress={() => setAsking(false)}
        />
      )}
    </Header>
  );
}

/**
 * The count takes all the free room and so pushes the icons to the far end.
 */
const styles = StyleSheet.create({
  count: { flex: 1 },
  icons: { flexDirection: 'row' },
});
