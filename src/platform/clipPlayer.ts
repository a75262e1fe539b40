/** Where a sound or a video stands. */
export interface Playback {
  seconds: number;
  length: number;
  playing: boolean;
  /** True in the report in which the end was reached. */
  finished: boolean;
  loaded: boolean;
}

export interface Clip {
  play(): void;
  pause(): void;
  /** Pauses and returns to the start. */
  stop(): void;
  setMuted(muted: boolean): void;
  /** Ends the clip for good; it must be called, or the sound stays in memory. */
  release(): void;
  onStatus(listener: (status: Playback) => void): () => void;
}

/** Lets sounds play at the ear, on a silent phone and behind other apps, whose own sounds get quieter. */
export async function playAtTheEar() {
  const { setAudioModeAsync } = await import('expo-audio');
  await setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'duckOthers',
    shouldRouteThroughEarpiece: true,
    shouldPlayInBackground: true,
  });
}

/** Loads a sound from its address, streaming, without starting it. */
export function createClip(url: string): Clip {
  const listeners = new Set<(status: Playback) => void>();
  const loading = import('expo-audio').then(({ createAudioPlayer }) => {
    const player = createAudioPlayer(url, { updateInterval: 250 });
    player.addListener('playbackStatusUpdate', (status) => {
      const { currentTime, duration, playing, didJustFinish, isLoaded } = status;
      listeners.forEach((listener) =>
        listener({
          seconds: currentTime,
          length: duration,
          playing,
          finished: didJustFinish,
          loaded: isLoaded,
        }),
      );
    });
    return player;
  });

  return {
    play: () => void loading.then((player) => player.play()),
    pause: () => void loading.then((player) => player.pause()),
    stop: () =>
      void loading.then((player) => {
        player.pause();
        return player.seekTo(0);
      }),
    setMuted: (muted) =>
      void loading.then((player) => {
        player.muted = muted;
      }),
    release: () => {
      listeners.clear();
      void loading.then((player) => player.remove());
    },
    onStatus: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
