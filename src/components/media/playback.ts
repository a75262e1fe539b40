import type { Playback } from '@/platform/media/clipPlayer';

/** The state of a sound or a video before it has loaded. */
export const NOT_LOADED: Playback = {
  seconds: 0,
  length: 0,
  playing: false,
  finished: false,
  loaded: false,
  failed: false,
};
