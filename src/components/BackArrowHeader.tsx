/*
 * Turns the props it shares with BackArrowHeaderNew into those of Header, and puts RightSide at
 * the right end. The caller's titleStyle and containerStyle come last in their arrays, so they win
 * over the defaults here.
 */
import { StyleSheet } from 'react-native';

import { type BackArrowHeaderProps, RightSide } from './BackArrowHeaderNew';
import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { Header } from './Header';
import { moderateScale } from './ScreenSizing';

/** A smaller header over a thin line, with its title in the middle. */
export function BackArrowHeader(props: BackArrowHeaderProps) {
  // Only the exact text "white" gives a black title and arrow; any other theme, or none, gives
  // white ones.
  const light = props.theme === 'white';
  return (
    <Header
      quiet
      spread
      title={props.title}
      titleStyle={[
        light ? CommonStyle.fontMedium18 : CommonStyle.fontMedium18White,
        props.titleStyle,
      ]}
      color={light ? Colors.Common_BLACK : Colors.Common_White}
      onBack={props.onBackPress}
      hideArrow={props.hideBackArrow}
      style={[styles.header, props.containerStyle]}
    >
      <RightSide {...props} textStyle={CommonStyle.fontMedium13Grey} />
    </Header>
  );
}

const styles = StyleSheet.create({
  header: {
    borderBottomWidth: moderateScale(1),
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
});
