/*
 * Draws the two answer buttons side by side and reports a press through the callbacks, without
 * sending or storing anything itself. The labels include the event's name, because in a list
 * several cards have the same two titles.
 */
import { StyleSheet, View } from 'react-native';

import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { HostedEvent } from '@/core/records/events';

interface AnswerButtonsProps {
  event: HostedEvent;
  /**
   * Both callbacks get the event, so one pair of functions can serve all cards of a list.
   */
  onReject: (event: HostedEvent) => void;
  onAccept: (event: HostedEvent) => void;
}

/** The buttons that reject and accept an invitation. */
export const AnswerButtons = ({ event, onReject, onAccept }: AnswerButtonsProps) => (
  <View style={styles.row}>
    <ButtonComp
      title="Reject"
      label={`Reject ${event.event_name}`}
      onPress={() => onReject(event)}
      btnContainerStyle={[styles.button, styles.grey]}
      titleStyle={styles.greyTitle}
    />
    <ButtonComp
      title="Confirm"
      label={`Confirm ${event.event_name}`}
      onPress={() => onAccept(event)}
      btnContainerStyle={styles.button}
    />
  </View>
);

/**
 * flex: 1 gives both buttons the same share of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12) },
  button: { flex: 1, marginTop: 0 },
  grey: { backgroundColor: Colors.RejectButtonColor },
  greyTitle: { color: Colors.TabActivate },
});
