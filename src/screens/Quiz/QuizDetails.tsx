/*
 * Loads one quiz by the id in the route and lays out its facts, its description and, for enrolled
 * members, what they need for taking part. Everything below the title waits for the loaded value,
 * so the parts inside can rely on a complete record. The facts are a component of their own, while
 * the rewards and the reading plan are handed the loaded data and drawn elsewhere.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { RichText } from '@/components/text/RichText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale, textScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { QuizRecord } from '@/core/records/quiz';
import type { ScreenProps } from '@/navigation/routes';

import { QuizRewards } from './components/QuizRewards';
import { getQuizDetails } from './data';
import { dayText } from './dates';
import { ReadingPlan } from './Reading/components/ReadingPlan';

/** The details of a quiz. Members who have joined it also see the rewards and the reading plan. */
export function QuizDetails({ route }: ScreenProps<'QuizDetails'>) {
  // `Lecture` reads the same stored details under the same quiz id, to decide whether its reading
  // bar may be shown.
  const { value: details, failed, reload } = useStored(getQuizDetails, route.params.id);
  // The enrolment check is strict: only the number 1 opens the lower part, not `true` or the text
  // "1". The rewards are tested with `length > 0` and not with the bare length, because React
  // Native would try to render a 0 outside of a `Text` and fail.
  return (
    <Page title="Quiz Detail's">
      <Loaded value={details} failed={failed} onRetry={reload}>
        {({ quiz, reward }) => (
          <ScrollView contentContainerStyle={styles.page}>
            <QuizFacts quiz={quiz} />
            <RichText html={quiz.description} style={styles.description} />
            <View style={styles.line} />
            {quiz.enroll === 1 && (
              <>
                {reward.length > 0 && <QuizRewards rewards={reward} />}
                <View style={styles.line} />
                {quiz.start_reading !== '' && <ReadingPlan quiz={quiz} />}
              </>
            )}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The texts take the width that the picture leaves. Without a picture they fill the whole row.
 */
function QuizFacts({ quiz }: { quiz: QuizRecord }) {
  // Pairs of label and text, shown in this order. The label is also the React key, so it has to be
  // unique.
  const facts = [
    ['Chapter name:', quiz.chapter_name],
    ['Quiz Date:', dayText(quiz.quiz_date, 'DD-MMM-YYYY')],
    ['Last Enrollment Date:', dayText(quiz.enroll_date, 'DD-MMM-YYYY')],
  ];
  return (
    <View style={styles.facts}>
      <View style={styles.texts}>
        <Text role="heading" style={styles.name}>
          {quiz.name}
        </Text>
        {facts.map(([label, fact]) => (
          <Text key={label} style={CommonStyle.fontMedium13Grey}>
            <Text style={styles.label}>{label}</Text> {fact}
          </Text>
        ))}
      </View>
      {quiz.image !== '' && <Picture source={quiz.image} style={styles.picture} />}
    </View>
  );
}

/**
 * The scroll content has no side padding of its own. The facts and the description each add this
 * margin, so a new block that should line up with them has to add it too.
 */
const MARGIN = 15;

/**
 * The line height is computed from the scaled font size, so the two grow together: a scaled size
 * of 16 gives lines of 24.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(16), paddingVertical: moderateScale(20) },
  facts: { flexDirection: 'row', gap: moderateScale(12), paddingHorizontal: MARGIN },
  texts: { flex: 1, gap: moderateScale(6) },
  name: { ...CommonStyle.fontMedium18Grey, textTransform: 'capitalize' },
  label: { fontFamily: 'RobotoRegular', color: Colors.GREY4A4A },
  picture: {
    width: moderateScale(112),
    height: moderateScale(112),
    borderRadius: moderateScale(12),
  },
  description: {
    ...CommonStyle.fontRegular15,
    lineHeight: textScale(15) * 1.5,
    paddingHorizontal: MARGIN,
  },
  line: CommonStyle.paritionLine,
});
