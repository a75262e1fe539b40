/*
 * Keeps the member on a waiting page after a quiz was submitted, and then shows whether they have
 * won. The stored result is loaded by quiz id. Once it is there, a short timer holds it back
 * before the outcome replaces the waiting page. If loading fails or takes too long, the waiting
 * page offers a way out. From the outcome the member can go on to the result or, if there are
 * ranks, to the leaderboard.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { LiveText } from '@/components/text/LiveText';
import { useCountdown } from '@/components/text/useCountdown';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { GradientWrapper } from '@/components/theme/GradientWrapper';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useBackKey } from '@/core/hooks/useBackKey';
import { useStored } from '@/core/hooks/useStored';
import { hasRanks, hasWon, type QuizResultRecord } from '@/core/records/quiz';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { getQuizResult } from './data';

/**
 * In ms, unlike PATIENCE, which is in seconds. A result that comes after 3 seconds is shown after
 * about 5.
 */
const SUSPENSE = 2000;
/** After how many seconds the member can leave without waiting for the result. */
const PATIENCE = 8;

/** Tells the member that the answers were submitted and, a moment later, whether they have won. */
export function SubmitQuiz({ route }: ScreenProps<'SubmitQuiz'>) {
  const { id } = route.params.data;
  // A failed reload can leave an earlier result in place, so the code below checks result along
  // with failed before it reports a problem.
  const { value: result, failed, reload } = useStored(getQuizResult, id);
  // Runs from the moment the screen opens, beside the request. Reaching 0 only brings up the
  // button to leave; a result that comes later is still shown.
  const { left } = useCountdown(PATIENCE);
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // each render.
  const isTold = useSuspense(result !== null);
  // The handler does nothing, so the screen gives the back key no action of its own.
  useBackKey(() => undefined);

  // isTold never turns false again, so result is checked as well. This also rules out null for
  // Outcome.
  if (result && isTold) return <Outcome result={result} quizId={id} />;
  // After a failure both buttons appear at once. Without one, only the way home appears, after 8
  // seconds. As soon as a result is there the buttons go, even while the suspense lasts.
  return (
    <ScreenWrapper>
      <View style={styles.waiting}>
        <Picture source={ImageAssets.submitDone} fit="contain" style={styles.done} />
        <Text role="heading" style={CommonStyle.fontMedium20Grey}>
          Quiz Submitted
        </Text>
        <LiveText role="status" style={[CommonStyle.fontRegular14Grey, styles.text]}>
          {failed && !result
            ? 'You have completed the Quiz. Your score could not be loaded yet.'
            : 'You have completed the Quiz, Please wait while we are calculating your score.'}
        </LiveText>
        {!result && (failed || left === 0) && (
          <View style={styles.buttons}>
            {failed && <ButtonComp title="Try again" onPress={() => void reload()} />}
            <GreyButton title="Back to Home" onPress={() => open('QuizMain')} />
          </View>
        )}
      </View>
    </ScreenWrapper>
  );
}

/** Becomes true a moment after the result has come. */
function useSuspense(hasCome: boolean) {
  const [isOver, setOver] = useState(false);
  // Depends on the boolean and not on the result itself, so a newer result doesn't start the wait
  // again.
  useEffect(() => {
    if (!hasCome) return undefined;
    const timer = setTimeout(() => setOver(true), SUSPENSE);
    // Stops the timer if the screen closes during the wait.
    return () => clearTimeout(timer);
  }, [hasCome]);
  return isOver;
}

interface OutcomeProps {
  result: QuizResultRecord;
  quizId: Id;
}

/**
 * Renamed to quiz_id so that it can be passed on in short form under the name that the opened
 * screens take.
 */
function Outcome({ result, quizId: quiz_id }: OutcomeProps) {
  const isWon = hasWon(result);
  // The rank is read only behind this check. Winning doesn't depend on it: a member can see that
  // they have won before any ranks exist.
  const isRanked = hasRanks(result);
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <ScrollView contentContainerStyle={styles.outcome}>
          <View style={styles.top}>
            <View style={styles.badge}>
              <Picture
                source={isWon ? ImageAssets.quizWin : ImageAssets.quizLose}
                fit="contain"
                style={styles.sign}
              />
            </View>
            {isRanked && (
              <View style={styles.rank}>
                <Picture source={ImageAssets.rank} fit="contain" style={styles.rankSign} />
                <Text style={CommonStyle.fontMedium16Grey}>Rank - {result.quiz_result.rank}</Text>
              </View>
            )}
          </View>
          <View style={styles.panel}>
            <Text role="heading" style={[CommonStyle.pageHeadingBlack, styles.text]}>
              {isWon ? 'Congratulations' : 'Better luck next time!'}
            </Text>
            <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>
              {isWon
                ? 'You have given all answers correctly.'
                : 'To win, you need to answer all the questions correctly.'}
            </Text>
            <View style={styles.buttons}>
              <ButtonComp title="View Result" onPress={() => open('QuizResult', { quiz_id })} />
              <GreyButton
                title="View Leaderboard"
                onPress={() => {
                  // The button stays visible without ranks and then explains itself with a
                  // message.
                  if (isRanked) open('QuizLeaderboard', { quiz_id });
                  else showToast('Ranks will be released later.');
                }}
              />
            </View>
          </View>
        </ScrollView>
      </GradientWrapper>
    </ScreenWrapper>
  );
}

/**
 * The styles come after the spread props, so they would win over styles passed in.
 */
const GreyButton = (button: { title: string; onPress: () => void }) => (
  <ButtonComp {...button} btnContainerStyle={styles.grey} titleStyle={styles.greyText} />
);

/**
 * Half the side as radius makes a square round: a side of 190 gets a radius of 95.
 */
const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });

/**
 * outcome and top both grow, so on a tall screen top takes the free height and the panel sits at
 * the bottom. Longer content scrolls.
 */
const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    padding: moderateScale(30),
    backgroundColor: Colors.Common_White,
  },
  done: { width: width * 0.5, height: width * 0.5 },
  text: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: moderateScale(8), marginTop: moderateScale(12) },
  outcome: { flexGrow: 1 },
  top: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(24),
    padding: moderateScale(24),
  },
  badge: {
    ...circle(moderateScale(190)),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Common_White,
  },
  sign: { width: moderateScale(130), height: moderateScale(130) },
  rank: {
    ...inRow(10),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(18),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
  rankSign: { width: moderateScale(28), height: moderateScale(28) },
  panel: {
    gap: moderateScale(10),
    padding: moderateScale(24),
    paddingTop: moderateScale(30),
    borderTopLeftRadius: moderateScale(28),
    borderTopRightRadius: moderateScale(28),
    backgroundColor: Colors.Common_White,
  },
  grey: { backgroundColor: Colors.BUTTON_BG },
  greyText: { color: Colors.Common_Red },
});
