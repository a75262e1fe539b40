/*
 * Places a close icon on a white ground over the corner of whatever contains it. The position is
 * absolute, so the button takes no room in the parent's layout. The caller does the removing and
 * can disable the button meanwhile.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface RemoveButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  /**
   * Applied after the button's own style, so a caller can change its position or colour.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button on the upper right corner of a picture, which removes it. */
export const RemoveButton = ({ label, disabled, onPress, style }: RemoveButtonProps) => (
  <PressArea
    once
    label={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Icon source={Pictures.close} size={32} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: moderateScale(10),
    right: moderateScale(10),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.Common_White,
  },
});
