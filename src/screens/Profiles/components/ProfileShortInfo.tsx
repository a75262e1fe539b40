import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

const icons = {
  location: ImageAssets.location,
  joiningdate: ImageAssets.clock,
  gender: ImageAssets.gender,
  relationstatus: ImageAssets.heart,
  search: ImageAssets.search,
};

interface ProfileShortInfoProps {
  type: keyof typeof icons;
  title: string;
  value: string;
}

/** One fact about a member. */
export const ProfileShortInfo = ({ type, title, value }: ProfileShortInfoProps) => (
  <View style={styles.row}>
    <Icon source={icons[type]} size={20} color={Colors.GREY4A4A} />
    <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>
      <Text style={CommonStyle.fontRegular14Grey9999}>{title} </Text>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(12) },
  // A browser's text is else as wide as its longest word.
  text: { flex: 1, minWidth: 0 },
});
