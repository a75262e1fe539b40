import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonComp } from '@/components/press/ButtonComp';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

import { useAnswers } from '../useAnswers';
import { AnswerButtons } from './AnswerButtons';

interface AnswerBarProps {
  event: HostedEvent;
  /** Whether the member can answer the invitation here, or take back an earlier acceptance. */
  canAnswer: boolean;
  canTakeBack: boolean;
  onAccepted: () => void;
  /** Closes the page when there is nothing left to answer. */
  leave: () => void;
}

/** The bar below an event to which the member is invited, with the buttons to answer. */
export function AnswerBar({ event, canAnswer, canTakeBack, onAccepted, leave }: AnswerBarProps) {
  const [hasAccepted, setAccepted] = useState(false);
  const { accept, reject, dialogs } = useAnswers({
    leave,
    onAccepted: () => {
      setAccepted(true);
      onAccepted();
    },
  });
  const isOpen = canAnswer && event.you_accepted === 0;
  const isAccepted = (canTakeBack || hasAccepted) && event.you_accepted === 1;

  return (
    <>
      {(isOpen || isAccepted) && (
        <View style={styles.bar}>
          {isOpen ? (
            <AnswerButtons event={event} onReject={reject} onAccept={accept} />
          ) : (
            <ButtonComp title="Already accepted, Tap to reject" onPress={() => reject(event)} />
          )}
        </View>
      )}
      {dialogs}
    </>
  );
}

const GAP = moderateScale(12);

const styles = StyleSheet.create({
  bar: { paddingTop: GAP, paddingHorizontal: moderateScale(18), paddingBottom: GAP + edges.bottom },
});
