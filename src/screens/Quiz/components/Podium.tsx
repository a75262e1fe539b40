/*
 * Draws up to three players side by side from a list ordered best first. The places are visited in
 * the order 1, 0, 2, which puts the winner between the second and the third. The crown replaces
 * the winner's rank, while the others show the rank from their own entry.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { LeaderboardEntry } from '@/core/records/quiz';

/** The three best players of a quiz, with the winner in the middle. */
export const Podium = ({ best }: { best: LeaderboardEntry[] }) => (
  <View role="list" aria-label="The best" style={styles.row}>
    {[1, 0, 2].map((place) => {
      // Undefined if there are fewer players, and then nothing is drawn for that place. With two
      // players, places 1 and 0 remain, so the winner stands on the right.
      const entry = best[place];
      // The winner's picture is 100 wide, alone or among three, but 75 like the other one if there
      // are exactly two.
      const isFirst = place === 0;
      return (
        entry && (
          <View
            key={place}
            role="listitem"
            aria-label={`${entry.rank}: ${entry.name}`}
            style={styles.place}
          >
            {isFirst ? (
              <Icon source={ImageAssets.kingCrown} size={30} />
            ) : (
              <>
                <Text style={CommonStyle.fontMedium24White}>{entry.rank}</Text>
                <View style={styles.dot} />
              </>
            )}
            <Avatar
              source={entry.profile_image}
              size={isFirst && best.length !== 2 ? 100 : 75}
              style={styles.picture}
            />
            <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontMedium14White, styles.name]}>
              {entry.name}
            </Text>
          </View>
        )
      );
    })}
  </View>
);

/**
 * `flex-end` lines the places up at their lower edge, so the larger picture rises above the
 * others.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: moderateScale(10),
    paddingBottom: moderateScale(18),
  },
  place: { flex: 1, alignItems: 'center', gap: moderateScale(6) },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.Common_White },
  picture: { borderWidth: 3, borderColor: Colors.Common_White },
  name: { maxWidth: moderateScale(110), textAlign: 'center' },
});
