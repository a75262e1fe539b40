/*
 * Draws a white title with a small arrow after it, as one pressable area with the role of a link.
 * Where it leads is up to the caller's onPress.
 */
import { StyleSheet, Text } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Glyph } from './Glyph';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface ArrowLinkProps {
  title: string;
  /**
   * Handlers may return anything, a promise included.
   */
  onPress: () => unknown;
}

/** The lesser way out of a page on a dark ground. */
export const ArrowLink = ({ title, onPress }: ArrowLinkProps) => (
  <PressArea role="link" onPress={onPress} style={styles.link}>
    <Text style={CommonStyle.fontMedium14White}>{title}</Text>
    <Glyph name="arrowRight" size={moderateScale(12)} color={Colors.Common_White} />
  </PressArea>
);

/**
 * Centring the area itself keeps it as wide as title and arrow in a column; stretched, it would
 * take presses across the whole page.
 */
const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    marginTop: moderateScale(18),
  },
});
