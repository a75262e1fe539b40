/*
 * A press hands the address to `openAddress`, and if that rejects, a toast tells the person.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

import { showToast } from '@/core/device/toast';
import { openAddress } from '@/platform/files/links';

import { pressKey } from './pressKey';

interface LinkProps {
  address: string;
  children: ReactNode;
  /**
   * Takes away the role as well as the handler: in browsers, `pressKey` then finds no key for the
   * element, and Enter doesn't click it.
   */
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
}

/**
 * Handles the rejection here, because `onPress` discards the promise with `void`.
 */
const follow = (address: string) =>
  openAddress(address).catch(() => showToast('This link could not be opened.'));

/** A link inside a text. It opens an address outside of the app. */
export const Link = ({ address, children, disabled, style }: LinkProps) => (
  <Text
    {...pressKey}
    role={disabled ? undefined : 'link'}
    onPress={disabled ? undefined : () => void follow(address)}
    style={[styles.link, style]}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({ link: { color: '#15c', textDecorationLine: 'underline' } });
