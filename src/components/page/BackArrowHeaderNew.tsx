import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { Header } from './Header';

export interface BackArrowHeaderProps {
  title?: string;
  /** By default the arrow returns to the previous screen. */
  onBackPress?: () => void;
  /** "white" for a screen with a white background: arrow and title are then black, otherwise white. */
  theme?: string;
  hideBackArrow?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  rightTxt?: string;
  /** Makes the text on the right a button. */
  rightTxtPress?: () => void;
  /** Shown at the right end, after the text. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The header of most inner screens, with the title beside the arrow. */
export function BackArrowHeaderNew(props: BackArrowHeaderProps) {
  const light = props.theme === 'white';
  return (
    <Header
      quiet
      title={props.title}
      titleStyle={[light && CommonStyle.pageHeadingBlack, props.titleStyle]}
      color={light ? Colors.Common_BLACK : Colors.Common_White}
      onBack={props.onBackPress}
      hideArrow={props.hideBackArrow}
      style={props.containerStyle}
    >
      {props.rightTxt !== undefined && (
        <PressArea
          disabled={!props.rightTxtPress}
          role={props.rightTxtPress ? 'button' : 'none'}
          onPress={props.rightTxtPress}
          style={styles.right}
        >
          <Text style={light ? CommonStyle.fontMedium13 : CommonStyle.fontMedium13White}>
            {props.rightTxt}
          </Text>
        </PressArea>
      )}
      {props.children}
    </Header>
  );
}

const styles = StyleSheet.create({
  right: { minHeight: 44, justifyContent: 'center', paddingLeft: moderateScale(15) },
});
