/*
 * Draws an event as a plain row with its name, its local day and an arrow. It has no picture and
 * no state, and the whole row is one press area that calls `onPress`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

import { shortDay } from '../texts';

interface FoundEventProps {
  event: TicketedEvent;
  onPress: () => void;
}

/**
 * The name has no line limit, unlike on the cards, so a long one makes the row taller instead of
 * being cut off.
 */
export const FoundEvent = ({ event: { name, event_date }, onPress }: FoundEventProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium15Grey}>{name}</Text>
      <Text style={styles.day}>{shortDay(event_date)}</Text>
    </View>
    <Icon source={ImageAssets.rightarrow} size={16} />
  </PressArea>
);

/**
 * `flex: 1` lets the texts take all the width beside the arrow. This keeps the arrow at the right
 * edge and makes a long name wrap before it.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingHorizontal: moderateScale(18),
    paddingVertical: moderateScale(14),
  },
  texts: { flex: 1, gap: moderateScale(3) },
  day: { ...CommonStyle.fontRegular13, color: Colors.Common_Red },
});
