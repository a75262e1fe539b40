import type { Playback } from '@/platform/clipPlayer';

/** Of a sound or a video that hasn't loaded yet. */
export const NOT_LOADED: Playback = {
  seconds: 0,
  length: 0,
  playing: false,
  finished: false,
  loaded: false,
  failed: false,
};
