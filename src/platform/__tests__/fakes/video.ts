import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { phone } from './audioPlayer';

/** While the connection is slow, a new video loads until `load` is called. */
export const line = { isSlow: false };

/**
 * Takes the place of expo-video. Whenever a video starts, pauses or is muted, an iPhone sets a new mode for all
 * sounds of the app. If no video is heard then, other apps may play.
 */
class Player {
  playing = false;
  loop = false;
  currentTime = 0;
  duration = 10;
  status = line.isSlow ? 'loading' : 'readyToPlay';
  /** It starts as soon as it has loaded. */
  private isWanted = false;
  private isMuted = false;
  private listeners = new Map<string, (news: object) => void>();
  private holdsScreen = true;
  /** How often Android's player was told to keep the screen on and hasn't been told to stop. */
  private holds = 1;
  private isHeld = true;

  get muted() {
    return this.isMuted;
  }
  set muted(muted: boolean) {
    this.isMuted = muted;
    this.setMode();
  }
  play() {
    this.isWanted = true;
    if (this.status !== 'loading') this.change(true);
  }
  pause() {
    this.isWanted = false;
    this.change(false);
  }
  load() {
    this.status = 'readyToPlay';
    if (this.isWanted) this.change(true);
  }
  /** The file can't be played. */
  fail() {
    this.change(false);
    this.isHeld ||= this.holds > 0;
    this.listeners.get('statusChange')?.({ status: 'error' });
    this.status = 'error';
  }
  private change(playing: boolean) {
    if (playing === this.playing) return;
    if (this.holds > 0) this.isHeld = playing;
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

  get keepScreenOnWhilePlaying() {
    return this.holdsScreen;
  }
  set keepScreenOnWhilePlaying(on: boolean) {
    this.holdsScreen = on;
    this.holds = Math.max(0, this.holds + (on ? 1 : -1));
    this.isHeld = on;
  }
  /**
   * Android keeps the screen on from the moment when a player is made or told to do so, until it pauses. After an
   * error it does so again.
   */
  get keepsScreenOn() {
    return Platform.OS === 'ios' ? this.holdsScreen && this.playing : this.isHeld;
  }

  /** The first report comes at once. */
  set timeUpdateEventInterval(seconds: number) {
    if (seconds > 0) setTimeout(() => this.listeners.get('timeUpdate')?.({}));
  }
  addListener(event: string, listener: (news: object) => void) {
    this.listeners.set(event, listener);
    return { remove: () => this.listeners.delete(event) };
  }
}

/** The latest video on the screen. */
export let player: Player;

export function useVideoPlayer() {
  const [made] = useState(() => (player = new Player()));
  return made;
}

interface ViewProps {
  onFullscreenEnter: () => void;
}
/** The latest view of a video. */
export let view: ViewProps;
export function VideoView(properties: ViewProps) {
  useEffect(() => void (view = properties));
  return null;
}

/** The person presses the system's button for full screen. Android opens another activity, and may report that first. */
export function fillScreen({ isLeftFirst }: { isLeftFirst: boolean }) {
  const steps = [() => Platform.OS !== 'ios' && phone.leaveApp(), () => view.onFullscreenEnter()];
  for (const step of isLeftFirst ? steps : steps.reverse()) step();
}
