/*
 * Shows a text up to `maxLength` characters, with a pressable word nested in the same text so that
 * it flows on behind the last line.
 */
import { useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { CommonStyle } from './CommonStyle';

interface ShowMoreLessTextProps {
  text?: string | null;
  maxLength?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** A long text, cut until the person asks for the rest. */
export function ShowMoreLessText({ text, maxLength = 160, textStyle }: ShowMoreLessTextProps) {
  // Outlives a change of `text`: used again for another one without a new key, the component stays
  // expanded.
  const [expanded, setExpanded] = useState(false);
  const whole = text ?? '';
  // The dots come on top of the limit: 200 characters with a limit of 160 give 163.
  const cut = whole.length > maxLength ? `${whole.slice(0, maxLength)}...` : whole;

  return (
    <Text style={[CommonStyle.fontRegular12, textStyle]}>
      {expanded ? `${whole} ` : cut}
      {whole.length >= maxLength && (
        <Text role="button" onPress={() => setExpanded(!expanded)} style={CommonStyle.fontMedium12}>
          {expanded ? 'Read less' : 'Read more'}
        </Text>
      )}
    </Text>
  );
}
