import { StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

const onDark = {
  text: Colors.Common_White as string,
  /** For placeholders and less important texts. */
  hint: Colors.White_Opacity_68 as string,
  icon: Colors.Common_White as string,
  ground: Colors.Field_Ground as string,
  edge: Colors.White_Opacity_10 as string,
  focusedEdge: Colors.White_Opacity_50 as string,
};

const onLight: typeof onDark = {
  text: Colors.TabActivate,
  hint: Colors.PhotoBorderColor,
  icon: Colors.GREY4A4A,
  ground: 'transparent',
  edge: Colors.GREY9898,
  focusedEdge: Colors.Common_Red,
};

/** The colours of form fields, for a light background or for the dark picture. */
export const formLook = (light: boolean) => (light ? onLight : onDark);

const HEIGHT = moderateScale(50);

/** The frame of a field with one line, and the empty place of a field that can't be shown yet. */
export const { box: fieldBox, place: fieldPlace } = StyleSheet.create({
  box: {
    ...inRow(12),
    minHeight: HEIGHT,
    paddingHorizontal: moderateScale(16),
    borderRadius: moderateScale(8),
    borderWidth: 1,
  },
  place: { height: HEIGHT },
});
