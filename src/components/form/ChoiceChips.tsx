import { StyleSheet, Text, View } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface ChoiceChipsProps {
  title: string;
  /** The texts by the codes that the server knows them by. */
  choices: Record<string, string>;
  /** The chosen code; any other value leaves none chosen. */
  value: string | number | undefined;
  onChange: (code: string) => void;
  /** Draws them one below the other, as wide as there is room. */
  wide?: boolean;
  /** For a dark ground. */
  dark?: boolean;
}

/** A question with a few short answers, of which one can be chosen. */
export const ChoiceChips = ({
  title,
  choices,
  value,
  onChange,
  wide = false,
  dark = false,
}: ChoiceChipsProps) => (
  <View role="radiogroup" aria-label={title} style={styles.group}>
    <Text style={dark ? CommonStyle.fontRegular14White : CommonStyle.fontMedium14Grey}>
      {title}
    </Text>
    <View style={[styles.chips, wide && styles.column]}>
      {Object.entries(choices).map(([code, text]) => {
        const chosen = code === String(value);
        const ground = looks[dark ? 'dark' : 'light'][chosen ? 'chosen' : 'other'];
        return (
          <PressArea
            key={code}
            role="radio"
            aria-checked={chosen}
            onPress={() => onChange(code)}
            style={[styles.chip, { backgroundColor: ground }]}
          >
            <Text
              style={chosen === dark ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13White}
            >
              {text}
            </Text>
          </PressArea>
        );
      })}
    </View>
  </View>
);

const looks = {
  light: { chosen: Colors.Common_Red, other: Colors.Search_Bg },
  dark: { chosen: Colors.Common_White, other: Colors.White_Opacity_10 },
};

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
  },
});
