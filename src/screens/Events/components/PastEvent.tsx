/*
 * Draws an event as a small tile with just its picture and name, the name being limited in its
 * lines. A press goes to the caller.
 */
import { StyleSheet, Text } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';
import type { TicketedEvent } from '@/core/records/events';

interface PastEventProps {
  event: TicketedEvent;
  onPress: () => void;
}

/** A past event as a tile. Three tiles fit into a row. */
export const PastEvent = ({ event: { name, thumb }, onPress }: PastEventProps) => (
  <PressArea onPress={onPress} style={styles.tile}>
    <Picture source={thumb} placeholder={ImageAssets.dummyWallpaper} style={styles.picture} />
    <Text numberOfLines={linesOf(2)} style={CommonStyle.fontRegular12Grey}>
      {name}
    </Text>
  </PressArea>
);

/**
 * Three tiles take 3 × 31.3 = 93.9 percent of the row, which leaves 6.1 percent for the two gaps
 * between them. A wider gap would push the third tile into the next row if the row wraps. On a
 * screen 390 wide, the picture is 390 / 3 - 20 = 110 high.
 */
const styles = StyleSheet.create({
  tile: { width: '31.3%', gap: moderateScale(5) },
  picture: { width: '100%', height: width / 3 - 20, borderRadius: moderateScale(12) },
});
