/*
 * Loads the member's result of a quiz and shows it on a card with links to the answers, to the
 * leaderboard if the result has ranks, and to sharing. The card sits in a view of its own, which
 * is what the snapshot hook is given to share. The header and the way back to the quiz home lie
 * outside of `Loaded`, so the member can leave while the result is loading or has failed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { ScreenWrapper } from '@/components/page/ScreenWrapper';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, type PictureSource } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Loaded } from '@/components/status/Loaded';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { GradientWrapper, redGround } from '@/components/theme/GradientWrapper';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useSnapshot } from '@/core/hooks/useSnapshot';
import { useStored } from '@/core/hooks/useStored';
import { hasRanks } from '@/core/records/quiz';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { ResultCard } from './components/ResultCard';
import { getQuizResult } from './data';

/** The member's result in a quiz, with links to the answers and the leaderboard. */
export function QuizResult({ route }: ScreenProps<'QuizResult'>) {
  // The same id loads the result and is passed on to the answers and the leaderboard, so the three
  // screens show the same quiz.
  const { quiz_id } = route.params;
  const { value, failed, reload } = useStored(getQuizResult, quiz_id);
  // `area` and `share` belong together: the ref marks the view, and the call acts on it. The view
  // exists only once the result is loaded, but the share button is inside it, so it can't be
  // pressed before the ref is set.
  const { area, share } = useSnapshot();
  const shareResult = () =>
    share({
      title: 'Share your Quiz result.',
      message: 'Quiz Result',
      subject: 'Quiz Result',
    });

  // `collapsable={false}` is needed on Android, where a view that only does layout may be removed
  // from the native tree, which would leave nothing to capture. The red gradient is drawn again
  // inside this view because the ground of the page lies behind it and is not part of it. The
  // action buttons are inside as well, so they belong to the shared area.
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <Header title="Result" />
        <ScrollView contentContainerStyle={styles.page}>
          <Loaded
            dark
            value={value}
            failed={failed}
            onRetry={reload}
            failedText="This result could not be loaded."
          >
            {(result) => (
              <View ref={area} collapsable={false} style={styles.page}>
                <LinearGradient {...redGround} style={styles.page}>
                  <ResultCard result={result}>
                    <View style={styles.actions}>
                      <Action
                        text="View Answer"
                        picture={ImageAssets.quizAnswer}
                        onPress={() => open('QuizViewAnswers', { quiz_id })}
                      />
                      {hasRanks(result) && (
                        <Action
                          text="Leaderboard"
                          picture={ImageAssets.quizLeaderboard}
                          onPress={() => open('QuizLeaderboard', { quiz_id })}
                        />
                      )}
                      <Action
                        text="Share score"
                        picture={ImageAssets.quizShare}
                        onPress={shareResult}
                      />
                    </View>
                  </ResultCard>
                </LinearGradient>
              </View>
            )}
          </Loaded>
        </ScrollView>
        <PressArea onPress={() => open('QuizMain')} style={styles.home}>
          <Text style={CommonStyle.fontMedium14Grey}>Back to Home</Text>
          <Icon source={ImageAssets.moveForward} size={18} color={Colors.Common_Red} />
        </PressArea>
      </GradientWrapper>
    </ScreenWrapper>
  );
}

/**
 * The return type is `unknown` so that any handler fits, whether it returns nothing, a promise or
 * another value.
 */
interface ActionProps {
  text: string;
  picture: PictureSource;
  onPress: () => unknown;
}

/**
 * The text is inside the press area along with the tile, so a press on either one counts.
 */
const Action = ({ text, picture, onPress }: ActionProps) => (
  <PressArea onPress={onPress} style={styles.action}>
    <View style={styles.tile}>
      <Icon source={picture} size={26} color={Colors.Common_Red} />
    </View>
    <Text style={CommonStyle.fontRegular12Grey}>{text}</Text>
  </PressArea>
);

/**
 * `page` is used on the scroll content, the shared view and the gradient. Each of them has to grow
 * for the free height to reach the innermost one; if one didn't, the gradient would end below the
 * card. The actions may wrap, so they move to a second row where the width or a large font leaves
 * too little room.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: moderateScale(12),
  },
  action: { alignItems: 'center', gap: moderateScale(6) },
  tile: {
    padding: moderateScale(14),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.PartitionLineGreyColor,
  },
  home: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(52),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
    backgroundColor: Colors.Common_White,
  },
});
