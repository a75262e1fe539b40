import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { Link } from '@/components/press/Link';

import { messageParts } from '../messageParts';

interface MessageTextProps {
  children: string;
  /** Nothing in it can be pressed. */
  plain: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text in which web and mail addresses and telephone numbers can be pressed. */
export const MessageText = ({ children, plain, style }: MessageTextProps) => (
  <Text style={style}>
    {messageParts(children).map(({ text, address }, index) =>
      address ? (
        <Link key={index} address={address} disabled={plain} style={[style, styles.link]}>
          {text}
        </Link>
      ) : (
        text
      ),
    )}
  </Text>
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
