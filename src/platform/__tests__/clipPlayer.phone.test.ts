/*
 * Runs clips against a fake of expo-audio that acts like an iPhone or an Android phone, depending
 * on Platform.OS. The tests steer a clip or the fake phone, let the timers run, and then read what
 * a person would hear, the audio mode or the state of the screen. The fakes keep their state from
 * test to test, so each test releases its clips.
 */
import { Platform } from 'react-native';

import { type Clip, createClip, type Playback } from '../media/clipPlayer';
import { soundAlone } from '../media/soleSound';
import { heard, kept, missing, phone, setAudioModeAsync, video } from './fakes/audioPlayer';
import { screen } from './fakes/keepAwake';

jest.mock('expo-audio', () => jest.requireActual('./fakes/audioPlayer'));
jest.mock('expo-keep-awake', () => jest.requireActual('./fakes/keepAwake'));

const VOICE = 'https://vellora.test/voice.m4a';

beforeEach(() => {
  jest.useFakeTimers();
  phone.isSilent = false;
  phone.returnToApp();
});
/**
 * Long enough for the fake's loading time and for its delay before a session closes, which are 100
 * milliseconds each.
 */
const settled = () => jest.advanceTimersByTimeAsync(500);

test('a sound ends when it is released, and its player isn’t used afterwards', async () => {
  const clip = createClip(VOICE);
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.play();
  // From here on, no call may reach the player. The fake throws for a released player and notes
  // the call in lateCalls, so an error that is caught on the way still shows up.
  clip.release();
  clip.pause();
  clip.seekTo(3);
  clip.setMuted(true);
  clip.stop();
  clip.play();
  soundAlone();
  await settled();
  expect([heard(), phone.lateCalls]).toEqual([[], []]);
});

test('a jump within a sound that hasn’t loaded yet does no harm', async () => {
  const clip = createClip(VOICE);
  // The fake needs 100 milliseconds to load, so after 10 a jump that went straight to the player
  // would throw on an iPhone.
  await jest.advanceTimersByTimeAsync(10);
  clip.seekTo(3);
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.release();
});

test('the first press on Play is heard, even if the phone is silent and something was recorded before', async () => {
  phone.isSilent = true;
  // Fields that are left out become false, so this also turns off playsInSilentMode. The clip has
  // to set the mode again before it can be heard.
  await setAudioModeAsync({ allowsRecording: false });
  const clip = createClip(VOICE);
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.release();
});

test.each<[string, (clip: Clip) => void]>([
  ['is paused', (clip) => clip.pause()],
  ['is left', () => phone.leaveApp()],
  ['breaks off', () => kept().forEach((player) => player.fail())],
  ['is released', (clip) => clip.release()],
])('the screen stays on while a sound is heard, until it %s', async (_name, end) => {
  const clip = createClip(VOICE);
  await settled();
  expect(screen.staysOn).toBe(false);
  clip.play();
  await settled();
  expect(screen.staysOn).toBe(true);
  end(clip);
  await settled();
  expect(screen.staysOn).toBe(false);
  // In the last case the clip has been released already, so a second release must do no harm.
  clip.release();
});

test.each([
  ['a while', () => phone.leaveApp()],
  ['pulling out the headphones', () => (phone.pullOutHeadphones(), phone.leaveApp())],
  ['a call', () => phone.takeCall()],
])('a sound stays paused when the member returns to the app after %s', async (_name, leave) => {
  const clip = createClip(VOICE, { atTheEar: true });
  clip.play();
  await settled();
  leave();
  await settled();
  // Otherwise the phone would also play other apps' sounds through the earpiece.
  expect([heard(), !!phone.mode.shouldRouteThroughEarpiece]).toEqual([[], false]);
  // The fake now resumes players that the system had paused. Silence afterwards shows that the
  // clip doesn't let this happen.
  phone.returnToApp();
  await settled();
  expect(heard()).toEqual([]);
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.release();
});

test('a sound doesn’t start after the member has left the app', async () => {
  phone.leaveApp();
  const clip = createClip(VOICE);
  clip.play();
  await settled();
  phone.returnToApp();
  await settled();
  expect(heard()).toEqual([]);
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.release();
});

test('other apps play on after a sound that breaks off', async () => {
  phone.closings = 0;
  const clip = createClip(VOICE);
  clip.play();
  await settled();
  kept().forEach((player) => player.fail());
  await jest.advanceTimersByTimeAsync(2000);
  // The fake counts a closed session only on an iPhone, and only if no player is playing or keeps
  // the session at that time. On Android the count stays 0.
  expect(phone.closings).toBe(Platform.OS === 'ios' ? 1 : 0);
  clip.release();
});

test('other apps stay silent while a sound plays for which a video has paused', async () => {
  // Makes the video the current sound, so that the clip pauses it. On an iPhone the fake video
  // then changes the mode to "mixWithOthers" 100 milliseconds later, and the clip's own mode must
  // still win.
  soundAlone(video);
  const clip = createClip(VOICE);
  clip.play();
  await jest.advanceTimersByTimeAsync(1000);
  expect(phone.mode.interruptionMode).toBe('doNotMix');
  clip.release();
});

test('one voice message after the other plays at the ear, but not a video after them', async () => {
  const isAtTheEar = () => !!phone.mode.shouldRouteThroughEarpiece;
  const voices = [VOICE, VOICE].map((url) => createClip(url, { atTheEar: true }));
  for (const voice of voices) {
    voice.play();
    await settled();
    expect(isAtTheEar()).toBe(Platform.OS === 'android');
  }
  // Anything with a pause method can take over the sound. This one stands for a video and must end
  // the use of the earpiece.
  soundAlone({ pause: () => undefined });
  await settled();
  expect(isAtTheEar()).toBe(false);
  voices.forEach((voice) => voice.release());
});

test('a sound that can’t be loaded fails once for each press, and is loaded again by the next one', async () => {
  missing.add(VOICE);
  const clip = createClip(VOICE);
  const reports: Playback[] = [];
  clip.onStatus((status) => reports.push(status));
  clip.play();
  await settled();
  // On Android the fake reports a failure twice, first with an error and then as idle. Only one
  // status may come out of it.
  expect(reports.map(({ failed }) => failed)).toEqual([true]);
  missing.clear();
  clip.play();
  await settled();
  expect(heard()).toEqual([VOICE]);
  clip.release();
});
