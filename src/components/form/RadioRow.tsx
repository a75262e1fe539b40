import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { RadioMark } from './RadioMark';

interface RadioRowProps {
  title: string;
  description?: string;
  chosen: boolean;
  /** Draws the circle after the texts. */
  markLast?: boolean;
  onPress: () => void;
}

/** A radio button with a text. Put all buttons of a group into a view with the role "radiogroup". */
export const RadioRow = ({ title, description, chosen, markLast, onPress }: RadioRowProps) => (
  <PressArea
    role="radio"
    aria-checked={chosen}
    onPress={onPress}
    style={[styles.row, markLast && styles.reversed]}
  >
    <RadioMark chosen={chosen} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{title}</Text>
      {!!description && <Text style={CommonStyle.fontRegular12Grey7070}>{description}</Text>}
    </View>
  </PressArea>
);

const styles = StyleSheet.create({
  row: {
    ...inRow(14),
    minHeight: 44,
    paddingVertical: moderateScale(10),
  },
  reversed: { flexDirection: 'row-reverse' },
  texts: { flex: 1, gap: 2 },
});
