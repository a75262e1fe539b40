import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { canLoad } from '@/platform/media/canLoad';
import type { Playback } from '@/platform/media/clipPlayer';
import type { VideoSteering } from '@/platform/media/VideoSurface';
import { onAppLeft } from '@/platform/system/foreground';

import { NOT_LOADED } from './playback';

/**
 * Controls a `VideoPlayer`: pass `player` as its properties and `round` as its key. The video starts at once.
 */
export function useVideo(uri: string) {
  const steering = useRef<VideoSteering>(null);
  const [playback, setPlayback] = useState(NOT_LOADED);
  const [isWanted, setWanted] = useState(true);
  /** Counts the tries. As the key of the player, it creates a new player for each try. */
  const [round, setRound] = useState(0);
  /** The second up to which the video was watched. A failed player may report another one. */
  const place = useRef(0);
  const isFocused = useIsFocused();
  const { seconds, length, playing, finished, loaded } = playback;
  // The video itself only pauses. It would start again after another screen has covered it for a moment.
  useEffect(() => onAppLeft(() => setWanted(false)), []);

  const hasEnded = finished && !playing;
  const isLoading = isWanted && !loaded && !hasEnded;
  const isMissing = useMissing(uri, isLoading && isFocused, round);
  const playOrPause = () => {
    const isOn = playing || isLoading;
    setWanted(!isOn);
    if (hasEnded) seekTo(0);
    // Called directly too: after a phone call, `isWanted` may already have the new value.
    if (isOn) steering.current?.pause();
    else steering.current?.play();
  };
  const seekTo = (wanted: number) => {
    const next = Math.min(Math.max(wanted, 0), length || Infinity);
    steering.current?.seekTo(next);
    place.current = next;
    // Moves the seek bar at once, before the player reports the new position.
    setPlayback({ ...playback, seconds: next, finished: false });
  };
  const tryAgain = () => {
    setPlayback({ ...NOT_LOADED, seconds: place.current });
    setWanted(true);
    setRound(round + 1);
  };

  return {
    seconds,
    length,
    playing,
    hasEnded,
    failed: playback.failed || isMissing,
    isLoading,
    playOrPause,
    seekTo,
    tryAgain,
    round,
    player: {
      steering,
      playing: isWanted,
      start: place.current,
      // Otherwise the video would silence that sound as soon as its own screen is shown again.
      onSilenced: () => setWanted(false),
      onStatus: (status: Playback) => {
        if (status.finished) setWanted(false);
        if (status.playing) place.current = status.seconds;
        // At the end, a phone sends several reports in a row. In some of them, the video may still be playing.
        const hasBegun = status.playing && status.loaded;
        setPlayback((last) => ({
          ...status,
          finished: status.finished || (last.finished && !hasBegun),
        }));
      },
    },
  };
}

/** After this time (in ms), the app looks why a video is still loading. */
const PATIENCE = 8000;

/**
 * Whether a video that is loading can't be loaded at all. Players don't report this everywhere. Over a slow
 * connection, loading can take long.
 */
function useMissing(uri: string, isLoading: boolean, round: number): boolean {
  const [isMissing, setMissing] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    let isOver = false;
    const look = async () => {
      const isLost = (await canLoad(uri)) === false;
      if (isOver) return;
      if (isLost) setMissing(true);
      else timer = setTimeout(look, PATIENCE);
    };
    let timer = setTimeout(look, PATIENCE);
    return () => {
      isOver = true;
      clearTimeout(timer);
      setMissing(false);
    };
  }, [uri, isLoading, round]);
  return isMissing;
}
