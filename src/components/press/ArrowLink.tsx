import { StyleSheet, Text } from 'react-native';

import { Glyph } from '../picture/Glyph';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PressArea } from './PressArea';

interface ArrowLinkProps {
  title: string;
  onPress: () => unknown;
}

/** A link with an arrow, beside or below the main button of a page. For a dark background. */
export const ArrowLink = ({ title, onPress }: ArrowLinkProps) => (
  <PressArea role="link" onPress={onPress} style={styles.link}>
    <Text style={CommonStyle.fontMedium14White}>{title}</Text>
    <Glyph name="arrowRight" size={moderateScale(12)} color={Colors.Common_White} />
  </PressArea>
);

const styles = StyleSheet.create({
  link: {
    alignSelf: 'center',
    ...inRow(8),
    marginTop: moderateScale(18),
  },
});
