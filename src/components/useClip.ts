import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type Clip, createClip, type Playback } from '@/platform/clipPlayer';

const SILENT: Playback = { seconds: 0, length: 0, playing: false, finished: false, loaded: false };

/** A sound that is loaded while its screen is in front, and played from there. */
export function useClip(address: string | undefined) {
  const [clip, setClip] = useState<Clip>();
  const [playback, setPlayback] = useState(SILENT);
  const [muted, setMuted] = useState(false);

  useFocusEffect(
    useCallback(() => {
      if (address === undefined) return undefined;
      const loaded = createClip(address);
      loaded.onStatus((status) => {
        setPlayback(status);
        if (status.finished) loaded.stop();
      });
      setClip(loaded);
      return () => {
        loaded.release();
        setClip(undefined);
        setPlayback(SILENT);
        setMuted(false);
      };
    }, [address]),
  );

  const playOrPause = () => {
    if (!playback.loaded) return;
    if (playback.playing) clip?.pause();
    else clip?.play();
  };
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

  return { ...playback, muted, playOrPause, turnMuted, seekTo };
}
