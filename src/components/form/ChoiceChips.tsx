import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { OptionSelectWithTick } from './OptionSelectWithTick';

interface ChoiceChipsProps {
  title: string;
  /** The text of each option by its code on the server. */
  choices: Record<string, string>;
  /** The code of the selected option. With any other value, none is selected. */
  value: string | number | undefined;
  onChange: (code: string) => void;
  /** Shows one option per row, as wide as the form. */
  wide?: boolean;
  /** For example if another answer has decided this one. */
  disabled?: boolean;
  /** For a dark background. */
  dark?: boolean;
}

/** A question with a few short options, of which one can be selected. */
export const ChoiceChips = ({
  title,
  choices,
  value,
  onChange,
  wide = false,
  disabled = false,
  dark = false,
}: ChoiceChipsProps) => (
  <View role="radiogroup" aria-label={title} style={styles.group}>
    <Text style={dark ? CommonStyle.fontMedium15White : CommonStyle.fontMedium14Grey}>{title}</Text>
    <View style={[styles.chips, wide && styles.column]}>
      {Object.entries(choices).map(([code, text]) => {
        const chosen = code === String(value);
        const choose = () => onChange(code);
        return dark ? (
          <OptionSelectWithTick
            key={code}
            optionName={text}
            isSelected={chosen}
            disabled={disabled}
            onPress={choose}
          />
        ) : (
          <PressArea
            key={code}
            role="radio"
            aria-checked={chosen}
            disabled={disabled}
            onPress={choose}
            style={[styles.chip, chosen && styles.chosen]}
          >
            <Text style={chosen ? CommonStyle.fontMedium13White : CommonStyle.fontMedium13Grey}>
              {text}
            </Text>
          </PressArea>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: moderateScale(10) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  column: { flexDirection: 'column', flexWrap: 'nowrap' },
  chip: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(16),
    borderRadius: 22,
    backgroundColor: Colors.Search_Bg,
  },
  chosen: { backgroundColor: Colors.Common_Red },
});
