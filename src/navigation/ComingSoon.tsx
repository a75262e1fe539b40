import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';
import { ConstantData } from '@/core/ConstantData';

import { goBack } from './open';

/** Stands in for a screen that the app doesn't have yet, so that every way leads somewhere. */
export function ComingSoon() {
  const { name } = useRoute();
  return (
    <View style={styles.page}>
      <Text role="heading" style={[CommonStyle.pageHeadingWhite, styles.text]}>
        {name.replace(/([a-z])([A-Z])/g, '$1 $2')}
      </Text>
      <Text style={[CommonStyle.fontRegular14White, styles.text]}>
        {ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON}
      </Text>
      <PressArea onPress={goBack} style={styles.button}>
        <Text style={CommonStyle.fontMedium14White}>Back</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    padding: moderateScale(24),
    backgroundColor: Colors.GRADIENT_COLOR2,
  },
  text: { textAlign: 'center' },
  button: {
    marginTop: moderateScale(12),
    paddingHorizontal: moderateScale(28),
    paddingVertical: moderateScale(12),
    borderRadius: moderateScale(22),
    backgroundColor: Colors.White_Opacity_10,
  },
});
