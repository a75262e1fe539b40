import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { Link } from '../press/Link';
import { CommonStyle } from '../theme/CommonStyle';

import { linkParts } from './linkParts';

interface LinkedTextProps {
  children: string;
  style?: StyleProp<TextStyle>;
}

/** A text in which web and mail addresses can be pressed. */
export function LinkedText({ children, style }: LinkedTextProps) {
  return (
    <Text style={[CommonStyle.fontRegular13, styles.text, style]}>
      {linkParts(children).map(({ text, address }, index) =>
        address ? (
          <Link key={index} address={address}>
            {text}
          </Link>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { color: '#15c' } });
