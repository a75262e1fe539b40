/*
 * Builds the table of styles that screens share: text styles generated from fonts, sizes and
 * colours, and handwritten ones for rows, icons, headings, panels and lines. Small helpers return
 * pieces that the entries spread and extend. `styles` is a plain object filled while the module
 * loads, so the constants and helpers it uses must stand above it. `CommonStyle` hands `lazyTable`
 * the names and a function that passes a single entry to `StyleSheet.create`.
 */
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { actuatedNormalize } from '@/core/text/AppUtils';

import { Colors } from './Colors';
import { lazyTable } from './lazyTable';
import {
  moderateScale as scale,
  moderateScaleVertical as scaleVertical,
  StatusBarHeight,
  textScale,
  width,
} from './ScreenSizing';

/**
 * The keys are the beginnings of the group names in `sizes`, the values are the font families.
 */
const faces = { fontRegular: 'RobotoRegular', fontMedium: 'RobotoMedium' };
/**
 * The keys are the endings of the group names in `sizes`. The empty key is for groups without an
 * ending, such as `fontRegular`.
 */
const tints = {
  '': Colors.Common_BLACK,
  White: Colors.Common_White,
  Grey: Colors.TabActivate,
  Grey9999: Colors.GREY9898,
  Grey7070: Colors.PhotoBorderColor,
};

/** The sizes of each font and colour. All three are in the name of a style, such as `fontMedium14White`. */
const sizes = {
  fontRegular: [10, 11, 12, 13, 14, 15, 16, 18, 20],
  fontMedium: [9, 10, 11, 12, 13, 14, 15, 16, 18, 19, 20, 22, 24, 28],
  fontRegularWhite: [11, 12, 13, 14, 15, 16, 18, 20],
  fontMediumWhite: [12, 13, 14, 15, 16, 18, 19, 20, 22, 24, 28],
  fontRegularGrey: [12, 13, 14, 16, 18, 20],
  fontMediumGrey: [12, 13, 14, 15, 16, 18, 20],
  fontRegularGrey9999: [10, 11, 12, 13, 14, 15, 16, 18, 20],
  fontMediumGrey9999: [9, 12, 13, 14, 16, 18, 20],
  // For less important texts on white, where the grey above is too light to read.
  fontRegularGrey7070: [10, 11, 12, 13, 14],
  fontMediumGrey7070: [12, 13],
} as const;

/**
 * The names of all generated styles, worked out from `sizes` so that a misspelt name is a type
 * error. The outer condition takes the ending from a group, the inner one the font, and the size
 * goes between them: `fontMediumGrey7070` gives `fontMedium12Grey7070` and `fontMedium13Grey7070`.
 * This needs the `as const` above, without which the sizes would be plain numbers.
 */
type TextName = {
  [Group in keyof typeof sizes]: Group extends `${keyof typeof faces}${infer Tint}`
    ? Group extends `${infer Face extends keyof typeof faces}${Tint}`
      ? `${Face}${(typeof sizes)[Group][number]}${Tint}`
      : never
    : never;
}[keyof typeof sizes];

/**
 * Must build its keys in the same order as `TextName`: font, size, colour.
 */
function textStyles() {
  const styles: Record<string, TextStyle> = {};
  for (const [group, all] of Object.entries(sizes)) {
    // Any group that doesn't start with `fontMedium` counts as regular, so a third font needs a
    // change here as well as in `faces`.
    const face = group.startsWith('fontMedium') ? 'fontMedium' : 'fontRegular';
    // For `fontRegularGrey7070` this cuts off 11 letters and leaves `Grey7070`. The cast hides an
    // ending that `tints` lacks, and the colour would then be undefined.
    const tint = group.slice(face.length) as keyof typeof tints;
    for (const size of all) {
      // Only sizes 24 and 28 get the margin. For the others, spreading `false` adds nothing.
      styles[`${face}${size}${tint}`] = {
        fontFamily: faces[face],
        fontSize: textScale(size),
        color: tints[tint],
        ...(size > 22 && { marginVertical: 5 }),
      };
    }
  }
  // The smallest grey text is easier to read in the regular font.
  styles.fontMedium9Grey9999 = {
    ...styles.fontMedium9Grey9999,
    fontFamily: faces.fontRegular,
  };
  // The keys were put together as plain strings, so the compiler can't check them. The cast holds
  // because `TextName` comes from the same `sizes`.
  return styles as Record<TextName, TextStyle>;
}

/**
 * `more` is spread last, so it could also replace the direction.
 */
const row = (more: ViewStyle): ViewStyle => ({ flexDirection: 'row', ...more });

/** The style of a row whose children have a gap between them. */
export const inRow = (gap: number) => row({ alignItems: 'center', gap: scale(gap) });

/**
 * Both sides use the same scale, so that icons keep their proportions.
 */
const square = (side: number) => ({ width: scale(side), height: scale(side) });
/**
 * Spread after an icon's size to recolour the image.
 */
const white = { tintColor: Colors.Common_White };
/**
 * Entries that need a margin or a weight spread this and add their own.
 */
const heading = (size: number, color: string): TextStyle => ({
  fontFamily: 'SitkaHeading',
  fontSize: textScale(size),
  color,
});
/**
 * Fills the free space of its parent and rounds only the upper corners, by the same scaled radius.
 */
