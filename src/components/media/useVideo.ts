import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { Playback } from '@/platform/clipPlayer';
import type { VideoSteering } from '@/platform/VideoPlayer';

import { NOT_LOADED } from './playback';

/** A video of which nothing has loaded after this time (in ms) has failed. Players don't report all errors. */
const PATIENCE = 8000;

/**
 * Controls a `VideoPlayer`: pass `player` as its properties and `round` as its key. The video starts at
 * once, and pauses while another screen is in front.
 */
export function useVideo() {
  const steering = useRef<VideoSteering>(null);
  const [playback, setPlayback] = useState(NOT_LOADED);
  const [isWanted, setWanted] = useState(true);
  const [isLate, setLate] = useState(false);
  /** Counts the tries. As the key of the player, it creates a new player for each try. */
  const [round, setRound] = useState(0);
  const isFocused = useIsFocused();
  const { seconds, length, playing, finished, loaded } = playback;
  // Some videos don't say how long they are.
  const hasBegun = loaded || length > 0 || seconds > 0;

  useEffect(() => {
    if (hasBegun || !isFocused) return undefined;
    const timer = setTimeout(setLate, PATIENCE, true);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [hasBegun, isFocused, round]);

  const hasEnded = finished && !playing;
  const isLoading = isWanted && !loaded && !hasEnded;
  const playOrPause = () => {
    const isOn = playing || isLoading;
    setWanted(!isOn);
    // Called directly too: after a phone call, `isWanted` may already have the new value.
    if (isOn) steering.current?.pause();
    else steering.current?.play();
  };
  const seekTo = (wanted: number) => {
    const next = Math.min(Math.max(wanted, 0), length || Infinity);
    steering.current?.seekTo(next);
    // Moves the seek bar at once, before the player reports the new position.
    setPlayback({ ...playback, seconds: next, finished: false });
  };
  const tryAgain = () => {
    setPlayback(NOT_LOADED);
    setWanted(true);
    setRound(round + 1);
  };

  return {
    seconds,
    length,
    playing,
    hasEnded,
    failed: playback.failed || isLate,
    isLoading,
    playOrPause,
    seekTo,
    tryAgain,
    round,
    player: {
      steering,
      playing: isWanted && isFocused,
      onStatus: (status: Playback) => {
        const isOver = status.finished || (finished && !status.playing);
        if (status.finished) setWanted(false);
        setPlayback({ ...status, finished: isOver });
      },
    },
  };
}
