/*
 * Draws a match across the full width of a list, with a square picture beside three lines of text
 * and the connection below them. Pressing the picture or the texts calls `onPress`, while
 * `ConnectButton` lies outside that area and handles its own presses. The row holds no state and
 * leaves both actions to its caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { getAge } from '@/components/text/CommonHelpers';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { MatchEntry } from '@/core/records/matrimony';

import { fullName, heightOf } from '../texts';
import { ConnectButton } from './ConnectButton';

interface MatchRowProps {
  match: MatchEntry;
  onPress: () => void;
  onConnect: () => void;
}

/** A match, as a row of a list. */
export function MatchRow({ match, onPress, onConnect }: MatchRowProps) {
  // The age needs no fallback below, because React draws nothing for a missing value between
  // braces. Only a text built with a template would show the word "undefined".
  const { dob, religion_name, city_name, state_name, country_name } = match;
  return (
    <View style={styles.row}>
      <PressArea label={fullName(match)} onPress={onPress} style={styles.person}>
        <Picture
          source={match.file_path}
          placeholder={ImageAssets.dummyProfile}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text style={CommonStyle.fontMedium15Grey}>
            {fullName(match)}, {getAge(dob)}
          </Text>
          <Text style={CommonStyle.fontRegular13}>
            {heightOf(match)}, {religion_name}
          </Text>
          <Text style={CommonStyle.fontRegular13}>
            {city_name}, {state_name}, {country_name}
          </Text>
        </View>
      </PressArea>
      <ConnectButton match={match} onConnect={onConnect} style={styles.button} />
    </View>
  );
}

/**
 * Used for the picture and again for the indent of the button, so the two stay in line when the
 * size changes.
 */
const SIDE = moderateScale(84);

/**
 * The button's indent adds 22 to the picture's side: 10 for the padding of `person` and 12 for its
 * gap. That puts the button under the texts instead of under the picture. If the padding or the
 * gap changes, the 22 has to change with it.
 */
const styles = StyleSheet.create({
  row: {
    marginHorizontal: moderateScale(15),
    marginTop: moderateScale(12),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(10),
    overflow: 'hidden',
  },
  person: { ...inRow(12), padding: moderateScale(10) },
  picture: { width: SIDE, height: SIDE, borderRadius: moderateScale(8) },
  texts: { flex: 1, gap: moderateScale(4) },
  button: {
    alignItems: 'flex-start',
    paddingLeft: SIDE + moderateScale(22),
    paddingRight: moderateScale(10),
    paddingBottom: moderateScale(10),
  },
});
