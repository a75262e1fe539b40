/*
 * Shows a message for each set of quiz answers still in the outbox of the store. Refused ones give
 * the reason and stay until the member dismisses them, while the others only say that they are
 * waiting. The number of entries is also watched, and a drop loads the quiz lists again.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { SmallButton } from '@/components/press/SmallButton';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { unsentAnswers } from '@/core/data/quizAnswers';
import { useStore } from '@/core/store/Store';

import { getQuizListing } from '../data';

/** Messages about submitted answers that wait for a connection, or that have come too late. */
export function UnsentAnswers() {
  // Read through the store, so the messages follow the outbox. With nothing unsent, the list is
  // empty and nothing is drawn.
  const unsent = unsentAnswers.among(useStore((state) => state.globalReducer.outbox));
  useArrivals(unsent.length);
  return unsent.map(({ number, state, reason, content: { name } }) => (
    <View key={number} style={styles.row}>
      <LiveText role="status" style={styles.text}>
        {state === 'refused'
          ? `Your answers to "${name}" were not accepted. ${reason}`
          : `Your answers to "${name}" are waiting for a connection. They go out by themselves.`}
      </LiveText>
      {state === 'refused' && (
        <SmallButton
          grey
          title="OK"
          label={`Forget the answers to ${name}`}
          onPress={() => unsentAnswers.discard(number)}
        />
      )}
    </View>
  ));
}

/** Loads the lists again when waiting answers have reached the server. The quiz is then a previous one. */
function useArrivals(count: number) {
  // Starts with the current count, so the first render doesn't load anything.
  const before = useRef(count);
  useEffect(() => {
    // Going from 2 to 1 loads the lists, going from 1 to 2 doesn't. Just the number is compared,
    // whatever has removed the entry.
    if (count < before.current) void getQuizListing();
    // Has to come after the comparison, which needs the count of the previous run.
    before.current = count;
  }, [count]);
}

const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  text: { ...CommonStyle.fontRegular13Grey, flex: 1 },
});
