import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';
import { useLatest } from '@/core/hooks/useLatest';
import { type Clip, createClip } from '@/platform/clipPlayer';

import { NOT_LOADED } from './playback';

/** Said to whoever has pressed Play. */
export const UNPLAYABLE = 'This sound could not be played.';

interface ClipOptions {
  /** Plays a sound as soon as it is there. */
  atOnce?: boolean;
}

/** A sound that is loaded while its screen is in front, and played from there. */
export function useClip(address: string | undefined, { atOnce = false }: ClipOptions = {}) {
  const [clip, setClip] = useState<Clip>();
  const [playback, setPlayback] = useState(NOT_LOADED);
  const [muted, setMuted] = useState(false);
  /** Somebody waits for it to play, and is told if it can't. */
  const awaited = useRef(false);
  const startsAtOnce = useLatest(atOnce);

  useFocusEffect(
    useCallback(() => {
      if (address === undefined) return undefined;
      const loaded = createClip(address);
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
    }, [address, startsAtOnce]),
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
    // A bar follows the finger, and doesn't wait for the player's next report.
    setPlayback({ ...playback, seconds });
  };

  return { ...playback, muted, turn, playOrPause, turnMuted, seekTo };
}
