import { StyleSheet, Text, View, type ViewProps } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface CartButtonProps extends Pick<ViewProps, 'onLayout'> {
  title: string;
  onPress: () => void;
  /** Floats above the page, at its lower edge. */
  floats?: boolean;
}

/**
 * Adds a product to the cart, or opens the cart. Until the button on the page is visible, a copy of it floats
 * above the page. Screen readers and the Tab key skip the copy. After the first half of a double press, the
 * button may open the cart instead.
 */
export const CartButton = ({ title, onPress, floats = false, onLayout }: CartButtonProps) => (
  <View
    aria-hidden={floats}
    importantForAccessibility={floats ? 'no-hide-descendants' : 'auto'}
    onLayout={onLayout}
    style={[styles.bar, floats && styles.floating]}
  >
    <PressArea once onPress={onPress} tabIndex={floats ? -1 : 0} style={styles.button}>
      <Icon source={Pictures.bagIconTab} size={20} />
      <Text style={CommonStyle.fontMedium16White}>{title}</Text>
    </PressArea>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: moderateScale(15),
    paddingVertical: moderateScale(10),
    backgroundColor: Colors.Common_White,
  },
  floating: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.10)',
  },
  button: {
    ...inRow(10),
    justifyContent: 'center',
    minHeight: 48,
    borderRadius: 24,
    backgroundColor: Colors.Common_Red,
  },
});
