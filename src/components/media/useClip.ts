import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';
import { useLatest } from '@/core/hooks/useLatest';
import { type Clip, type ClipOptions, createClip } from '@/platform/media/clipPlayer';

import { NOT_LOADED } from './playback';

/** The toast if a sound can't be played after the person has pressed Play. */
export const UNPLAYABLE = 'This sound could not be played.';

interface Options extends ClipOptions {
  /** Plays the sound as soon as it has loaded. */
  atOnce?: boolean;
}

/** Loads a sound and plays it. The sound stops when its screen is closed or covered by another one. */
export function useClip(
  address: string | undefined,
  { atOnce = false, atTheEar = false }: Options = {},
) {
  const [clip, setClip] = useState<Clip>();
  const [playback, setPlayback] = useState(NOT_LOADED);
  const [muted, setMuted] = useState(false);
  /** True if the person has started the sound. Only then a toast tells that it can't be played. */
  const awaited = useRef(false);
  const startsAtOnce = useLatest(atOnce);

  useFocusEffect(
    useCallback(() => {
      if (address === undefined) return undefined;
      const loaded = createClip(address, { atTheEar });
      loaded.onStatus((status) => {
        setPlayback(status);
        if (status.finished) loaded.stop();
        if (!status.failed) return;
        if (awaited.current) showToast(UNPLAYABLE);
        awaited.current = false;
      });
      setClip(loaded);
      awaited.current = startsAtOnce.current;
      if (startsAtOnce.current) loaded.play();
      return () => {
        loaded.release();
        setClip(undefined);
        setPlayback(NOT_LOADED);
        setMuted(false);
        awaited.current = false;
      };
    }, [address, atTheEar, startsAtOnce]),
  );

  const turn = (on: boolean) => {
    if (!on) return clip?.pause();
    awaited.current = true;
    clip?.play();
  };
  const playOrPause = () => turn(!playback.playing);
  const turnMuted = () => {
    if (!playback.loaded) return;
    clip?.setMuted(!muted);
    setMuted(!muted);
  };
  const seekTo = (seconds: number) => {
    clip?.seekTo(seconds);
    // Moves the seek bar at once, before the player reports the new position.
    setPlayback({ ...playback, seconds });
  };

  return { ...playback, muted, turn, playOrPause, turnMuted, seekTo };
}
