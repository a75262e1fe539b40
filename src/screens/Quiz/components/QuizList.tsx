import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';
import type { QuizRecord } from '@/core/records/quiz';

import { getQuizListing } from '../data';

interface QuizListProps {
  quizzes: QuizRecord[];
  renderQuiz: (quiz: QuizRecord) => ReactElement;
  /** Shown above the first quiz. */
  title?: ReactElement;
  /** Shown if there are no quizzes. */
  empty: ReactElement;
}

/** One of the lists on the home screen. Pulling it down loads all of them again. */
export function QuizList({ quizzes, renderQuiz, title, empty }: QuizListProps) {
  const { busy: refreshing, run } = useTask();
  return (
    <FlatList
      data={quizzes}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderQuiz(item)}
      ListHeaderComponent={quizzes.length > 0 ? title : undefined}
      ListEmptyComponent={empty}
      refreshControl={
        <PullToRefresh refreshing={refreshing} onRefresh={() => void run(() => getQuizListing())} />
      }
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: moderateScale(12), padding: moderateScale(15) },
});
