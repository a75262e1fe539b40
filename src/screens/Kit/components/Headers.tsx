import { StyleSheet, View } from 'react-native';

import { BackArrowHeader } from '@/components/BackArrowHeader';
import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { Colors } from '@/components/Colors';
import { ImageAssets } from '@/components/ImageAssets';
import { MainModuleHeader } from '@/components/MainModuleHeader';

import { Section } from './Section';

export function Headers() {
  return (
    <Section title="Headers" style={styles.wide}>
      <View style={styles.dark}>
        <BackArrowHeaderNew title="My Cart" showRightTxt rightTxt="3 item(s)" />
        <BackArrowHeaderNew title="A title that is much too long for one line" />
        <MainModuleHeader
          title="Store"
          icon1={ImageAssets.search}
          icon1Label="Search"
          icon2={ImageAssets.cartWithoutBG}
          icon2Label="Cart"
          icon3={ImageAssets.favouriteIcon}
          icon3Label="Wishlist"
        />
      </View>
      <BackArrowHeaderNew theme="white" title="Settings" />
      <BackArrowHeader theme="white" title="Track Order" showRightTxt rightTxt="Help" />
    </Section>
  );
}

const styles = StyleSheet.create({
  wide: { paddingHorizontal: 0 },
  dark: { backgroundColor: Colors.GRADIENT_COLOR2 },
});
