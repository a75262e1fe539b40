import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { Playback } from '@/platform/clipPlayer';
import type { VideoSteering } from '@/platform/VideoPlayer';

import { NOT_LOADED } from './playback';

/** A video whose length isn't known after this time (in ms) has failed. Players don't report all errors. */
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
  const hasLength = length > 0;

  useEffect(() => {
    if (hasLength || !isFocused) return undefined;
    const timer = setTimeout(setLate, PATIENCE, true);
    return () => clearTimeout(timer);
  }, [hasLength, isFocused, round]);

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
    const next = Math.min(Math.max(wanted, 0), length);
    steering.current?.seekTo(next);
    // Moves the seek bar at once, before the player reports the new position.
    setPlayback({ ...playback, seconds: next, finished: false });
  };
  const tryAgain = () => {
    setPlayback(NOT_LOADED);
    setLate(false);
    setWanted(true);
    setRound(round + 1);
  };

  return {
    seconds,
    length,
    playing,
    hasEnded,
    failed: playback.failed || (isLate && !hasLength),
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
