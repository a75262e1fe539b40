import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '../picture/Icon';
import { ImageAssets, type PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle, inRow } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';

export interface HeaderProps {
  /** Left out, its place belongs to what stands at the right. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Below the title, such as how many rows are chosen. */
  detail?: string;
  /** Before the detail, which then keeps to one line. */
  detailIcon?: PictureSource;
  /** Without it the arrow returns to the previous screen. */
  onBack?: () => void;
  hideArrow?: boolean;
  /** The arrow gives no sign when pressed. */
  quiet?: boolean;
  /** Colour of the arrow. */
  color?: string;
  /** What stands at the right end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The row at the top of a screen, beneath the headers that screens know by name. */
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
  return (
    <View role="banner" style={[styles.row, style]}>
      <View style={[styles.left, !!title && styles.wide]}>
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
                <Text
                  role="status"
                  numberOfLines={detailIcon === undefined ? undefined : 1}
                  style={[CommonStyle.fontRegular12White, styles.detailText]}
                >
                  {detail}
                </Text>
              </View>
            )}
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  row: {
    ...CommonStyle.rowSpaceBtwCenter,
    minHeight: moderateScale(60),
    paddingHorizontal: EDGE,
    paddingVertical: moderateScale(4),
  },
  left: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  // Reaches to the edge of the screen, so that a thumb finds it.
  back: {
    minHeight: 44,
    justifyContent: 'center',
    marginLeft: -EDGE,
    paddingLeft: EDGE,
    paddingRight: moderateScale(10),
  },
  texts: { flexShrink: 1 },
  detail: inRow(4),
  detailText: { flexShrink: 1 },
});
