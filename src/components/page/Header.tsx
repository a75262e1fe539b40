import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useOfferToastPlace } from '../overlay/toastPlace';
import { Icon } from '../picture/Icon';
import { ImageAssets, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { LiveText } from '../text/LiveText';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { edges } from '../theme/safeArea';
import { linesOf, moderateScale, textBoxScale, width } from '../theme/ScreenSizing';

export interface HeaderProps {
  /** Without a title, the children fill the whole row. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A line below the title, such as the number of selected rows. */
  detail?: string;
  /** An icon before `detail`, which is then cut if it is long. */
  detailIcon?: PictureSource;
  /** By default the arrow returns to the previous screen. */
  onBack?: () => void;
  hideArrow?: boolean;
  /** The arrow doesn't dim when it is pressed. */
  quiet?: boolean;
  /** The colour of the arrow. */
  color?: string;
  /** Shown at the right end, mostly icons. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The row at the top of a screen. All other headers are made of it. */
export function Header({
  title,
  titleStyle,
  detail,
  detailIcon,
  onBack,
  hideArrow = false,
  quiet = false,
  color = Colors.Common_White,
  children,
  style,
}: HeaderProps) {
  const navigation = useContext(NavigationContext);
  const offerToastPlace = useOfferToastPlace();

  /** Lets toasts cover the title if it is wide enough, and otherwise appear below the header. */
  const placeToast = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const hasRoom = !!title && layout.width > LEAST_TOAST;
    const height = 2 * layout.y + layout.height;
    offerToastPlace({
      top: edges.top + (hasRoom ? 0 : height) + moderateScale(8),
      // As high as the header, so that no part of the title shows below the toast.
      minHeight: hasRoom ? height - moderateScale(16) : undefined,
      left: hasRoom && !hideArrow ? layout.x + ARROW : moderateScale(8),
      right: hasRoom ? width - layout.x - layout.width : moderateScale(8),
    });
  };

  return (
    <View role="banner" style={[styles.row, !!title && styles.wraps, style]}>
      <View
        onLayout={placeToast}
        style={[styles.left, !!title && [styles.wide, { minWidth: roomFor(title) }]]}
      >
        {!hideArrow && (
          <PressArea
            label="Back"
            quiet={quiet}
            onPress={onBack ?? (() => navigation?.canGoBack() && navigation.goBack())}
            style={styles.back}
          >
            <Icon source={ImageAssets.back} size={22} color={color} />
          </PressArea>
        )}
        {!!title && (
          <View style={styles.texts}>
            <Text
              role="heading"
              numberOfLines={2}
              style={[CommonStyle.pageHeadingWhite, titleStyle]}
            >
              {title}
            </Text>
            {detail !== undefined && (
              <View style={styles.detail}>
                {detailIcon !== undefined && (
                  <Icon source={detailIcon} size={12} color={Colors.Common_White} />
                )}
                <LiveText
                  role="status"
                  numberOfLines={detailIcon === undefined ? undefined : linesOf(1)}
                  style={[CommonStyle.fontRegular12White, styles.detailText]}
                >
                  {detail}
                </LiveText>
              </View>
            )}
          </View>
        )}
      </View>
      {title ? <View style={styles.actions}>{children}</View> : children}
    </View>
  );
}

const EDGE = moderateScale(15);
const ARROW = moderateScale(32);
const LEAST_TOAST = moderateScale(190);

/** The width of the title's longest word. If no room is left, the buttons move below the title. */
function roomFor(title: string) {
  const longest = Math.max(...title.split(/\s+/).map((word) => word.length));
  return Math.min(ARROW + longest * textBoxScale(12), width - 2 * EDGE);
}

const styles = StyleSheet.create({
  row: {
    ...CommonStyle.rowSpaceBtwCenter,
    minHeight: moderateScale(60),
    paddingHorizontal: EDGE,
    paddingVertical: moderateScale(4),
  },
  wraps: { flexWrap: 'wrap', justifyContent: 'flex-end', alignContent: 'center' },
  actions: { flexDirection: 'row', alignItems: 'center' },
  left: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  // Extends to the edge of the screen, so that it is easy to press.
  back: {
    minHeight: 44,
    justifyContent: 'center',
    marginLeft: -EDGE,
    paddingLeft: EDGE,
    paddingRight: moderateScale(10),
  },
  texts: { flex: 1 },
  detail: inRow(4),
  detailText: { flexShrink: 1 },
});
