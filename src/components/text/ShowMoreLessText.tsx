/*
 * Shortens a text by its number of characters, not by measured lines, so no layout is needed
 * before the first render. The cut version is worked out on each render, and the button only
 * switches between it and the whole text.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { beginningOf } from '@/core/text/beginningOf';

import { PressArea } from '../press/PressArea';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

interface ShowMoreLessTextProps {
  text?: string | null;
  maxLength?: number;
  /** Called when the text itself is pressed. */
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/** Shows the beginning of a long text, with buttons that show more or less of it. */
export function ShowMoreLessText({
  text,
  maxLength = 160,
  onPress,
  textStyle,
}: ShowMoreLessTextProps) {
  const [expanded, setExpanded] = useState(false);
  // Without a text this is an empty string, so its length can still be read below.
  const whole = text ?? '';
  // With a limit of 160, a text of 150 characters stays as it is, and the dots are added only to
  // one that was cut.
  const cut = whole.length > maxLength ? `${beginningOf(whole, maxLength)}...` : whole;

  return (
    <View style={styles.box}>
      <Text onPress={onPress} style={[CommonStyle.fontRegular12, textStyle]}>
        {expanded ? whole : cut}
      </Text>
      {whole.length >= maxLength && (
        <PressArea aria-expanded={expanded} onPress={() => setExpanded(!expanded)}>
          <Text style={CommonStyle.fontMedium12}>{expanded ? 'Read less' : 'Read more'}</Text>
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', gap: moderateScale(4) },
});
