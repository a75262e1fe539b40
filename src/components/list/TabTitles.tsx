/*
 * Draws a row of equally wide titles and marks the one at `current`. It keeps no state: a press
 * only reports its index, and the mark moves once the parent passes a new `current`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface TabTitlesProps {
  titles: string[];
  /** The index of the selected title. */
  current: number;
  /**
   * Also called for the title that is already selected, which `TopTabs` needs for its own
   * `onPress`.
   */
  onPress: (index: number) => void;
  /** Shows the other titles in grey. For titles that scroll away with the page below them. */
  raised?: boolean;
  /** For a dark background. */
  dark?: boolean;
}

/** A row of tabs without their pages. `TopTabs` has both. */
export const TabTitles = ({
  titles,
  current,
  onPress,
  raised = false,
  dark = false,
}: TabTitlesProps) => (
  <View role="tablist" style={[styles.titles, dark && styles.dark]}>
    {titles.map((title, index) => {
      // An index outside `titles`, such as 3 with three titles, selects no tab.
      const isCurrent = index === current;
      return (
        <PressArea
          key={index}
          role="tab"
          aria-selected={isCurrent}
          onPress={() => onPress(index)}
          style={[styles.title, raised && !isCurrent && styles.lower, isCurrent && styles.selected]}
        >
          <Text
            style={[
              isCurrent ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13Grey7070,
              dark && (isCurrent ? styles.white : CommonStyle.fontMedium13Grey9999),
              raised && (isCurrent ? styles.red : styles.grey),
              styles.text,
            ]}
          >
            {title}
          </Text>
        </PressArea>
      );
    })}
  </View>
);

/**
 * In the style lists above, later entries win: with `dark` and `raised` together, the selected
 * title is red, not white. `title` has a transparent border as thick as the red one, so selecting
 * a tab changes only its colour and the text doesn't move.
 */
const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  dark: { borderBottomColor: Colors.White_Opacity_10 },
  title: {
    flex: 1,
    minHeight: moderateScale(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: 2,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  lower: { backgroundColor: Colors.Light_Gray },
  selected: { borderBottomColor: Colors.Common_Red },
  text: { textAlign: 'center' },
  white: { color: Colors.Common_White },
  red: { color: Colors.Common_Red },
  grey: { color: Colors.GREY4A4A },
});
