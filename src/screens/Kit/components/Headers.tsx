/*
 * Stacks the page headers in their variants: with and without text on the right, with icons, with
 * an overlong title, and in the white theme. Those without the white theme sit on a dark ground.
 * There is no state, and the press handlers passed from here all show the same toast.
 */
import { StyleSheet, View } from 'react-native';

import { BackArrowHeader } from '@/components/page/BackArrowHeader';
import { BackArrowHeaderNew } from '@/components/page/BackArrowHeaderNew';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { showToast } from '@/core/device/toast';

import { Section } from './Section';

/**
 * Lives outside the component because it needs nothing from it. The three icons and 'Help' share
 * it.
 */
const onPress = () => showToast('Pressed');

export function Headers() {
  return (
    <Section title="Headers" style={styles.wide}>
      <View style={styles.dark}>
        <BackArrowHeaderNew title="My Cart" rightTxt="3 item(s)" />
        <BackArrowHeaderNew title="A title that is much too long for one line" />
        <MainModuleHeader
          title="Store"
          icons={[
            { picture: ImageAssets.search, label: 'Search', onPress },
            { picture: ImageAssets.cartWithoutBG, label: 'Cart', onPress },
            { picture: ImageAssets.favouriteIcon, label: 'Wishlist', onPress },
          ]}
        />
      </View>
      <BackArrowHeaderNew theme="white" title="Settings" />
      <BackArrowHeader theme="white" title="Matches" />
      <BackArrowHeader theme="white" title="Track Order" rightTxt="Help" rightTxtPress={onPress} />
    </Section>
  );
}

/**
 * `wide` takes away the side padding of Section, so the headers reach both edges as they would on
 * a page.
 */
const styles = StyleSheet.create({
  wide: { paddingHorizontal: 0 },
  dark: { backgroundColor: Colors.GRADIENT_COLOR2 },
});
