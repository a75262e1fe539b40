import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Header } from './Header';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

export interface BackArrowHeaderProps {
  title?: string;
  /** Without it the arrow returns to the previous screen. */
  onBackPress?: () => void;
  /** "white" stands for a light screen: arrow and title are black there, and white elsewhere. */
  theme?: string;
  hideBackArrow?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  showRightTxt?: boolean;
  rightTxt?: string;
  rightTxtPress?: () => void;
  rightTxtStyle?: StyleProp<TextStyle>;
  rightTxtViewStyle?: StyleProp<ViewStyle>;
  showCustomRightView?: boolean;
  rightView?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header of most inner screens: the title stands beside the arrow. */
export function BackArrowHeaderNew(props: BackArrowHeaderProps) {
  const light = props.theme === 'white';
  return (
    <Header
      quiet
      title={props.title}
      titleStyle={[
        light ? CommonStyle.pageHeadingBlack : CommonStyle.pageHeadingWhite,
        props.titleStyle,
      ]}
      color={light ? Colors.Common_BLACK : Colors.Common_White}
      onBack={props.onBackPress}
      hideArrow={props.hideBackArrow}
      style={[styles.header, props.containerStyle]}
    >
      <RightSide {...props} textStyle={CommonStyle.fontMedium13White} />
    </Header>
  );
}

/** A text that can be pressed, and whatever else the screen puts there. */
export function RightSide({
  showRightTxt = false,
  rightTxt = '0',
  rightTxtPress = () => undefined,
  rightTxtStyle,
  rightTxtViewStyle,
  showCustomRightView = false,
  rightView,
  textStyle,
}: BackArrowHeaderProps & { textStyle: TextStyle }) {
  return (
    <>
      <PressArea
        quiet
        hitSlop={{ top: 12, bottom: 12 }}
        aria-hidden={!showRightTxt}
        tabIndex={showRightTxt ? 0 : -1}
        onPress={rightTxtPress}
        style={[styles.right, rightTxtViewStyle]}
      >
        {showRightTxt && <Text style={[textStyle, rightTxtStyle]}>{rightTxt}</Text>}
      </PressArea>
      {showCustomRightView && rightView?.()}
    </>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomColor: Colors.PartitionLineGreyColor },
  right: { paddingHorizontal: moderateScale(15) },
});
