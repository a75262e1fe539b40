import { StyleSheet, Text } from 'react-native';

import { Icon } from '../picture/Icon';
import type { PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PressArea } from './PressArea';

interface SmallButtonProps {
  title: string;
  /** The name for screen readers, with the row that it belongs to, such as "Add Ruth Keller". */
  label: string;
  onPress: () => void;
  /** An icon before the title. */
  picture?: PictureSource;
  /** Makes the button grey instead of red, for a less important action. */
  grey?: boolean;
}

/** A button in a row of a list. */
export const SmallButton = ({ title, label, onPress, picture, grey = false }: SmallButtonProps) => (
  <PressArea
    once
    label={label}
    onPress={() => onPress()}
    style={[styles.button, grey && styles.grey]}
  >
    {picture !== undefined && (
      <Icon source={picture} size={13} color={grey ? Colors.TabActivate : Colors.Common_White} />
    )}
    <Text style={grey ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13White}>{title}</Text>
  </PressArea>
);

const styles = StyleSheet.create({
  button: {
    minWidth: moderateScale(72),
    minHeight: moderateScale(34),
    flexDirection: 'row',
    // Moves a long title below the icon.
    flexWrap: 'wrap',
    columnGap: moderateScale(6),
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(3),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_Red,
  },
  grey: { backgroundColor: Colors.BUTTON_BG },
});
