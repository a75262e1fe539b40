/*
 * Cuts a string into parts with `linkParts` and renders them as one flowing text, in which each
 * part that has an address is a nested text that opens it.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { showToast } from '@/core/toast';
import { openAddress } from '@/platform/links';

import { linkParts } from '../linkParts';

interface LinkedTextProps {
  children: string;
  style?: StyleProp<TextStyle>;
}

/**
 * The failure is handled here with a toast, which is why the press handler can drop the promise
 * with `void`.
 */
const follow = (address: string) =>
  openAddress(address).catch(() => showToast('This link could not be opened.'));

/** A text in which web and mail addresses can be pressed. */
export function LinkedText({ children, style }: LinkedTextProps) {
  return (
    <Text style={[CommonStyle.fontRegular13, styles.text, style]}>
      {linkParts(children).map(({ text, address }, index) =>
        address ? (
          <Text key={index} role="link" onPress={() => void follow(address)} style={styles.link}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const LINK = '#15c';

const styles = StyleSheet.create({
  text: { color: LINK },
  link: { color: LINK, textDecorationLine: 'underline' },
});
