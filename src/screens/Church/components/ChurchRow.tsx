/*
 * Draws a church of the list as a pressable row with its name, address and distance. It keeps no
 * state; what a press does is up to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';

import type { NearChurch } from '../useChurches';

/**
 * Extending `NearChurch` ties the row to what `useChurches` returns, so a change of that type
 * shows up here when compiling.
 */
interface ChurchRowProps extends NearChurch {
  onPress: () => void;
}

/**
 * The distance is shown with two decimals, so 1.5606 reads "1.56 Km away".
 */
export const ChurchRow = ({ church, distance, onPress }: ChurchRowProps) => (
  <PressArea onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium15Grey}>
        {church.name}
      </Text>
      <Text numberOfLines={linesOf(1)} style={styles.address}>
        {church.vicinity}
      </Text>
      <Fact
        icon={ImageAssets.location}
        size={14}
        color={Colors.Common_Red}
        textStyle={CommonStyle.fontRegular12}
        style={styles.distance}
      >
        {distance.toFixed(2)} Km away
      </Fact>
    </View>
    <Icon source={ImageAssets.rightarrow} size={16} />
  </PressArea>
);

/**
 * `texts` takes the remaining width, so a long name is wrapped or cut and the arrow keeps its
 * place.
 */
const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    padding: moderateScale(15),
    borderBottomWidth: moderateScale(5),
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  texts: { flex: 1, gap: moderateScale(4) },
  address: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  distance: { gap: moderateScale(5) },
});
