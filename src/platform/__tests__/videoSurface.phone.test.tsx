/*
 * Tests how videos share the phone's sound with music and clips, and when they play or keep the
 * screen on. `player`, `line` and `phone` are the replaced video player, its connection and the
 * audio system. Tests move them by hand and then let the clock run, because several effects come
 * only after a delay. `phone.closings` counts how often the sound was given back to other apps,
 * which is expected only on iOS.
 */
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { createClip } from '../media/clipPlayer';
import { pause, playSongs } from '../media/musicPlayer';
import { soundAlone } from '../media/soleSound';
import VideoSurface from '../media/VideoSurface';
import { phone } from './fakes/audioPlayer';
import { connection } from './fakes/audioPlaylist';
import { fillScreen, line, player } from './fakes/video';

jest.mock('expo-video', () => jest.requireActual('./fakes/video'));
jest.mock('expo-audio', () => ({
  ...jest.requireActual<object>('./fakes/audioPlaylist'),
  ...jest.requireActual<object>('./fakes/audioPlayer'),
}));

beforeEach(() => {
  // The counters and switches belong to the shared replacements, so they would carry over from the
  // test before.
  phone.closings = 0;
  line.isSlow = false;
});

const song = { url: 'https://vellora.test/song.mp3', title: 'First light', artist: 'Ada' };

const show = () => render(<VideoSurface uri="https://vellora.test/1.mp4" playing controls />);

/** Whether the music is on the lock screen. It isn't if other apps may play meanwhile. */
async function isOnLockScreen() {
  // Waits first, so that a delayed change of the mode has taken effect before it is read.
  await jest.advanceTimersByTimeAsync(1000);
  return phone.mode.interruptionMode === 'doNotMix';
}

test('music stays on the lock screen while silent videos appear, start and pause', async () => {
  jest.useFakeTimers();
  await playSongs([song], 0);
  const video = await render(<VideoSurface uri="https://vellora.test/1.mp4" muted playing />);
  expect(await isOnLockScreen()).toBe(true);
  await video.rerender(<VideoSurface uri="https://vellora.test/1.mp4" muted playing={false} />);
  // Checks the player as well, so that the mode is known to be read after the video has really
  // paused.
  expect([player.playing, await isOnLockScreen()]).toEqual([false, true]);
  // Without music, other apps can play during a silent video.
  pause();
  player.play();
  expect(await isOnLockScreen()).toBe(Platform.OS !== 'ios');
});

// The sound has ended long before the video is paused, so a pending release of the audio must be
// put off while the video plays.
test('other apps play on after a sound, but not before a video that has followed it has ended', async () => {
  jest.useFakeTimers();
  const pass = () => jest.advanceTimersByTimeAsync(3000);
  const clip = createClip('https://vellora.test/voice.m4a');
  await render(<VideoSurface uri="https://vellora.test/1.mp4" />);
  clip.play();
  await pass();
  player.play();
  await pass();
  // An iPhone would stop the video too.
  expect(phone.closings).toBe(0);
  player.pause();
  await pass();
  expect(phone.closings).toBe(Platform.OS === 'ios' ? 1 : 0);
  clip.release();
});

test('other apps play on after a video, but not while it or the next song waits for its file', async () => {
  jest.useFakeTimers();
  const pass = () => jest.advanceTimersByTimeAsync(3000);
  await render(<VideoSurface uri="https://vellora.test/1.mp4" />);
  player.play();
  await pass();
  // A video that waits for data isn't playing, but it will go on by itself. The status must keep
  // the audio from being released, and so must the slow song that follows.
  player.status = 'loading';
  player.pause();
  await pass();
  connection.isSlow = true;
  await playSongs([song], 0);
  await pass();
  expect(phone.closings).toBe(0);
  pause();
  await pass();
  expect(phone.closings).toBe(Platform.OS === 'ios' ? 1 : 0);
});

// While `playing` is false, a late report of a start must not make the video count as silenced.
// Once it should play again, the next `soundAlone` pauses it and is reported once.
test('only the video that should play tells that another sound has paused it', async () => {
  line.isSlow = true;
  const onSilenced = jest.fn();
  const film = (playing: boolean) => (
    <VideoSurface uri="https://vellora.test/1.mp4" playing={playing} onSilenced={onSilenced} />
  );
  const video = await render(film(true));
  player.load();
  await video.rerender(film(false));
  // The phone reports late that the video had begun.
  player.play();
  player.pause();
  soundAlone();
  expect(onSilenced).not.toHaveBeenCalled();
  await video.rerender(film(true));
  soundAlone();
  expect([player.playing, onSilenced.mock.calls.length]).toEqual([false, 1]);
});

// Playing alone isn't enough: a decorative video lets the screen go dark, and so does one that
// only offers its controls.
test.each([
  ['a film', { playing: true }, true],
  ['a film that is paused', { playing: false }, false],
  ['a video that nobody has started yet', { controls: true }, false],
  ['a video that only decorates a page', { playing: true, decorative: true }, false],
])('whether the screen stays on for %s', async (_video, properties, staysOn) => {
  jest.useFakeTimers();
  await render(<VideoSurface uri="https://vellora.test/1.mp4" {...properties} />);
  await jest.advanceTimersByTimeAsync(1000);
  expect(player.keepsScreenOn).toBe(staysOn);
  // Starts the player first, so that each case shows that a failure lets the screen go dark again.
  player.play();
  player.fail();
  expect(player.keepsScreenOn).toBe(false);
});

const load = () => player.load();
/**
 * Filling the screen can look like leaving the app. The two reports come in either order, and the
 * video has to play on in both.
 */
const fillAfterLeaving = () => fillScreen({ isLeftFirst: true });
const fillBeforeLeaving = () => fillScreen({ isLeftFirst: false });
// The steps run in the given order, and the file arrives after them. A video must not start once
// the person has left, whether it was shown before or after that, but one that fills the screen
// must.
test.each([
  ['it still loads when the person leaves the app', [show, phone.leaveApp], false],
  ['its page still loads when the person leaves the app', [phone.leaveApp, show], false],
  ['it still loads when it fills the screen', [show, fillAfterLeaving], true],
  ['Android reports the full screen before the other activity', [show, fillBeforeLeaving], true],
  ['it has loaded when it fills the screen', [show, load, fillAfterLeaving], true],
])('whether a video plays if %s', async (_case, steps, plays) => {
  line.isSlow = true;
  // Undoes the `leaveApp` of an earlier case, since the state of the app is shared.
  phone.returnToApp();
  for (const step of steps) await step();
  load();
  expect(player.playing).toBe(plays);
});
