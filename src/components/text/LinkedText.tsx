import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { Link } from '../press/Link';
import { CommonStyle } from '../theme/CommonStyle';
import { linkParts } from './linkParts';

interface LinkedTextProps {
  children: string;
  /** Finds what can be pressed: web and mail addresses, unless told otherwise. */
  partsOf?: typeof linkParts;
  /** Nothing in it can be pressed just now. */
  plain?: boolean;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

/** A text in which addresses can be pressed. */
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
