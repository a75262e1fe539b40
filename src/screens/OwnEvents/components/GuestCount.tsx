import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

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
