/*
 * Draws a title bar with up to four icons, told apart by numbered props: for place 2 the picture,
 * handler, label and style are read from `icon2`, `icon2Press`, `icon2Label` and `icon2Style`.
 * Title and back handler go to Header, and the remaining props are gathered into one object, which
 * the loop over the places reads. It keeps no state, so what is drawn follows from the props.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';

import { CommonStyle } from './CommonStyle';
import { Header } from './Header';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

/**
 * A further place has to be added here and in `places`: this union makes the prop names, the array
 * decides what is drawn, and the compiler doesn't notice a number absent from the array.
 */
type Place = 1 | 2 | 3 | 4;

type MainModuleHeaderProps = {
  title?: string;
  /** Without it the arrow returns to the previous screen. */
  onPress?: () => void;
} & { [Nth in Place as `icon${Nth}`]?: ImageSourcePropType } & {
  [Nth in Place as `icon${Nth}Press`]?: () => void;
} & {
  /** What pressing the icon does, for those who don't see it. */
  [Nth in Place as `icon${Nth}Label`]?: string;
} & { [Nth in Place as `icon${Nth}Style`]?: StyleProp<ImageStyle> };

const places: Place[] = [1, 2, 3, 4];

/** The header of the mini-apps: a title and up to four icons. The first one's place is always kept. */
export function MainModuleHeader({ title, onPress, ...icons }: MainModuleHeaderProps) {
  return (
    <Header
      title={title}
      titleStyle={CommonStyle.pageHeadingWhite}
      onBack={onPress}
      style={styles.header}
    >
      <View style={styles.icons}>
        {places.map((nth) => {
          const picture = icons[`icon${nth}`];
          // With just `icon3` given, places 2 and 4 vanish, and the row holds an empty box for
          // place 1 followed by icon 3.
          if (!picture && nth > 1) return null;
          return (
            <PressArea
              key={nth}
              hitSlop={5}
              label={icons[`icon${nth}Label`]}
              aria-hidden={!picture}
              tabIndex={picture ? 0 : -1}
              onPress={icons[`icon${nth}Press`]}
            >
              {picture ? (
                <Image
                  source={picture}
                  resizeMode="contain"
                  style={[CommonStyle.rightIconViewBg, icons[`icon${nth}Style`]]}
                />
              ) : (
                <View style={CommonStyle.rightIconViewBg} />
              )}
            </PressArea>
          );
        })}
      </View>
    </Header>
  );
}

const styles = StyleSheet.create({
  header: { height: moderateScale(70), paddingHorizontal: moderateScale(15) },
  icons: { flexDirection: 'row', gap: moderateScale(10), marginTop: 4, marginLeft: 10 },
});
