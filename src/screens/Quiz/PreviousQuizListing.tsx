/*
 * Loads the record of played quizzes and shows it in a single scrolling list. The totals are the
 * list's header, so they scroll away with the rows and stay visible when there are none. A row
 * leads to the result of its quiz, while the notice for an empty list leads to the upcoming tab of
 * the quiz home.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { ProgressRing } from '@/components/status/ProgressRing';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { PreviousQuiz } from '@/core/records/quiz';
import { open } from '@/navigation/open';

import { NoPreviousQuiz } from './components/NoPreviousQuiz';
import { QuizListItem } from './components/QuizListItem';
import { getPreviousQuiz } from './data';

/** The quizzes that the member has played, and how many were won this year. */
export function PreviousQuizListing() {
  // The argument 1 has to match the one with which `QuizMain` loads this record ahead. With
  // another value, the data loaded there would not be the data asked for here.
  const { value: played, failed, reload } = useStored(getPreviousQuiz, 1);
  return (
    <Page title="Previous Quiz">
      <Loaded value={played} failed={failed} onRetry={reload}>
        {(year) => (
          <FlatList
            data={year.previous}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <QuizListItem quiz={item} onPress={() => open('QuizResult', { quiz_id: item.id })} />
            )}
            ListHeaderComponent={<Year {...year} />}
            ListEmptyComponent={
              <NoPreviousQuiz onPress={() => open('QuizMain', { openTab: 'upcoming' })} />
            }
            contentContainerStyle={styles.list}
          />
        )}
      </Loaded>
    </Page>
  );
}

/**
 * Without a played quiz the ring gets 0, since 0 / 0 would be NaN, and the "/0" is left out. With
 * 3 won of 4 played, the ring gets 0.75 and the text reads "3/4". The sentence says "Quiz" for
 * exactly 1 and "Quizzes" otherwise, also for 0.
 */
const Year = ({ total_quiz_attempt: played, total_won: won }: PreviousQuiz) => (
  <View style={styles.year}>
    <Text style={[CommonStyle.fontRegular16Grey, styles.sentence]}>
      You have played a total of {played} {played === 1 ? 'Quiz' : 'Quizzes'} this year.
    </Text>
    <ProgressRing part={played ? won / played : 0} size={textBoxScale(132)}>
      <Text style={CommonStyle.fontMedium28}>
        {won}
        {played > 0 && <Text style={CommonStyle.fontMedium16}>/{played}</Text>}
      </Text>
      <Text style={CommonStyle.fontRegular14Grey}>Won</Text>
    </ProgressRing>
    <Text role="heading" style={styles.title}>
      Previously Participated
    </Text>
  </View>
);

/**
 * `flexGrow` lets the content fill the height of the list even if there are few rows, which gives
 * the notice for an empty list the remaining space.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: moderateScale(12), padding: moderateScale(15) },
  year: { alignItems: 'center', gap: moderateScale(16), paddingTop: moderateScale(8) },
  sentence: { textAlign: 'center' },
  title: { ...CommonStyle.fontMedium16Grey, alignSelf: 'flex-start' },
});
