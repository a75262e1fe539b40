/*
 * Draws underlined text that can stand inside a sentence and opens its address outside the app
 * when pressed.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { showToast } from '@/core/toast';
import { openAddress } from '@/platform/links';

interface LinkProps {
  address: string;
  children: ReactNode;
  style?: StyleProp<TextStyle>;
}

/**
 * A failed opening ends in a toast here, so the press handler can drop the promise without leaving
 * a rejection unhandled.
 */
const follow = (address: string) =>
  openAddress(address).catch(() => showToast('This link could not be opened.'));

/** The part of a text that leads out of the app. */
export const Link = ({ address, children, style }: LinkProps) => (
  <Text role="link" onPress={() => void follow(address)} style={[styles.link, style]}>
    {children}
  </Text>
);

/**
 * The caller's style comes after this one and can replace the colour or the underline.
 */
const styles = StyleSheet.create({ link: { color: '#15c', textDecorationLine: 'underline' } });
