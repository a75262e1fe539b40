import { StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { type BackArrowHeaderProps, BackArrowHeaderNew } from './BackArrowHeaderNew';

/** A smaller header with a centred title and a thin line below it. */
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
  title: { textAlign: 'center' },
  // As wide as the arrow on the left, so that the title is centred.
  alone: { marginRight: moderateScale(32) },
});
