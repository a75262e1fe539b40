/*
 * Lets the member look over the collected answers, then go back to change them or submit them
 * while the time runs on. The route parameters bring the answers, the quiz and the seconds that
 * are left. The countdown made from those seconds feeds the header, the lock on editing and the
 * submission hook. That hook in turn tells the page whether it is busy and whether the failure row
 * has to appear above the buttons.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { ButtonComp } from '@/components/press/ButtonComp';
import { PressArea } from '@/components/press/PressArea';
import { ProgressRing } from '@/components/status/ProgressRing';
import { LiveText } from '@/components/text/LiveText';
import { useCountdown } from '@/components/text/useCountdown';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { OPEN, TIME_IS_UP } from './attempt';
import { AnswerList } from './components/AnswerList';
import { TimeLeft } from './components/TimeLeft';
import { useSubmission } from './useSubmission';

/** Shows the answers before they are submitted. */
export function ReviewAnswers({ route }: ScreenProps<'ReviewAnswers'>) {
  // The same answers feed the summary, the list and the way back: editing hands them over as
  // quizToEdit together with the quiz data, so the question screen can continue with what was
  // chosen.
  const { QuizToSubmit: answers, data, secondsLeft } = route.params;
  const { left } = useCountdown(secondsLeft);
  // Only an exact 0 counts as the end of the time. Any other value, even a fraction of a second,
  // leaves editing open.
  const isTimeUp = left === 0;
  // The hook receives the flag along with the route, so it learns of the end of the time without a
  // press. The Submit button stays in place after the time is up, because TIME_IS_UP asks the
  // member to use it.
  const { busy, failed, submit } = useSubmission(route, isTimeUp);
  // The edit button is never disabled. Once the time is up it turns grey and a press explains why
  // instead of opening the questions. After a failure both buttons remain, so the member can
  // submit again or leave through the link.
  return (
    <Page
      header={
        <Header title="Review Answers" hideArrow>
          <TimeLeft seconds={left} />
        </Header>
      }
      busy={busy}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Summary {...route.params} />
        <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.heading]}>
          Review Answers
        </Text>
        <AnswerList
          rows={answers.map((given) => ({
            question: given.question_text,
            answer: given.option_text,
          }))}
        />
      </ScrollView>
      <View style={styles.bar}>
        {failed && (
          <View style={styles.failure}>
            <LiveText role="alert" style={[CommonStyle.fontRegular13Grey, styles.text]}>
              Your answers have not been submitted.
            </LiveText>
            <PressArea onPress={() => open('QuizMain')}>
              <Text style={[CommonStyle.fontMedium13, styles.link]}>Back to Home</Text>
            </PressArea>
          </View>
        )}
        <View style={styles.buttons}>
          <ButtonComp
            title="Edit Answer"
            onPress={() =>
              isTimeUp ? showToast(TIME_IS_UP) : open('QuizQuestion', { data, quizToEdit: answers })
            }
            btnContainerStyle={[styles.button, styles.edit, isTimeUp && styles.idle]}
            titleStyle={isTimeUp ? styles.idleText : styles.editText}
          />
          <ButtonComp title="Submit" onPress={submit} btnContainerStyle={styles.button} />
        </View>
      </View>
    </Page>
  );
}

/** The name of the quiz, and how many of its questions are answered. */
function Summary({ data: quiz, QuizToSubmit: answers }: ParamsOf<'ReviewAnswers'>) {
  // Counts entries, not given answers: a question that was left open has an entry too, with OPEN
  // as its option.
  const total = answers.length;
  // The comparison is strict, so option_id must be a number, as answerTo makes it. With the option
  // ids 71, 0 and 81, answered is 2 and total is 3, which fills two thirds of the ring.
  const answered = answers.filter(({ option_id }) => option_id !== OPEN).length;
  // The box with the ring needs at least one entry, since 0 / 0 would pass NaN to the ring.
  return (
    <LinearGradient
      colors={[Colors.GRADIENT_COLOR1, Colors.GRADIENT_COLOR2]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.summary}
    >
      <View style={styles.row}>
        <Text style={[CommonStyle.fontMedium18White, styles.text]}>{quiz.name}</Text>
        <Icon source={ImageAssets.timer} size={18} color={Colors.Common_White} />
        <Text style={CommonStyle.fontMedium14White}>{quiz.duration} mins</Text>
      </View>
      <Text style={CommonStyle.fontRegular14White}>Total Questions: {total}</Text>
      {total > 0 && (
        <View style={styles.box}>
          <ProgressRing part={answered / total} size={textBoxScale(71)}>
            <Text style={CommonStyle.fontMedium20Grey}>
              {answered}
              <Text style={CommonStyle.fontMedium13Grey}>/{total}</Text>
            </Text>
          </ProgressRing>
          <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>
            You have answered {answered} out of {total} questions
          </Text>
        </View>
      )}
    </LinearGradient>
  );
}

/**
 * Later styles in an array win: idle has to follow edit on the button to replace its red border
 * and white background.
 */
const styles = StyleSheet.create({
  page: { padding: moderateScale(15) },
  summary: {
    gap: moderateScale(8),
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
  },
  row: inRow(6),
  text: { flex: 1 },
  box: {
    ...inRow(14),
    marginTop: moderateScale(6),
    padding: moderateScale(12),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
  heading: {
    marginTop: moderateScale(18),
    paddingTop: moderateScale(16),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
  bar: {
    gap: moderateScale(6),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(15),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
  failure: { ...inRow(10), minHeight: 44 },
  link: { color: Colors.Common_Red },
  buttons: { flexDirection: 'row', gap: moderateScale(12) },
  button: { flex: 1 },
  edit: { borderWidth: 1, borderColor: Colors.Common_Red, backgroundColor: Colors.Common_White },
  editText: { color: Colors.Common_Red },
  idle: { borderColor: Colors.BUTTON_BG, backgroundColor: Colors.BUTTON_BG },
  idleText: { color: Colors.GREY4A4A },
});
