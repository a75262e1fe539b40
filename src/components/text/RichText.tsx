/*
 * Turns HTML into nested texts: `readHtml` cuts the string into a flat list of runs, and each run
 * with an address becomes a `Link`, any other a `Text`. The runs share one outer `Text`, so they
 * flow as one passage and `numberOfLines` limits them together.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { readHtml } from '@/platform/views/readHtml';

import { Link } from '../press/Link';
import { CommonStyle } from '../theme/CommonStyle';

interface RichTextProps {
  html: string;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** Shows HTML from the server. It supports paragraphs, lists, bold and italic text, and links. */
export const RichText = ({ html, numberOfLines, style }: RichTextProps) => (
  <Text numberOfLines={numberOfLines} style={[CommonStyle.fontRegular14Grey, style]}>
    {readHtml(html).map(({ text, bold, italic, underlined, address }, index) => {
      // A run can have several looks at once. React Native skips the falsy entries of a style
      // array.
      const look = [bold && styles.bold, italic && styles.italic, underlined && styles.underlined];
      return address ? (
        <Link key={index} address={address} style={look}>
          {text}
        </Link>
      ) : (
        <Text key={index} style={look}>
          {text}
        </Text>
      );
    })}
  </Text>
);

const styles = StyleSheet.create({
  bold: { fontFamily: 'RobotoMedium' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
});
