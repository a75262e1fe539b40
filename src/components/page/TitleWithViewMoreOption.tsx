/*
 * Lays out a row in which the texts take all the width that the button leaves, so that a long
 * title wraps instead of pushing the button out. Title and button text together form the button's
 * label, and `containerStyle` comes last, so callers such as `SectionTitle` can replace the row's
 * margins.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface TitleWithViewMoreOptionProps {
  title?: string;
  /**
   * Replaces the default font instead of adding to it, so it should be a complete text style.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** A text below the title. */
  text?: string;
  option?: string;
  /**
   * Leaving this out doesn't remove the button; only `hideOption` does.
   */
  onOptionPress?: () => void;
  hideOption?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The title of a section, with a button that opens the whole list. */
export function TitleWithViewMoreOption({
  title = '',
  titleStyle = CommonStyle.fontMedium14,
  text,
  option = 'View All',
  onOptionPress = () => undefined,
  hideOption = false,
  containerStyle,
}: TitleWithViewMoreOptionProps) {
  // For the title "Songs" the label is "View All: Songs", which tells several such buttons apart.
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.texts}>
        <Text role="heading" style={titleStyle}>
          {title}
        </Text>
        {text !== undefined && <Text style={styles.text}>{text}</Text>}
      </View>
      {!hideOption && (
        <PressArea quiet label={`${option}: ${title}`} onPress={onOptionPress}>
          <Text style={styles.option}>{option}</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...inRow(10),
    marginBottom: moderateScale(8),
  },
  texts: { flex: 1, gap: moderateScale(2) },
  text: { ...CommonStyle.fontRegular13, color: Colors.GREY4A4A },
  option: { ...CommonStyle.fontRegular12, color: Colors.RED },
});
