/*
 * Draws languages as chips with two halves, the short code on one colour and the name on another,
 * and reports a press by the language's name. The name is also the list key, so it has to be
 * unique among `languages`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MusicLanguage } from '@/core/records/music';

interface LanguageChipsProps {
  languages: MusicLanguage[];
  onPress: (name: string) => void;
}

/**
 * Only the first letter changes: 'hi' becomes 'Hi'. An empty code stays empty.
 */
const capital = (code: string) => code.charAt(0).toUpperCase() + code.slice(1);

/** The languages of the songs. Each opens a list of its songs. */
export const LanguageChips = ({ languages, onPress }: LanguageChipsProps) => (
  <CommonFlatlist
    data={languages}
    keyExtractor={({ name }) => name}
    renderItem={({ item: { name, iso_639_1: code, head_bg: head, body_bg: body } }) => (
      <PressArea label={name} onPress={() => onPress(name)} style={styles.chip}>
        <View style={[styles.code, !!head && { backgroundColor: head }]}>
          <Text style={CommonStyle.fontMedium15White}>{capital(code)}</Text>
        </View>
        <View style={styles.name}>
          <View
            style={[StyleSheet.absoluteFill, styles.tint, !!body && { backgroundColor: body }]}
          />
          <Text style={CommonStyle.fontMedium14White}>{name}</Text>
        </View>
      </PressArea>
    )}
  />
);

/**
 * The tint is a view of its own behind the name, so its opacity fades the colour but not the text.
 * `code` has a grey background for languages without `head_bg`, and `overflow` clips both halves
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 48,
    flexDirection: 'row',
    borderRadius: moderateScale(8),
    overflow: 'hidden',
  },
  code: {
    minWidth: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BottomGreyColor,
  },
  name: { justifyContent: 'center', paddingHorizontal: moderateScale(16) },
  tint: { opacity: 0.75 },
});
