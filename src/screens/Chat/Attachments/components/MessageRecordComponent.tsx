/*
 * Runs the panel for a voice message, from recording to sending. Without a finished recording it
 * starts one on mount, and stopping hands the result to the parent, which can pass it back as
 * voice for playing. Sending works from either state, because a running recording is stopped
 * first. If no recording can be started or none results, the parent is told to discard.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { useRecorder } from '@/components/media/useRecorder';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { playingTime } from '@/components/text/playingTime';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useTask } from '@/core/hooks/useTask';
import type { FilePart } from '@/platform/files/files';

import { AudioPlayInChat } from '../../components/AudioPlayInChat';

interface MessageRecordComponentProps {
  /** A finished recording that wasn't sent yet. */
  voice: FilePart | undefined;
  onRecorded: (voice: FilePart) => void;
  onSend: (voice: FilePart) => void;
  onDiscard: () => void;
}

/** Records a voice message, unless there is one already. The member can play it before sending it. */
export function MessageRecordComponent(props: MessageRecordComponentProps) {
  const { voice, onRecorded, onSend, onDiscard } = props;
  // The callback reads isTooShort, which is declared further down, so it must not be called while
  // this render is still running.
  const { seconds, start, stop } = useRecorder((cut) => !isTooShort && onRecorded(cut));
  const { run } = useTask();
  // As an effect event, begin sees the current props without being a dependency, so a new voice or
  // callback doesn't start another recording.
  const begin = useEffectEvent(async () => {
    if (!voice && !(await start())) onDiscard();
  });
  useEffect(() => void begin(), []);

  // A recording of less than a second may contain no sound.
  const isTooShort = !voice && !seconds;
  // Stop and Send share this path and differ only in the callback that gets the recording. An
  // existing voice is used as it is, without calling stop.
  const finish = (then: (spoken: FilePart) => void) =>
    void run(async () => {
      const spoken = voice ?? (await stop());
      if (spoken) then(spoken);
      else onDiscard();
    });
  const discard = () => {
    // The result of stop is ignored, and the parent is told without waiting for it. This also runs
    // when voice was there from the start, so stop must cope with no recording running.
    void stop();
    onDiscard();
  };

  return (
    <View role="group" aria-label="Voice message" style={styles.panel}>
      <PressArea label="Discard" onPress={discard} style={styles.round}>
        <Icon source={Pictures.delete} size={24} />
      </PressArea>
      {voice && <AudioPlayInChat address={voice.uri} />}
      {!voice && seconds === undefined && <ActivityIndicator color={Colors.Common_Red} />}
      {!voice && seconds !== undefined && (
        <PressArea
          label="Stop"
          disabled={isTooShort}
          onPress={() => finish(onRecorded)}
          style={styles.recording}
        >
          <Icon source={Pictures.stop_record} size={44} />
          <Text role="timer" style={CommonStyle.fontMedium13Grey}>
            {seconds > 0 ? playingTime(seconds).padStart(5, '0') : ' '}
          </Text>
        </PressArea>
      )}
      <PressArea
        label="Send voice message"
        disabled={isTooShort}
        onPress={() => finish(onSend)}
        style={[styles.round, isTooShort && styles.resting]}
      >
        <Icon source={Pictures.sendfilled} size={40} />
      </PressArea>
    </View>
  );
}

/**
 * The panel's minimum height limits how much it changes in size between the spinner, the timer and
 * the player.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: moderateScale(84),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(6),
    paddingVertical: moderateScale(6),
  },
  round: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  resting: { opacity: 0.4 },
  recording: { alignItems: 'center', gap: 2 },
});
