/*
 * Draws a circle that is a grey outline until it is ticked, and is then filled with the given
 * colour and holds a white tick.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';

interface RoundTickProps {
  ticked: boolean;
  /** The colour of the circle when it is ticked. */
  color: string;
}

export const RoundTick = ({ ticked, color }: RoundTickProps) => (
  <View style={[styles.circle, ticked && { borderColor: color, backgroundColor: color }]}>
    {ticked && <Icon source={ImageAssets.greenTick} size={12} color={Colors.Common_White} />}
  </View>
);

/**
 * The radius of 11 is half of the side of 22. Change them together, or the shape is no longer a
 * circle.
 */
const styles = StyleSheet.create({
  circle: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.GREY8080,
    borderRadius: 11,
  },
});
