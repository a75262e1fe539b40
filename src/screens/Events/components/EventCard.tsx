/*
 * Draws an event as a pressable card with its picture, day, name, artists and venue. The helpers
 * from `../texts` turn the stored date into local time and join the lists. The card keeps no state
 * and only hands a press to `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { artistsOf, isToday, shortDay, venueOf } from '../texts';

interface EventCardProps {
  event: TicketedEvent;
  onPress: () => void;
}

/** An upcoming event. Two cards fit side by side. */
export function EventCard({ event, onPress }: EventCardProps) {
  const { thumb, event_date, name } = event;
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <View>
        <Picture source={thumb} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
        {isToday(event_date) && <Text style={styles.badge}>TODAY</Text>}
      </View>
      <Text style={styles.day}>{shortDay(event_date)}</Text>
      <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14Grey}>
        {name}
      </Text>
      <Text numberOfLines={linesOf(2)} style={styles.detail}>
        {`Artist: ${artistsOf(event)}`}
      </Text>
      <Text numberOfLines={linesOf(2)} style={styles.detail}>
        {venueOf(event)}
      </Text>
    </PressArea>
  );
}

/**
 * This and `CARD_EDGE` have to stay above `styles`, which reads them as soon as the module loads.
 * A row of two cards must use the same spacings to fill the screen.
 */
export const CARD_GAP = moderateScale(12);
export const CARD_EDGE = moderateScale(15);

/**
 * With unscaled numbers and a width of 390, a card gets (390 - 12) / 2 - 15 = 174, and 2 × 174 +
 * 12 + 2 × 15 makes 390 again. The badge's `bottom` of 13 includes the picture's margin of 5, so
 * it sits 8 above the picture's edge, as far as from its right side.
 */
const styles = StyleSheet.create({
  card: { width: (width - CARD_GAP) / 2 - CARD_EDGE, gap: moderateScale(3) },
  picture: {
    width: '100%',
    height: width / 2 + 10,
    marginBottom: moderateScale(5),
    borderRadius: moderateScale(14),
  },
  badge: {
    ...CommonStyle.fontMedium10,
    position: 'absolute',
    right: moderateScale(8),
    bottom: moderateScale(13),
    paddingHorizontal: moderateScale(8),
    paddingVertical: moderateScale(4),
    borderRadius: moderateScale(6),
    color: Colors.Common_White,
    backgroundColor: Colors.Common_Red,
    overflow: 'hidden',
  },
  day: { ...CommonStyle.fontMedium12, color: Colors.Common_Red },
  detail: { ...CommonStyle.fontRegular12, color: Colors.GREY4A4A },
});
