interface Sound {
  pause(): void;
}

let sounding: Sound | undefined;

/**
 * Makes a sound the only one of the app: the music, the clip or the recording before it pauses. Without
 * one there is silence, as a recording wants it.
 */
export function soundAlone(next?: Sound) {
  if (next !== sounding) sounding?.pause();
  sounding = next;
}

/** For a sound that is gone and can't be paused any more. */
export function forgetSound(sound: Sound) {
  if (sound === sounding) sounding = undefined;
}
