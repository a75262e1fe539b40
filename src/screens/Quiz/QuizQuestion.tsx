/*
 * Plays a quiz from questions that are already in the store. The outer component decides between
 * the running attempt and a notice that the quiz is closed; the inner one draws the current
 * question and passes each press on to `useAttempt`, which keeps the position, the choice and the
 * time. This screen requests no questions itself, so they must have been stored before it can show
 * any.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { EmptyState } from '@/components/status/EmptyState';
import { ProgressLine } from '@/components/status/ProgressLine';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { GradientWrapper } from '@/components/theme/GradientWrapper';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { QuizQuestionRecord } from '@/core/records/quiz';
import { isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { AnswerOption } from './components/AnswerOption';
import { TimeLeft } from './components/TimeLeft';
import { startQuiz } from './data';
import { useAttempt } from './useAttempt';

/** A quiz that the member is playing. When the answers are submitted, the questions leave the store. */
export function QuizQuestion({ route: { params } }: ScreenProps<'QuizQuestion'>) {
  // The lookup runs inside the store's selector and not beside it, so the screen follows the
  // store: once the questions are gone, it turns to the notice without any navigation.
  const questions = useStore(() => startQuiz.known(params.data.id));
  // The attempt is a component of its own because hooks can't be called conditionally.
  // `useAttempt` thus runs only while there are questions, and it is unmounted together with its
  // state when they leave the store.
  if (questions) return <Attempt params={params} questions={questions} />;
  return (
    <Page title="Bible Quiz">
      <EmptyState
        picture={ImageAssets.zeroQuiz}
        text="This quiz is closed."
        action={{ text: 'Back to Home', onPress: () => open('QuizMain') }}
      />
    </Page>
  );
}

/**
 * `questions` needs at least one entry, because the attempt takes the current one apart without a
 * check.
 */
interface AttemptProps {
  params: ParamsOf<'QuizQuestion'>;
  questions: QuizQuestionRecord[];
}

/** One question at a time, with the remaining time. */
function Attempt({ params, questions }: AttemptProps) {
  // A `choice` of null means that no option of the current question is selected yet. The remaining
  // seconds are just passed on to be displayed.
  const { index, choice, choose, next, seconds } = useAttempt(params, questions);
  // The index counts from 0 and must stay below the number of questions, while the member sees it
  // counted from 1. At index 2 of 10 the text reads "Qus. 3/10" and the line gets 0.3; at the last
  // question it gets 1.
  const { question, option } = questions[index];
  // "Next" gets its handler even without a choice and only changes its colours then, so `next` has
  // to deal with that case. The null check before `isSame` keeps every option unselected until one
  // is chosen. The group carries the question as its label, so a screen reader can announce what
  // the options belong to.
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <View style={styles.head}>
          <Text role="heading" style={CommonStyle.mainHeading}>
            Bible{'\n'}Questions
          </Text>
          <Text style={CommonStyle.fontRegular14White}>Choose the correct Answer.</Text>
          <View style={styles.state}>
            <Text style={CommonStyle.fontMedium14White}>
              Qus. {index + 1}/{questions.length}
            </Text>
            <TimeLeft seconds={seconds} />
          </View>
        </View>
        <ProgressLine part={(index + 1) / questions.length} />
        <ScrollView style={styles.page} contentContainerStyle={styles.card}>
          <View style={styles.question}>
            <Picture
              source={params.data.image}
              placeholder={ImageAssets.quiz}
              style={styles.picture}
            />
            <LiveText style={[CommonStyle.fontMedium16Grey, styles.text]}>{question}</LiveText>
          </View>
          <View role="radiogroup" aria-label={question} style={styles.options}>
            {option.map(({ id, options }) => (
              <AnswerOption
                key={id}
                text={options}
                chosen={choice !== null && isSame(id, choice)}
                onPress={() => choose(id)}
              />
            ))}
          </View>
          <ButtonComp
            title="Next"
            onPress={next}
            btnContainerStyle={choice === null && styles.idle}
            titleStyle={choice === null && styles.idleText}
          />
        </ScrollView>
      </GradientWrapper>
    </ScreenWrapper>
  );
}

/**
 * `page` gives the scroll area the height left below the head and the progress line. `card` styles
 * the content inside it, so the white card scrolls as a whole and grows with the options.
 */
const styles = StyleSheet.create({
  head: { gap: moderateScale(6), padding: moderateScale(20), paddingBottom: moderateScale(12) },
  state: { ...CommonStyle.rowSpaceBtwCenter, marginTop: moderateScale(10) },
  page: { flex: 1 },
  card: {
    gap: moderateScale(18),
    margin: moderateScale(15),
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.Common_White,
  },
  question: inRow(14),
  picture: { width: moderateScale(72), height: moderateScale(72), borderRadius: moderateScale(10) },
  text: { flex: 1 },
  options: { gap: moderateScale(10) },
  idle: { backgroundColor: Colors.BUTTON_BG },
  idleText: { color: Colors.GREY4A4A },
});
