interface Sound {
  pause(): void;
}

let sounding: Sound | undefined;

/**
 * Pauses whatever plays, and remembers the next sound, so that only one plays at a time. Called without a
 * sound it makes the app silent, as a recording needs it.
 */
export function soundAlone(next?: Sound) {
  if (next !== sounding) sounding?.pause();
  sounding = next;
}

/** For a sound that has ended for good, and can't be paused any more. */
export function forgetSound(sound: Sound) {
  if (sound === sounding) sounding = undefined;
}
