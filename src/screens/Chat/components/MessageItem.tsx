/*
 * Draws one row of a conversation: a day heading where one is given, the partner's avatar, and a
 * bubble with the time, the state and the upload progress below its content. Selecting and viewing
 * are only reported upwards through `onChoose` and `onView`, while the actions of a refused
 * message go straight to the outbox. The row keeps no state and is memoised, so it relies on its
 * parent passing the same message object and the same functions as long as nothing has changed.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { menuKey } from '@/components/press/menuKey';
import { UnsentActions } from '@/components/press/UnsentActions';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { unsentMessages } from '@/core/chat/outgoing';
import { FILE_GONE } from '@/core/chat/uploads';
import type { ChatPartner } from '@/core/records/chat';
import { isSame } from '@/core/records/shape';
import { fromUnix, written } from '@/core/text/time';
import { selectionTick } from '@/platform/system/haptics';

import { UploadProgress } from '../Attachments/components/UploadProgress';
import { REFUSED, type ShownMessage, WAITING } from '../messages';
import { Bubble } from './Bubble';
import { MessageMark } from './MessageMark';

interface MessageItemProps {
  message: ShownMessage;
  partner: ChatPartner;
  /** The name of the day if this is its first message, otherwise "". */
  day: string;
  /** Whether the message is selected, or undefined if no messages are being selected. */
  chosen?: boolean;
  /**
   * Takes the id, so that one function can serve all rows. A new closure for each row would defeat
   * `memo`.
   */
  onChoose: (id: string) => void;
  onView: (message: ShownMessage) => void;
}

/** A message in its conversation. The member's own are on the right, and the partner's on the left. */
export const MessageItem = memo((props: MessageItemProps) => {
  const { message, partner, day, chosen, onChoose, onView } = props;
  // Ownership is decided against the partner's id, not the member's: whatever the partner hasn't
  // sent is drawn on the right.
  const isOwn = !isSame(message.sent_by, partner.user_id);
  // Undefined for a message without an outbox entry, so a stored message shows no progress
  // whatever its state is.
  const upload = message.unsent?.content.upload;
  const choose = () => onChoose(message.message_id);
  // Only this path gives the tick. The menu key calls `choose` directly and selects without it.
  const longPress = () => {
    selectionTick();
    choose();
  };

  return (
    <View>
      {day !== '' && (
        <Text role="heading" style={styles.day}>
          {day}
        </Text>
      )}
      <View
        {...menuKey(choose)}
        style={[styles.row, isOwn && styles.ownRow, chosen && styles.chosen]}
      >
        {!isOwn && <Avatar source={partner.profile_image} size={26} />}
        <View role="article" style={[styles.column, isOwn && styles.ownColumn]}>
          <Bubble
            message={message}
            isOwn={isOwn}
            chosen={chosen}
            onChoose={choose}
            onLongPress={longPress}
            onView={onView}
          >
            <View accessible style={styles.below}>
              <Text style={CommonStyle.fontRegular10Grey7070}>
                {written(fromUnix(message.created_at), 'hh:mm A')}
              </Text>
              {isOwn && <MessageMark state={message.send_status} />}
              {upload && message.send_status === WAITING && <UploadProgress pick={upload.pick} />}
            </View>
          </Bubble>
          {message.send_status === REFUSED && <NotSent message={message} />}
        </View>
      </View>
    </View>
  );
});
MessageItem.displayName = 'MessageItem';

/**
 * The reason and both actions come from the outbox entry, so a refused state without an entry
 * draws nothing. If the reason is `FILE_GONE`, no function for sending again is passed, and only
 * deleting is left.
 */
function NotSent({ message: { unsent } }: { message: ShownMessage }) {
  if (!unsent) return null;
  return (
    <View style={styles.refused}>
      <Text style={[CommonStyle.fontRegular12, styles.reason]}>{unsent.reason}</Text>
      <UnsentActions
        onSendAgain={
          unsent.reason === FILE_GONE ? undefined : () => void unsentMessages.sendAgain(unsent)
        }
        onDelete={() => unsentMessages.discard(unsent.number)}
      />
    </View>
  );
}

/**
 * The last two digits of the `chosen` colour are its opacity: 0x50 is 80 of 255, about 31 %, so
 * the tint lets the background through.
 */
const styles = StyleSheet.create({
  chosen: { backgroundColor: '#9A141950' },
  day: {
    ...CommonStyle.fontRegular12Grey7070,
    paddingTop: moderateScale(14),
    paddingBottom: moderateScale(6),
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(4),
  },
  ownRow: { justifyContent: 'flex-end' },
  column: { maxWidth: '80%', alignItems: 'flex-start' },
  ownColumn: { alignItems: 'flex-end' },
  below: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  refused: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  reason: { width: '100%', color: Colors.Common_Red, textAlign: 'right' },
});
