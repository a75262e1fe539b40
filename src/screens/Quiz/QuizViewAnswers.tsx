import { ScrollView, StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { ImageAssets } from '@/components/ImageAssets';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { moderateScale } from '@/components/ScreenSizing';
import type { ScreenProps } from '@/navigation/routes';

import { AnswerList } from './components/AnswerList';
import { QuizTitle } from './components/QuizTitle';
import { getSubmittedAnswers } from './data';
import { useQuizValue } from './useQuizValue';

/** What the member has answered in a quiz, and what was right. */
export function QuizViewAnswers({ route }: ScreenProps<'QuizViewAnswers'>) {
  const sheet = useQuizValue(getSubmittedAnswers, route.params.quiz_id);
  return (
    <Page title="View Answers">
      <Loaded value={sheet.value} failed={sheet.failed} onRetry={sheet.reload}>
        {({ quiz_detail: quiz, question_answer: rows }) => (
          <ScrollView contentContainerStyle={styles.page}>
            <QuizTitle name={quiz.quiz_name} questions={quiz.question_count} />
            <Picture
              source={quiz.image}
              placeholder={ImageAssets.quizDummy}
              style={styles.picture}
            />
            <Text role="heading" style={CommonStyle.fontMedium18Grey}>
              Quiz Answers
            </Text>
            <AnswerList rows={rows} />
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: moderateScale(14), padding: moderateScale(15) },
  picture: { width: '100%', aspectRatio: 2.4, borderRadius: moderateScale(14) },
});
