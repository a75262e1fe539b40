/*
 * Draws one notification as a row that can be pressed, held or swiped away, with the heading of
 * its day above it if it has one. It keeps no state: whether it is unread comes from the entry,
 * and whether it is chosen comes from the list, which also handles the gestures.
 */
import { StyleSheet, Text, View } from 'react-native';

import { InputCheckbox } from '@/components/form/InputCheckbox';
import { SwipeToDelete } from '@/components/list/SwipeToDelete';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { TimeAgo } from '@/components/text/TimeAgo';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { NotificationEntry } from '@/core/records/notifications';
import { getTimeSlicewithtimestamp } from '@/core/text/time';

interface NotificationItemProps {
  entry: NotificationEntry;
  /** The heading above this entry, or "". */
  day: string;
  /** Whether the entry is selected. Undefined if the member isn't selecting entries. */
  chosen?: boolean;
  /**
   * Shared by the row and its checkbox, so a press on either has the same effect.
   */
  onPress: () => void;
  onLongPress: () => void;
  onDelete: () => void;
}

/**
 * `chosen` has three states. Undefined leaves the checkbox out, while false shows an empty one, so
 * the check has to be against undefined and not for a truthy value. The heading stays outside the
 * swipe area and doesn't move or react with the row.
 */
export function NotificationItem({
  entry,
  day,
  chosen,
  onPress,
  onLongPress,
  onDelete,
}: NotificationItemProps) {
  // The conversion makes 0 and "0" count alike. Null also becomes 0 and so counts as unread, while
  // a missing value becomes NaN and counts as read.
  const unread = Number(entry.view_user_id) === 0;
  return (
    <>
      {day !== '' && (
        <Text role="heading" style={styles.day}>
          {day}
        </Text>
      )}
      <SwipeToDelete
        name={entry.subject}
        onPress={onPress}
        onLongPress={onLongPress}
        onDelete={onDelete}
        aside={
          chosen !== undefined && (
            <InputCheckbox checked={chosen} onPress={onPress} label={entry.subject} />
          )
        }
        style={unread && styles.unread}
      >
        <View style={styles.line}>
          <Picture
            source={entry.image}
            placeholder={ImageAssets.dummyWallpaper}
            style={styles.picture}
          />
          <View style={styles.texts}>
            <View style={styles.head}>
              <Text numberOfLines={linesOf(2)} style={styles.subject}>
                {entry.subject}
              </Text>
              {unread && <View role="img" aria-label="Unread" style={styles.dot} />}
            </View>
            <Text numberOfLines={linesOf(2)} style={styles.message}>
              {entry.message}
            </Text>
            <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular11Grey7070}>
              <TimeAgo time={entry.create_date} phrase={getTimeSlicewithtimestamp} />
            </Text>
          </View>
        </View>
      </SwipeToDelete>
    </>
  );
}

/**
 * Half of this is the radius, which makes the picture a circle: 48 would give a radius of 24
 * before scaling.
 */
const PICTURE = moderateScale(48);
/**
 * Not scaled, unlike the picture, so the dot is 8 wide with a radius of 4 on every screen.
 */
const DOT = 8;

/**
 * `flex: 1` on the texts gives them the width that the picture leaves, so that long ones wrap
 * inside the row. On the subject it does the same beside the dot, which is thereby kept at the
 * right end.
 */
const styles = StyleSheet.create({
  day: {
    ...CommonStyle.fontMedium12Grey7070,
    paddingTop: moderateScale(14),
    paddingBottom: moderateScale(8),
    textAlign: 'center',
  },
  line: {
    ...inRow(12),
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(12),
  },
  unread: { backgroundColor: '#FFF6F6' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.Common_Red },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  texts: { flex: 1, gap: moderateScale(3) },
  head: inRow(8),
  subject: { ...CommonStyle.fontMedium14Grey, flex: 1 },
  message: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
});