const panel = (radius: number, backgroundColor: string): ViewStyle => ({
  flex: 1,
  backgroundColor,
  borderTopLeftRadius: scale(radius),
  borderTopRightRadius: scale(radius),
});
/**
 * The line is a bottom border, so an entry such as `sectionView` can add padding and carry its own
 * line.
 */
const separator = (size: number): ViewStyle => ({
  borderBottomWidth: scale(size),
  borderBottomColor: Colors.PartitionLineGreyColor,
});
/**
 * Shared by the plain and the white back icon. Each spreads or uses it without changing it, so the
 * tint stays with the white one.
 */
const backIcon = { ...square(22), marginRight: scale(10) };

/**
 * The generated text styles come first, so an entry below with the same name would replace one.
 * `satisfies` checks the entries but keeps their exact names and types, from which `CommonStyle`
 * gets its own.
 */
const styles = {
  ...textStyles(),

  rowSpaceBtw: row({ justifyContent: 'space-between' }),
  colSpaceBtw: { flexDirection: 'column', justifyContent: 'space-between' },
  colSpaceEven: { flexDirection: 'column', justifyContent: 'space-evenly' },
  rowSpaceBtwCenter: row({ justifyContent: 'space-between', alignItems: 'center' }),
  rowSpaceBtwEnd: row({ justifyContent: 'space-between', alignItems: 'flex-end' }),
  colSpaceBtwCenter: {
    flexDirection: 'column',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  rowAlignCenter: row({ alignItems: 'center' }),
  rowCenterCenter: row({ justifyContent: 'center', alignItems: 'center' }),
  rowSpaceEvenlyCenter: row({ justifyContent: 'space-evenly', alignItems: 'center' }),
  rowSpaceAroundCenter: row({ justifyContent: 'space-around', alignItems: 'center' }),
  flex1center: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  displayFlex: { flex: 1 },

  backIcon,
  backIconWhite: { ...backIcon, ...white },
  likeCommentIcon: { ...square(18), marginRight: scale(7) },
  timerImg: { ...square(21), marginRight: scale(5) },
  profileImg: { ...square(45), borderRadius: scale(45) },
  headerRightIcon: { ...square(14), ...white },
  headerRightIconWithoutBgSmall: { ...square(15), ...white },
  headerRightIconWithoutBgMedium: { ...square(17), ...white },
  headerRightIconWithoutBgLarge: { ...square(23), ...white },
  headerRightIconStyle: { ...square(30), ...white },
  rightIconView: {
    padding: scale(8),
    borderRadius: scale(25),
    backgroundColor: Colors.White_Opacity_10,
  },
  rightIconViewBg: square(27),

  pageHeadingWhite: heading(22, Colors.Common_White),
  pageHeadingBlack: heading(21, Colors.Common_BLACK),
  mainHeading: { ...heading(29, Colors.Common_White), fontWeight: 'normal' },
  subHeader: {
    fontFamily: 'RobotoLight',
    fontSize: textScale(14),
    color: Colors.Common_White,
    fontWeight: 'normal',
    opacity: 0.68,
  },
  matriHeadingStyle: {
    ...heading(22, Colors.Common_White),
    marginTop: scale(20),
    marginBottom: scale(5),
  },
  matriHeadingBlackStyle: { ...heading(22, Colors.Common_BLACK), marginBottom: scale(15) },

  matriformBg: {
    backgroundColor: Colors.White_Opacity_10,
    borderRadius: scale(8),
    padding: scale(15),
  },
  pageMainView: { ...panel(22, Colors.Common_White), padding: scale(15) },
  whiteBgwithBorder: {
    ...panel(22, Colors.Common_White),
    padding: scale(15),
    paddingTop: scale(20),
  },
  whiteFlex: { ...panel(24, Colors.Common_White), overflow: 'hidden' },
  blackFlex: { ...panel(24, Colors.BLACK), overflow: 'hidden' },
  horizontalLine: {
    borderBottomWidth: scale(0.5),
    borderBottomColor: Colors.GREY9898,
    marginVertical: scale(7),
  },
  paritionLine: separator(5),
  paritionLineMinus: { ...separator(5), marginHorizontal: scale(-15) },
  thinParitionLine: separator(2.5),
  sectionView: { ...separator(5), padding: scale(15) },
  sectionViewPaddingVer: { ...separator(5), paddingVertical: scaleVertical(15) },

  headerTextinputStyle: {
    paddingVertical: scale(8),
    paddingHorizontal: scale(15),
    fontFamily: 'RobotoRegular',
    fontSize: actuatedNormalize(13),
    color: Colors.BottomGreyColor,
    flex: 1,
    marginRight: 20,
  },
  textInputSearchIcon: {
    position: 'absolute',
    right: scale(15),
    top: scale(17),
    bottom: 0,
    ...square(14),
    tintColor: Colors.GREY8080,
  },
  searchInputStyle: {
    width: width - 28,
    backgroundColor: Colors.Search_Bg,
    borderWidth: 0,
    borderRadius: scale(22),
    paddingLeft: scale(18),
    paddingRight: scale(15),
    fontFamily: 'RobotoMedium',
    fontSize: textScale(13),
    color: Colors.TabActivate,
  },
  statusBarPaddingTop: { paddingTop: StatusBarHeight },
} satisfies Record<string, TextStyle | ViewStyle | ImageStyle>;

/** The styles that screens share. A screen can combine them with its own. */
export const CommonStyle = lazyTable<typeof styles>(
  Object.keys(styles) as (keyof typeof styles)[],
  (name) => StyleSheet.create({ [name]: styles[name] })[name],
);
