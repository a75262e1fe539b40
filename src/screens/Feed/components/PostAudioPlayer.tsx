/*
 * Lets a knob be dragged along a bar and translates its place into a time within a sample clip. An
 * effect creates the clip on mount, takes the length from its status and releases it on unmount.
 * The touch handlers change only the knob's place, and the slider values for screen readers are
 * calculated from place and length at each render.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { pictureAddress } from '@/components/Picture';
import { type Clip, createClip, playAtTheEar } from '@/platform/clipPlayer';

const SAMPLE = { title: 'First Light', path: 'media/audio/first-light.mp3' };

/** Shows how a sound can be scrubbed: a knob that is dragged along a bar names a time in a sample. */
export function PostAudioPlayer() {
  const clip = useRef<Clip>(null);
  const [length, setLength] = useState(0);
  const [place, setPlace] = useState(0);
  // The distance between finger and knob at the first touch, so that the knob doesn't jump under
  // the finger. With the knob at 50 and a touch at 130 it is 80; a move to 160 gives a place of
  // 80. On a bar of 200 and with a length of 60, that is 24. It is a ref because it needs no
  // render.
  const grip = useRef(0);

  useEffect(() => {
    void playAtTheEar();
    const loaded = createClip(pictureAddress(SAMPLE.path));
    loaded.onStatus((status) => setLength(status.length));
    clip.current = loaded;
    return () => loaded.release();
  }, []);

  return (
    <View style={styles.bar}>
      <View
        role="slider"
        aria-label={SAMPLE.title}
        aria-valuemin={0}
        aria-valuemax={Math.round(length)}
        aria-valuenow={Math.round((place / BAR) * length)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          grip.current = nativeEvent.pageX - place;
          clip.current?.pause();
        }}
        onResponderMove={({ nativeEvent }) =>
          setPlace(Math.min(Math.max(nativeEvent.pageX - grip.current, 0), BAR))
        }
        style={[styles.touch, { left: place - TOUCH / 2 }]}
      >
        <View style={styles.knob} />
      </View>
    </View>
  );
}

const BAR = 200;
/**
 * The touch area is far larger than the knob of 20. Half of it is subtracted from `left` and `top`
 * to centre it on the knob's place, and the bar's margin of the same half leaves room for it at
 * both ends.
 */
const TOUCH = 80;

const styles = StyleSheet.create({
  bar: {
    width: BAR,
    height: 4,
    margin: TOUCH / 2,
    backgroundColor: Colors.Common_BLACK,
  },
  touch: {
    position: 'absolute',
    top: 2 - TOUCH / 2,
    width: TOUCH,
    height: TOUCH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  knob: { width: 20, height: 20, borderRadius: 10, backgroundColor: Colors.Common_BLACK_50 },
});
