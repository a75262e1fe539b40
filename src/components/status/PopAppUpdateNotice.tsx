/*
 * Shows a fixed message over a background picture and leaves the update itself to `onClick`. There
 * is no second button, so the notice offers no way past it.
 */
import { Image, ImageBackground, ScrollView, StyleSheet, Text } from 'react-native';

import { Pictures } from '../picture/ImageAssets';
import { ButtonComp } from '../press/ButtonComp';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

/** Replaces the whole app if this version is too old and must be updated. */
export function PopAppUpdateNotice({ onClick }: { onClick?: () => void }) {
  return (
    <ImageBackground source={Pictures.bg_update} style={CommonStyle.displayFlex}>
      <ScrollView contentContainerStyle={styles.page}>
        <Image source={Pictures.update_app} resizeMode="contain" style={styles.picture} />
        <Text role="heading" style={[CommonStyle.pageHeadingWhite, styles.text]}>
          Time to update!
        </Text>
        <Text style={[CommonStyle.fontRegular14White, styles.text]}>
          We added lots of new features and fix some bugs to make your experience as smooth as
          possible.
        </Text>
        <ButtonComp title="Update App" onPress={onClick} btnContainerStyle={styles.button} />
      </ScrollView>
    </ImageBackground>
  );
}

/**
 * `flexGrow` makes the content at least as high as the scroll view, which centring needs, while
 * longer content, such as with large text, still scrolls. The button needs `alignSelf`, since
 * `alignItems` would otherwise make it only as wide as its own content.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(16),
    padding: moderateScale(30),
  },
  picture: { width: 210, height: 250 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: moderateScale(16) },
});
