interface Sound {
  pause(): void;
  /** Sounds of the same group may play together. */
  group?: string;
}

const sounding = new Set<Sound>();

/**
 * Call this before a sound starts. It pauses those that are playing, except for those of the same group.
 * Without a sound, for example before a recording, it only pauses.
 */
export function soundAlone(next?: Sound) {
  for (const sound of sounding) {
    if (sound === next || (sound.group && sound.group === next?.group)) continue;
    sounding.delete(sound);
    sound.pause();
  }
  if (next) sounding.add(next);
}

/** Must be called when a sound is released, as it can't be paused any more. */
export const forgetSound = (sound: Sound) => void sounding.delete(sound);
