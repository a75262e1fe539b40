/*
 * Plays a sound, records a new one, lists picked files and draws a few display components. The
 * sound's address is the link between player and recorder: a finished recording replaces it, and
 * the next render hands the new address to the clip hook. Picked files are only described as text
 * and do not reach the player. The seek bar, the two times and the play button all read the same
 * clip.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { QrCode } from '@/components/media/QrCode';
import { SeekBar } from '@/components/media/SeekBar';
import { useClip } from '@/components/media/useClip';
import { useRecorder } from '@/components/media/useRecorder';
import { pictureAddress } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { ProgressRing } from '@/components/status/ProgressRing';
import { playingTime } from '@/components/text/playingTime';
import { RichText } from '@/components/text/RichText';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { pickAnyFiles } from '@/core/device/pickFiles';

import { Section } from './Section';

const SONG = pictureAddress('media/audio/first-light.mp3');
const STORY =
  '<h3>Choirs meet in spring</h3><p>Over <b>forty choirs</b> sing in <i>one</i> evening &amp; everybody is welcome. <a href="https://example.org">Read on</a></p><ul><li>Bring a candle</li><li>Bring a friend</li></ul>';

export function Media() {
  // Starts as the song and later holds the `uri` of the latest recording. Nothing here sets it
  // back to the song.
  const [sound, setSound] = useState(SONG);
  const [files, setFiles] = useState('');
  const clip = useClip(sound);
  const recorder = useRecorder();

  // One button both starts and stops, and `recorder.seconds` tells which is due.
  async function record() {
    // Undefined means that no recording is running. The comparison is explicit because 0 seconds
    // is a running recording, which a plain truth test would take for none.
    if (recorder.seconds === undefined) return recorder.start();
    const file = await recorder.stop();
    // Stopping may give no file, and then the current sound stays in the player.
    if (file) setSound(file.uri);
  }
  async function pick() {
    // Several files may be picked in one go, so the result is handled as a list.
    const picked = await pickAnyFiles({ several: true });
    // Builds one line per file. A length that is missing or 0 is falsy and filtered out, so a file
    // 'notes.pdf' of 2048 bytes without a length gives 'notes.pdf, 2048 bytes', with no trailing
    // comma.
    const words = picked.files.map(({ name, size, length }) =>
      [name, `${size} bytes`, length && playingTime(length)].filter(Boolean).join(', '),
    );
    // Replaces the earlier lines instead of adding to them, so the text describes the latest pick
    // only.
    setFiles(words.join('\n'));
  }

  return (
    <Section title="Media">
      <SeekBar {...clip} onSeek={clip.seekTo} />
      <View style={CommonStyle.rowSpaceBtw}>
        <Text style={CommonStyle.fontRegular12}>{playingTime(clip.seconds)}</Text>
        <Text style={CommonStyle.fontRegular12}>{playingTime(clip.length)}</Text>
      </View>
      <View style={styles.buttons}>
        <ButtonComp
          title={clip.playing ? 'Pause' : 'Play'}
          onPress={clip.playOrPause}
          btnContainerStyle={styles.button}
        />
        <ButtonComp
          title={recorder.seconds === undefined ? 'Record' : `Stop at ${recorder.seconds}`}
          onPress={record}
          btnContainerStyle={styles.button}
        />
      </View>
      <ButtonComp title="Pick files" onPress={pick} />
      <Text style={CommonStyle.fontRegular12}>{files}</Text>
      <QrCode text="Ticket 12" label="QR code of ticket 12" size={120} />
      <ProgressRing part={3 / 4} size={72}>
        <Text style={CommonStyle.fontMedium16}>3/4</Text>
      </ProgressRing>
      <RichText html={STORY} />
    </Section>
  );
}

/**
 * Both buttons take an equal share of the row, so it does not shift when a title grows from
 * 'Record' to 'Stop at 12'.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
