/*
 * Draws one row of the chat list: the picture, then a line with name and time, then a line with
 * the preview and its marks. The values come ready from a ShownChat, and the row keeps no state.
 * MatrimonyMark is also used by the header of a conversation.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, textBoxScale, textScale } from '@/components/theme/ScreenSizing';
import { gettimestamp } from '@/core/chat/texts';
import { textSize } from '@/platform/screen/window';

import { REFUSED, type ShownChat } from '../messages';
import { MessageMark } from './MessageMark';

interface ChatRowProps {
  /**
   * Its state is undefined when the last message needs no mark.
   */
  chat: ShownChat;
  /** Whether the two members are connected through matrimony. */
  matrimony: boolean;
  onPress: () => void;
}

/** A conversation in the list of chats, with its last message. */
export function ChatRow({ chat, matrimony, onPress }: ChatRowProps) {
  // An unread count above 0 makes the preview bolder and adds the badge. The state is looked at
  // separately: REFUSED gives the words "Not sent", any other defined state gives a MessageMark,
  // and undefined gives neither.
  const { partner, preview, time, unread, state } = chat;
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <Avatar source={partner.profile_image} size={50} style={styles.picture} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.first]}>
          <Text numberOfLines={linesOf(1)} style={[CommonStyle.fontMedium14Grey, styles.name]}>
            {partner.full_name}
          </Text>
          {matrimony && <MatrimonyMark />}
          <Text style={[CommonStyle.fontRegular11Grey7070, styles.time]}>{gettimestamp(time)}</Text>
        </View>
        <View style={styles.line}>
          <Text
            numberOfLines={linesOf(1)}
            style={[unread > 0 ? CommonStyle.fontMedium13Grey : styles.seen, styles.preview]}
          >
            {preview}
          </Text>
          {unread > 0 && <Unread count={unread} />}
          {state === REFUSED && <Text style={styles.refused}>Not sent</Text>}
          {state !== undefined && state !== REFUSED && <MessageMark state={state} />}
        </View>
      </View>
    </PressArea>
  );
}

/**
 * The icon has no text, so the role and the label tell a screen reader what it means.
 */
export const MatrimonyMark = () => (
  <View role="img" aria-label="Matrimony">
    <Icon source={ImageAssets.explorematrimony} size={16} />
  </View>
);

/**
 * The label already contains the number. The inner text is hidden from screen readers, otherwise
 * they could read a bare number as well.
 */
const Unread = ({ count }: { count: number }) => (
  <View role="img" aria-label={`${count} unread`} style={styles.badge}>
    <Text aria-hidden style={styles.count}>
      {count}
    </Text>
  </View>
);

/**
 * Height and least width of the badge, which grow with the text size so that the number still
 * fits.
 */
const BADGE = textBoxScale(20);

/**
 * The name may shrink and the automatic margin pushes the time to the far end, so a long name is
 * cut before the mark or the time is. The badge is as wide as it is high for a short number and
 * gets wider for a long one. With a BADGE of 20, the padding is 5 on each side and the radius 10,
 * which keeps the ends round. These styles are computed once, when the module loads.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(10),
  },
  picture: { borderWidth: 1, borderColor: Colors.LineGreyColor },
  texts: { flex: 1, gap: moderateScale(3) },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  // Enlarged texts need two lines.
  first: { flexWrap: textSize > 1.3 ? 'wrap' : 'nowrap' },
  name: { flexShrink: 1 },
  time: { marginLeft: 'auto' },
  preview: { flex: 1 },
  seen: { ...CommonStyle.fontRegular13, color: Colors.PhotoBorderColor },
  refused: { ...CommonStyle.fontRegular12, color: Colors.Common_Red },
  badge: {
    minWidth: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: BADGE / 4,
    borderRadius: BADGE / 2,
    backgroundColor: Colors.Common_Red,
  },
  count: { ...CommonStyle.fontMedium12White, lineHeight: textScale(14) },
});
