import type { AudioMode, AudioStatus } from 'expo-audio';
import { AppState, type AppStateStatus, Platform } from 'react-native';

/** Plays the part of expo-audio's player as it is on phones, where it does less than in a browser. */

const isIphone = Platform.OS === 'ios';

/** The state of the phone. */
export const phone = {
  /** The silent switch of an iPhone, or an Android phone that only vibrates. */
  isSilent: false,
  mode: { playsInSilentMode: !isIphone } as Partial<AudioMode>,
  /** How often an iPhone's audio session was closed, which stops all videos. */
  closings: 0,
  /** What was asked of players that were released already. Each of them has thrown an error. */
  lateCalls: [] as string[],
  /** Sounds pause while the app is in the background, unless the mode lets them play there. */
  leaveApp() {
    if (!phone.mode.shouldPlayInBackground) pauseAll();
    changeState('background');
  },
  returnToApp() {
    if (isInCall || !phone.mode.shouldPlayInBackground) {
      made.forEach((player) => player.resumeAfterSystemPause());
    }
    isInCall = false;
    changeState('active');
  },
  /** Only an iPhone tells the app about it. */
  pullDownNotifications: () => isIphone && changeState('inactive'),
  /** A call pauses sounds in any mode. When the person returns to the app, the call is over. */
  takeCall() {
    isInCall = true;
    pauseAll();
    phone.leaveApp();
  },
  /** An iPhone pauses sounds as if the person had left the app. */
  pullOutHeadphones: () => (isIphone ? pauseAll() : made.forEach((player) => player.pause())),
};

let isInCall = false;
const pauseAll = () =>
  made.filter(({ playing }) => playing).forEach((player) => player.pauseForSystem());

const listen = jest.spyOn(AppState, 'addEventListener');
function changeState(state: AppStateStatus) {
  AppState.currentState = state;
  listen.mock.calls.forEach(([, listener]) => (listener as (state: string) => void)(state));
}

/** The addresses of files that can't be loaded. */
export const missing = new Set<string>();

/** The mode holds for the whole app, and fields that are left out become false. */
export const setAudioModeAsync = jest.fn(async (mode: Partial<AudioMode>) => {
  await Promise.resolve();
  phone.mode = { playsInSilentMode: false, ...mode };
});

/** A video that plays. When it pauses, an iPhone soon lets other apps play again. */
export const video = {
  pause() {
    if (!isIphone) return;
    const change = () => (phone.mode = { ...phone.mode, interruptionMode: 'mixWithOthers' });
    setTimeout(change, 100);
  },
};

/** In milliseconds. */
const LOADING = 100;

interface Options {
  keepAudioSessionActive?: boolean;
}

class Player {
  playing = false;
  muted = false;
  currentTime = 0;
  isReleased = false;
  private loadsUntil = Date.now() + LOADING;
  private keepsSession = false;
  private isPausedBySystem = false;
  private listeners = new Set<(status: Partial<AudioStatus>) => void>();

  constructor(
    public url: string | null,
    private options: Options = {},
  ) {}

  addListener(_event: string, listener: (status: Partial<AudioStatus>) => void) {
    this.listeners.add(listener);
  }
  private report(news: Partial<AudioStatus>) {
    const { playing, currentTime } = this;
    const status = { playing, currentTime, duration: 30, didJustFinish: false, error: null };
    this.listeners.forEach((listener) => listener({ ...status, isLoaded: true, ...news }));
  }
  play() {
    if (!isIphone && phone.isSilent && !phone.mode.playsInSilentMode) return;
    if (this.options.keepAudioSessionActive) this.keepsSession = true;
    if (this.url === null) return;
    if (missing.has(this.url)) return this.fail();
    this.playing = true;
    this.report({});
  }
  fail() {
    this.playing = false;
    this.report({ isLoaded: false, error: 'Not found' } as object);
    // After a failure, Android reports that the player is idle.
    if (!isIphone) this.report({ isLoaded: false });
  }
  pauseForSystem() {
    this.isPausedBySystem = true;
    this.playing = false;
    this.report({});
  }
  resumeAfterSystemPause() {
    if (this.isPausedBySystem) this.play();
    this.isPausedBySystem = false;
  }
  pause() {
    if (!isIphone) this.isPausedBySystem = false;
    this.playing = false;
    this.report({});
    if (!this.options.keepAudioSessionActive) closeSession();
  }
  /** Goes on only if it was playing. */
  replace(url: string | null) {
    this.url = url;
    this.loadsUntil = Date.now() + LOADING;
  }
  get isLoaded() {
    return Date.now() >= this.loadsUntil && !missing.has(this.url ?? '');
  }
  seekTo(seconds: number) {
    if (isIphone && !this.isLoaded) throw new Error('An iPhone would end the app here');
    this.currentTime = seconds;
    return Promise.resolve();
  }
  /** Takes the player off a list. It can be heard as before. */
  remove() {
    if (this.keepsSession) closeSession();
    this.keepsSession = false;
  }
  release() {
    this.remove();
    this.playing = false;
    this.isPausedBySystem = false;
    this.isReleased = true;
  }
  static isSessionKept = () => made.some(({ playing, keepsSession }) => playing || keepsSession);
}

const made: Player[] = [];

function closeSession() {
  if (!isIphone) return;
  setTimeout(() => (phone.closings += Player.isSessionKept() ? 0 : 1), 100);
}

/** The addresses of the files that a person near the phone hears now. */
export const heard = () =>
  made
    .filter(({ playing, muted }) => playing && !muted)
    .filter(() => !phone.isSilent || phone.mode.playsInSilentMode)
    .map(({ url }) => url);

/** The players that take up memory. */
export const kept = () => made.filter(({ isReleased }) => !isReleased);

export function createAudioPlayer(url: string | null, options?: Options) {
  const player = new Player(url, options);
  made.push(player);
  const check = (name: string | symbol) => {
    if (!player.isReleased || name === 'release') return;
    phone.lateCalls.push(String(name));
    throw new Error('Cannot use shared object that was already released');
  };
  return new Proxy(player, {
    get: (target, name) => (check(name), Reflect.get(target, name, target)),
    set: (target, name, value) => (check(name), Reflect.set(target, name, value, target)),
  });
}
