/*
 * Draws one option of a group as a rounded chip with a mark or a picture in front of its name. It
 * keeps no state: the caller says whether it is selected and changes that in response to a press.
 * The colors turn around with the selection, from white text on a faint chip to grey text on a
 * white one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { Icon } from '../picture/Icon';
import { pictureAddress } from '../picture/Picture';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface OptionSelectWithTickProps {
  optionName: string;
  isSelected: boolean;
  onPress: () => void;
  /** For a group in which several options can be selected. */
  several?: boolean;
  /** The path of a picture on the server, which is shown instead of the tick. */
  optionImg?: string;
  /**
   * Blocks presses in either state, but only an unselected option is faded, so a selection that
   * can't be changed stays easy to read.
   */
  disabled?: boolean;
}

/** An option that can be selected, on a dark background. */
export const OptionSelectWithTick = ({
  optionName,
  isSelected,
  onPress,
  several = false,
  optionImg,
  disabled = false,
}: OptionSelectWithTickProps) => (
  <PressArea
    role={several ? 'checkbox' : 'radio'}
    aria-checked={isSelected}
    disabled={disabled}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected, disabled && !isSelected && styles.disabled]}
  >
    {optionImg === undefined ? (
      <View style={[styles.mark, isSelected && styles.ticked]}>
        {isSelected && <Glyph name="check" size={10} color={Colors.Common_White} />}
      </View>
    ) : (
      <Icon
        source={{ uri: pictureAddress(optionImg), width: 18, height: 18 }}
        size={18}
        color={isSelected ? Colors.RED : Colors.Common_White}
      />
    )}
    <Text
      style={[
        isSelected ? CommonStyle.fontMedium14Grey : CommonStyle.fontMedium14White,
        styles.name,
      ]}
    >
      {optionName}
    </Text>
  </PressArea>
);

/**
 * The radius of 22 is half the minimum height, so a chip with one line has round ends. Mark and
 * picture are both 18 wide, so names start at the same distance from the edge with either.
 */
const styles = StyleSheet.create({
  chip: {
    ...inRow(8),
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: moderateScale(14),
    paddingVertical: moderateScale(8),
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_10,
  },
  selected: { backgroundColor: Colors.Common_White },
  disabled: { opacity: 0.5 },
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: Colors.White_Opacity_28,
  },
  ticked: { backgroundColor: Colors.Common_Red },
  name: { flexShrink: 1 },
});
