/*
 * Shows a sound as a picture with a play button and drives the clip behind it. `useTilePlay` turns
 * presses and `mayPlay` into `wanted`, and `usePlayback` makes the clip follow that. When the clip
 * ends or fails, it reports back through `pause`, so that the button and the sound stay in step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MuteButton } from '@/components/media/MuteButton';
import { UNPLAYABLE } from '@/components/media/useClip';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture, pictureAddress } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { type Clip, createClip } from '@/platform/media/clipPlayer';

import { artworkOf } from '../media';
import { useTilePlay } from '../useTilePlay';

interface PostItemAudioProps {
  path: string;
  /** False as soon as another post plays. Then the sound pauses. */
  mayPlay?: boolean;
  onPlay?: () => void;
  onDoubleTap?: () => void;
}

/** The sound of a post, with a picture. The file is loaded when it is first played. */
export function PostItemAudio({ path, mayPlay = true, onPlay, onDoubleTap }: PostItemAudioProps) {
  const { wanted, pause, press } = useTilePlay({ mayPlay, onPlay, onDoubleTap });
  const [muted, setMuted] = useState(false);
  usePlayback(path, { wanted, muted, onEnd: pause });

  return (
    <View style={styles.tile}>
      <Picture source={artworkOf(path)} style={StyleSheet.absoluteFill} />
      <PressArea
        quiet
        label={wanted ? 'Pause audio' : 'Play audio'}
        onPress={press}
        style={styles.cover}
      >
        <Picture
          source={wanted ? Pictures.pause : Pictures.play}
          fit="contain"
          style={styles.icon}
        />
      </PressArea>
      {wanted && <MuteButton muted={muted} onPress={() => setMuted(!muted)} style={styles.mute} />}
    </View>
  );
}

/** Plays a file while it is `wanted`, and rewinds it at the end. */
function usePlayback(path: string, state: { wanted: boolean; muted: boolean; onEnd: () => void }) {
  const { wanted, muted, onEnd } = state;
  const [clip, setClip] = useState<Clip | null>(null);
  // Lets the effects call the latest `onEnd` without depending on it. Otherwise a new function on
  // each render would run them again.
  const end = useEffectEvent(onEnd);

  // The first play takes two passes. With `wanted` true and no clip, the first pass only creates
  // one. Storing it changes `clip`, so the effect runs again and starts it. Later presses reuse
  // that clip, and a post that is never played creates none.
  useEffect(() => {
    if (wanted && !clip) setClip(createClip(pictureAddress(path)));
    else if (wanted) clip?.play(end);
    else clip?.pause();
  }, [clip, path, wanted]);
  // Depends on the clip as well, so a newly created one gets the current setting.
  useEffect(() => clip?.setMuted(muted), [clip, muted]);
  // Both an end and a failure call `end`, but only an end stops the clip, and only a failure shows
  // the message. The clip is released when the component goes away, and must not be used after
  // that.
  useEffect(() => {
    clip?.onStatus(({ finished, failed }) => {
      if (failed) showToast(UNPLAYABLE);
      if (finished) clip.stop();
      if (finished || failed) end();
    });
    return () => clip?.release();
  }, [clip]);
}

const styles = StyleSheet.create({
  tile: { height: moderateScale(300), borderRadius: moderateScale(10), overflow: 'hidden' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: moderateScale(15),
    backgroundColor: Colors.Common_BLACK_15,
  },
  icon: { width: moderateScale(32), height: moderateScale(32) },
  mute: { position: 'absolute', top: moderateScale(12), right: moderateScale(12) },
});
