import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { Link } from '../press/Link';
import { CommonStyle } from '../theme/CommonStyle';
import { linkParts } from './linkParts';

interface LinkedTextProps {
  children: string;
  /** Finds the links in the text. By default these are web and email addresses. */
  partsOf?: typeof linkParts;
  /** Disables the links. */
  plain?: boolean;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

/** A text in which web and email addresses are links. */
export const LinkedText = ({
  children,
  partsOf = linkParts,
  plain,
  style,
  linkStyle,
}: LinkedTextProps) => (
  <Text style={[CommonStyle.fontRegular13, styles.text, style]}>
    {partsOf(children).map(({ text, address }, index) =>
      address ? (
        <Link key={index} address={address} disabled={plain} style={linkStyle}>
          {text}
        </Link>
      ) : (
        text
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({ text: { color: '#15c' } });
