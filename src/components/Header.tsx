import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { ImageAssets } from './ImageAssets';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface HeaderProps {
  /** null leaves its place to what stands at the right. */
  title?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  /** Without it the arrow returns to the previous screen. */
  onBack?: () => void;
  hideArrow?: boolean;
  /** The arrow gives no sign when pressed. */
  quiet?: boolean;
  /** Colour of the arrow. */
  color?: string;
  /** Lets the title stand between the arrow and the right side instead of beside the arrow. */
  spread?: boolean;
  /** What stands at the right end. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The row at the top of a screen, beneath the headers that screens know by name. */
export function Header({
  title = '',
  titleStyle,
  onBack,
  hideArrow = false,
  quiet = false,
  color = Colors.Common_White,
  spread = false,
  children,
  style,
}: HeaderProps) {
  const navigation = useContext(NavigationContext);
  const left = (
    <>
      {!hideArrow && (
        <PressArea
          label="Back"
          quiet={quiet}
          hitSlop={12}
          onPress={onBack ?? (() => navigation?.canGoBack() && navigation.goBack())}
        >
          <Image source={ImageAssets.back} style={CommonStyle.backIconWhite} tintColor={color} />
        </PressArea>
      )}
      {title !== null && (
        <Text
          role="heading"
          numberOfLines={1}
          style={[CommonStyle.pageHeadingWhite, styles.title, titleStyle]}
        >
          {title}
        </Text>
      )}
    </>
  );

  return (
    <View style={[styles.header, style]}>
      {spread ? left : <View style={[styles.left, title !== null && styles.wide]}>{left}</View>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...CommonStyle.rowSpaceBtwCenter,
    minHeight: moderateScale(60),
    paddingHorizontal: moderateScale(15),
  },
  left: { flexDirection: 'row', alignItems: 'center' },
  wide: { flex: 1 },
  title: { flexShrink: 1 },
});
