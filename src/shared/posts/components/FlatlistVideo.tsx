/*
 * Covers a looping video with a play button until the first press, then leaves it to the player's
 * controls.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { VideoPlayer } from '@/components/media/VideoPlayer';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';

/** A video that starts when it is pressed. After that, it has its own controls. */
export function FlatlistVideo({ videourl }: { videourl: string }) {
  // Never goes back to false while mounted, so the cover doesn't return after a pause. Before the
  // first press, `playing` is undefined and not false, and the cover lies over the whole player
  // and takes the presses.
  const [started, setStarted] = useState(false);
  return (
    <View>
      <VideoPlayer
        controls
        loop
        uri={videourl}
        fit="cover"
        playing={started || undefined}
        style={styles.video}
      />
      {!started && (
        <PressArea label="Play video" onPress={() => setStarted(true)} style={styles.cover}>
          <Picture source={Pictures.video_play} fit="contain" style={styles.play} />
        </PressArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: 400 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: 60, height: 60 },
});
