/*
 * Loads the players of a quiz and splits them between two places: the podium in the page header
 * and a list below it. The header lies outside of `Loaded`, so it has to cope with missing data
 * itself, while the list is drawn only from loaded entries. Nothing is sorted here; the order is
 * taken as the loader delivers it.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { LeaderboardEntry } from '@/core/records/quiz';
import type { ScreenProps } from '@/navigation/routes';

import { Podium } from './components/Podium';
import { getQuizLeaderboard } from './data';

/**
 * Where the podium ends and the list begins. With five players ranked 1 to 5, the podium gets the
 * first three and the list shows ranks 4 and 5. With three or fewer, a notice stands in the place
 * of the list.
 */
const ON_PODIUM = 3;

/** The players of a quiz, the best first. */
export function QuizLeaderboard({ route }: ScreenProps<'QuizLeaderboard'>) {
  const { value: all, failed, reload } = useStored(getQuizLeaderboard, route.params.quiz_id);
  // `!!all?.length` is false both before the data is there and for an empty list, so the podium
  // gets at least one player. The double negation turns a length of 0 into `false`, which React
  // can skip.
  return (
    <Page
      header={
        <>
          <Header title="Leaderboard" />
          {!!all?.length && <Podium best={all.slice(0, ON_PODIUM)} />}
        </>
      }
    >
      <Loaded value={all} failed={failed} onRetry={reload}>
        {(entries) =>
          entries.length > ON_PODIUM ? (
            <FlatList
              data={entries.filter(({ rank }) => rank > ON_PODIUM)}
              keyExtractor={(_entry, index) => String(index)}
              renderItem={({ item }) => <Row {...item} />}
              contentContainerStyle={styles.list}
            />
          ) : (
            <EmptyState picture={ImageAssets.zeroQuiz} text="No more participants." />
          )
        }
      </Loaded>
    </Page>
  );
}

const Row = ({ rank, name, profile_image }: LeaderboardEntry) => (
  <View role="listitem" style={styles.row}>
    <Avatar source={profile_image} size={50} />
    <Text style={[CommonStyle.fontMedium14Grey, styles.name]}>{name}</Text>
    <Text style={styles.rank}>#{rank}</Text>
  </View>
);

/**
 * The name takes all the width between the picture and the rank, and `minWidth: 0` lets it shrink,
 * so a long name doesn't push the rank out of the row.
 */
const styles = StyleSheet.create({
  list: { gap: moderateScale(14), padding: moderateScale(15), paddingTop: moderateScale(22) },
  row: inRow(12),
  name: { flex: 1, minWidth: 0 },
  rank: { ...CommonStyle.fontMedium16, color: Colors.RED },
});
