/*
 * Loads the read history of one quiz and shows it as a month calendar above a list of days.
 * planDays turns the history into one entry for each day from the start of the plan to today. The
 * calendar and the rows are both drawn from that same array, so they agree on what was read.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { QuizRecord } from '@/core/records/quiz';
import { fromLocal } from '@/core/text/time';
import type { ScreenProps } from '@/navigation/routes';

import { getReadHistory } from '../data';
import { ReadingLegend } from './components/ReadingLegend';
import { ReadingMonth } from './components/ReadingMonth';
import { ReadListItem } from './components/ReadListItem';
import { dayKey, type PlanDay, planDays } from './readingPlan';

/** How long the member has read for a quiz, day by day. */
export function TrackReading({ route }: ScreenProps<'TrackReading'>) {
  const quiz = route.params.data;
  // React calls dayjs as the initialiser, once, and keeps the result. The rows and the calendar
  // therefore share one "today", even if the screen stays open past midnight.
  const [today] = useState(dayjs);
  // While there is no history, `history &&` below passes the null on to Loaded, so planDays runs
  // only on a real array.
  const { value: history, failed, reload } = useStored(getReadHistory, quiz.id);
  return (
    <Page title="Track Reading">
      <Loaded
        value={history && planDays(history, quiz.start_reading, today)}
        failed={failed}
        onRetry={reload}
        emptyText="You didn't read any verses yet."
        emptyPicture={ImageAssets.zeroQuiz}
      >
        {(days) => (
          <FlatList
            data={days}
            keyExtractor={({ day }) => dayKey(day)}
            renderItem={({ item }) => <ReadListItem {...item} />}
            ListHeaderComponent={<Plan quiz={quiz} days={days} today={today} />}
            contentContainerStyle={styles.list}
          />
        )}
      </Loaded>
    </Page>
  );
}

interface PlanProps {
  quiz: QuizRecord;
  /**
   * Must hold at least one day, because ReadingMonth takes the beginning of the plan from the
   * first one.
   */
  days: PlanDay[];
  today: dayjs.Dayjs;
}

const Plan = ({ quiz, days, today }: PlanProps) => (
  <View style={styles.plan}>
    <ReadingMonth days={days} quizDay={fromLocal(quiz.quiz_date)} today={today} />
    <ReadingLegend />
    <View style={CommonStyle.paritionLineMinus} />
    <Text role="heading" style={CommonStyle.fontMedium16Grey}>
      Your daily reading
    </Text>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 10, padding: moderateScale(15) },
  plan: { gap: moderateScale(14), marginBottom: moderateScale(4) },
});
