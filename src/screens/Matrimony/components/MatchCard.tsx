/*
 * Draws a match as a narrow card: picture, name and facts above, the connection below. The upper
 * part is one press area that opens the profile through `onPress`. `ConnectButton` stands outside
 * it, so that asking for a connection doesn't also open the profile. Both actions are passed in,
 * which lets a strip and a grid share the card, and `style` comes last so that the caller can
 * override the width.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { getAge } from '@/components/text/CommonHelpers';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import {
  linesOf,
  moderateScale,
  textBoxScale,
  textScale,
  width,
} from '@/components/theme/ScreenSizing';
import type { MatchEntry } from '@/core/records/matrimony';

import { fullName, heightOf } from '../texts';
import { ConnectButton } from './ConnectButton';

interface MatchCardProps {
  match: MatchEntry;
  onPress: () => void;
  onConnect: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A match, as a card in a strip or a grid. */
export function MatchCard({ match, onPress, onConnect, style }: MatchCardProps) {
  const { dob, country_name, religion_name, city_name, state_name } = match;
  // Three lines of one text, such as "29 Yrs, 5' 4'', Ghana," then the religion, then city and
  // state. The `??` is needed because a template would otherwise print a missing age as the word
  // "undefined".
  const facts = [
    `${getAge(dob) ?? ''} Yrs, ${heightOf(match)}, ${country_name},`,
    religion_name,
    `${city_name}, ${state_name}`,
  ].join('\n');
  return (
    <View style={[styles.card, style]}>
      <PressArea label={fullName(match)} onPress={onPress}>
        <Picture
          source={match.file_path}
          placeholder={ImageAssets.dummyProfile}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={linesOf(1)} style={CommonStyle.fontMedium14Grey}>
            {fullName(match)}
          </Text>
          <Text style={[CommonStyle.fontRegular12Grey, styles.facts]}>{facts}</Text>
        </View>
      </PressArea>
      <ConnectButton match={match} onConnect={onConnect} style={styles.button} />
    </View>
  );
}

/**
 * On a screen 390 wide, the first value is 150, which shows about two and a half cards in a strip.
 * The second value takes over when it is larger, so that the texts keep enough room. Both are
 * worked out once, when the module loads, and don't follow a later change of the screen's width.
 */
const WIDTH = Math.max(width / 2.6, textBoxScale(130));

/**
 * The picture's height comes from the screen and not from the card: 130 for a screen 390 wide. It
 * stays the same when a caller changes the card's width.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    borderRadius: moderateScale(10),
    backgroundColor: Colors.Common_White,
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: width / 3 },
  texts: { gap: moderateScale(3), padding: moderateScale(10) },
  facts: { lineHeight: textScale(17) },
  // Keeps the buttons of a row of cards level.
  button: {
    marginTop: 'auto',
    paddingHorizontal: moderateScale(10),
    paddingBottom: moderateScale(10),
  },
});
