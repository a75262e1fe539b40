/*
 * Turns the numeric state of a message into an icon with a label for screen readers, using one
 * table for the outbox's states and the stored ones.
 */
import { View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { DELIVERED, READ, SENT } from '@/core/records/chat';
import { textSize } from '@/platform/screen/window';

import { REFUSED, WAITING } from '../messages';

const marks: Record<number, [picture: PictureSource, label: string]> = {
  [REFUSED]: [Pictures.messagefailed, 'Not sent'],
  [WAITING]: [Pictures.messagewaiting, 'Waiting to be sent'],
  [SENT]: [Pictures.messagesent, 'Sent'],
  [DELIVERED]: [Pictures.messageseen, 'Delivered'],
  [READ]: [Pictures.double_checked_icon, 'Read'],
};

/** An icon for the state of a message. */
export function MessageMark({ state }: { state: number }) {
  // A state without an entry gets the mark of `SENT`. Without this fallback, destructuring
  // undefined would throw while rendering.
  const [picture, label] = marks[state] ?? marks[SENT];
  return (
    <View role="img" aria-label={label}>
      <Icon source={picture} size={14 * textSize} />
    </View>
  );
}
