import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Colors } from '@/components/Colors';
import { Icon } from '@/components/Icon';
import { Pictures } from '@/components/ImageAssets';
import { PressArea } from '@/components/PressArea';
import { moderateScale } from '@/components/ScreenSizing';

interface RemoveButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Lies on the upper right corner of a picture. */
export const RemoveButton = ({ label, disabled, onPress, style }: RemoveButtonProps) => (
  <PressArea label={label} disabled={disabled} onPress={onPress} style={[styles.button, style]}>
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
