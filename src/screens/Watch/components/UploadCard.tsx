import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { open } from '@/navigation/open';

/** Invites members to send in a video of their own. */
export const UploadCard = () => (
  <View style={styles.card}>
    <Picture source={ImageAssets.mikegirl} style={StyleSheet.absoluteFill} />
    <Text style={styles.text}>Bearing witness to God is truly doing a duty</Text>
    <PressArea onPress={() => open('WatchSelectTestmonial')} style={styles.button}>
      <Icon source={ImageAssets.plusIconWhite} size={18} />
      <Text style={styles.label}>Upload testimonial</Text>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: width * 0.42,
    justifyContent: 'center',
    gap: moderateScale(14),
    marginTop: moderateScale(24),
    marginHorizontal: moderateScale(15),
    padding: moderateScale(16),
    borderRadius: moderateScale(14),
    overflow: 'hidden',
  },
  text: { ...CommonStyle.fontMedium16White, width: '50%' },
  button: {
    ...inRow(8),
    alignSelf: 'flex-start',
    minHeight: 44,
    paddingHorizontal: moderateScale(16),
    borderRadius: 22,
    backgroundColor: Colors.Common_Red,
  },
  label: { ...CommonStyle.fontMedium13White, textTransform: 'capitalize' },
});
