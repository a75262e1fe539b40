/*
 * A sheet with one or two ways to delete the selected messages, which leaves the deleting itself
 * to its caller's callbacks.
 */
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { SheetRow } from '@/components/overlay/SheetRow';
import { Pictures } from '@/components/picture/ImageAssets';
import type { ChatMessageRow } from '@/core/records/chat';
import { type Id, isSame } from '@/core/records/shape';

interface ChatDeleteModalProps {
  selectedMessage: ChatMessageRow[];
  /**
   * The partner's id. A message counts as the member's own if it was not sent by this id.
   */
  otherPartyProfileUserId: Id;
  msgDeleteforMe: () => void;
  msgDeleteforAll: () => void;
  onClosePress: () => void;
}

/** Asks for whom to delete messages. Only their author can delete them for everyone. */
export function ChatDeleteModal({
  selectedMessage,
  otherPartyProfileUserId,
  msgDeleteforMe,
  msgDeleteforAll,
  onClosePress,
}: ChatDeleteModalProps) {
  // One message from the partner is enough to hide the second row: with three own messages and one
  // of theirs, this is false. An empty selection would give true.
  const isOwn = selectedMessage.every(({ sent_by }) => !isSame(sent_by, otherPartyProfileUserId));
  return (
    <BottomSheet title="Do you want to delete this message ?" onClose={onClosePress}>
      <SheetRow picture={Pictures.delete} title="Delete for me " onPress={msgDeleteforMe} />
      {isOwn && (
        <SheetRow picture={Pictures.delete} title="Delete for All " onPress={msgDeleteforAll} />
      )}
    </BottomSheet>
  );
}
