import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { moderateScale } from '@/components/ScreenSizing';

interface GuestCountProps {
  count: number | string;
  /** On a banner. */
  light?: boolean;
}

/** How many people an event is about. */
export function GuestCount({ count, light = false }: GuestCountProps) {
  const color = light ? Colors.Common_White : Colors.GREY4A4A;
  return (
    <View style={styles.row}>
      <Icon source={Pictures.invite_people_for_event} size={16} color={color} />
      <Text style={[CommonStyle.fontMedium12, { color }]}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(4) },
});
