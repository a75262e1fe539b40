/*
 * Shows how a member did in a quiz: picture and title on top, then a panel with the figures, the
 * outcome and the caller's children. Whether the quiz is won and whether it has ranks are two
 * separate questions, both answered by the record helpers. The first selects the sign and the
 * texts of the outcome, the second decides whether there is a third figure.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { hasRanks, hasWon, type QuizResultRecord } from '@/core/records/quiz';

import { PerformaceStatsView } from './PerformaceStatsView';
import { QuizTitle } from './QuizTitle';

interface ResultCardProps {
  result: QuizResultRecord;
  /** Shown below the result. */
  children: ReactNode;
}

/** The result of a member in a quiz. */
export function ResultCard({ result, children }: ResultCardProps) {
  const { quiz_name, quiz_result } = result;
  // Right and wrong answers are each shown against the total, so 7 right and 2 wrong out of 10
  // read "7/10" and "2/10". The two needn't add up to the total.
  const { total_question, right_answer, wrong_answer, rank, image } = quiz_result;
  // Picks the sign, the heading and the sentence together, so they have to keep using the same
  // value to agree.
  const isWon = hasWon(result);
  // Without ranks, "Wrong" is the last figure, so it also loses its right border. With ranks, the
  // border stays and the rank follows without one. A rank that is 0 or missing is shown as "-".
  const isRanked = hasRanks(result);
  return (
    <>
      <Picture source={image} placeholder={ImageAssets.quizDummy} style={styles.picture} />
      <View style={styles.title}>
        <QuizTitle dark name={quiz_name} questions={total_question} />
      </View>
      <View style={styles.panel}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          Performance Stars
        </Text>
        <View style={styles.figures}>
          <PerformaceStatsView
            img={ImageAssets.TickGreenBg}
            mainText={`${right_answer}/${total_question}`}
            descriptionText="Correct"
          />
          <PerformaceStatsView
            img={ImageAssets.crossRedBg}
            mainText={`${wrong_answer}/${total_question}`}
            descriptionText="Wrong"
            rightBorder={isRanked}
          />
          {isRanked && (
            <PerformaceStatsView
              img={ImageAssets.starYellowBg}
              mainText={String(rank || '-')}
              descriptionText="Rank"
              rightBorder={false}
            />
          )}
        </View>
        <View style={styles.outcome}>
          <Picture
            source={isWon ? ImageAssets.quizWin : ImageAssets.quizLose}
            fit="contain"
            style={styles.sign}
          />
          <Text style={[CommonStyle.fontMedium18Grey, styles.centred]}>
            {isWon ? 'Congratulations' : 'You did not Pass'}
          </Text>
          <Text style={[CommonStyle.fontRegular14Grey, styles.centred]}>
            {isWon ? 'You have completed the Quiz.' : 'Sorry, you did not pass the quiz.'}
          </Text>
        </View>
        {children}
      </View>
    </>
  );
}

/**
 * The height of the picture follows the screen: a width of 360 gives 150. `flexGrow` lets the
 * white panel fill the height that is left in its container, so a short result doesn't end in the
 * middle of the page.
 */
const styles = StyleSheet.create({
  picture: {
    height: width / 2.4,
    marginTop: moderateScale(10),
    marginHorizontal: moderateScale(15),
    borderRadius: moderateScale(16),
  },
  title: { padding: moderateScale(15) },
  panel: {
    flexGrow: 1,
    gap: moderateScale(16),
    padding: moderateScale(15),
    paddingTop: moderateScale(20),
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
    backgroundColor: Colors.Common_White,
  },
  figures: { flexDirection: 'row' },
  outcome: {
    alignItems: 'center',
    gap: moderateScale(6),
    padding: moderateScale(16),
    borderRadius: moderateScale(16),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
  centred: { textAlign: 'center' },
  sign: { width: moderateScale(110), height: moderateScale(110) },
});
