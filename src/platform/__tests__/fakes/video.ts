import { Platform } from 'react-native';

import { phone } from './audioPlayer';

/**
 * Takes the place of expo-video. Whenever a video starts, pauses or is muted, an iPhone sets a new mode for all
 * sounds of the app. If no video is heard then, other apps may play.
 */
class Player {
  playing = false;
  loop = false;
  currentTime = 0;
  duration = 10;
  status = 'readyToPlay';
  private isMuted = false;
  private listeners = new Map<string, (news: object) => void>();

  get muted() {
    return this.isMuted;
  }
  set muted(muted: boolean) {
    this.isMuted = muted;
    this.setMode();
  }
  play() {
    this.change(true);
  }
  pause() {
    this.change(false);
  }
  private change(playing: boolean) {
    if (playing === this.playing) return;
    this.listeners.get('playingChange')?.({ isPlaying: playing });
    this.playing = playing;
    this.setMode();
  }
  private setMode() {
    if (Platform.OS !== 'ios') return;
    setTimeout(() => {
      const isHeard = this.playing && !this.muted;
      phone.mode = { ...phone.mode, interruptionMode: isHeard ? 'doNotMix' : 'mixWithOthers' };
    }, 70);
  }
  addListener(event: string, listener: (news: object) => void) {
    this.listeners.set(event, listener);
    return { remove: () => this.listeners.delete(event) };
  }
}

/** The video on the screen. */
export const player = new Player();

export const useVideoPlayer = () => player;
export const VideoView = () => null;
