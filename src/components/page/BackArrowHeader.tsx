import { StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { type BackArrowHeaderProps, BackArrowHeaderNew } from './BackArrowHeaderNew';

/** A smaller header over a thin line, with its title in the middle. */
export function BackArrowHeader({ titleStyle, containerStyle, ...rest }: BackArrowHeaderProps) {
  const face = rest.theme === 'white' ? CommonStyle.fontMedium18 : CommonStyle.fontMedium18White;
  const alone = !rest.rightTxt && !rest.children && !rest.hideBackArrow;
  return (
    <BackArrowHeaderNew
      {...rest}
      titleStyle={[face, styles.title, alone && styles.alone, titleStyle]}
      containerStyle={[styles.line, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    borderBottomWidth: moderateScale(1),
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  title: { flex: 1, textAlign: 'center' },
  // As wide as the arrow at the other side.
  alone: { marginRight: moderateScale(32) },
});
