interface Sound {
  pause(): void;
}

let sounding: Sound | undefined;

/**
 * Call this before a sound starts. It pauses the one that is playing, so that only one plays at a time.
 * Without a sound, for example before a recording, it only pauses.
 */
export function soundAlone(next?: Sound) {
  if (next !== sounding) sounding?.pause();
  sounding = next;
}

/** Must be called when a sound is released, as it can't be paused any more. */
export function forgetSound(sound: Sound) {
  if (sound === sounding) sounding = undefined;
}
