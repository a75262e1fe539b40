/*
 * Loads the answers that the member has submitted for a quiz and shows them below its title and
 * picture. One reply carries both parts: the details of the quiz fill the top, and the rows go
 * unchanged to the answer list. All of it scrolls together, and nothing can be edited here.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { ScreenProps } from '@/navigation/routes';

import { AnswerList } from './components/AnswerList';
import { QuizTitle } from './components/QuizTitle';
import { getSubmittedAnswers } from './data';

/** The member's answers in a quiz, and the correct ones. */
export function QuizViewAnswers({ route }: ScreenProps<'QuizViewAnswers'>) {
  // The quiz id from the route selects the sheet, and `reload` asks for the same one again after a
  // failure.
  const sheet = useStored(getSubmittedAnswers, route.params.quiz_id);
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

/**
 * The height of the picture follows from its width, so it keeps its shape on any screen: 360 wide
 * gives 150 high.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(14), padding: moderateScale(15) },
  picture: { width: '100%', aspectRatio: 2.4, borderRadius: moderateScale(14) },
});
