/*
 * Renders the player on the fake video module and takes the place of the page's sight detection,
 * so that a test can say when the video is in view. `mockTell` is shared by the tests and holds
 * the callback of the player that subscribed last, so a player has to be rendered before it is
 * used.
 */
import { act, render } from '@testing-library/react-native';

import { player, view } from '@/platform/__tests__/fakes/video';

import { VideoPlayer } from '../media/VideoPlayer';

jest.mock('expo-audio', () => jest.requireActual('@/platform/__tests__/fakes/audioPlayer'));
jest.mock('expo-video', () => jest.requireActual('@/platform/__tests__/fakes/video'));
/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables named this way.
 */
let mockTell: (isSeen: boolean) => void;
jest.mock('@/platform/screen/sight', () => ({
  onSight: (_view: unknown, tell: typeof mockTell) => {
    mockTell = tell;
    return () => void (mockTell = () => undefined);
  },
}));

/** Whether the video plays in sight, after it was scrolled away, and after it has come back. */
async function watch(properties: object) {
  await render(<VideoPlayer uri="https://vellora.test/1.mp4" {...properties} />);
  // This empty step lets pending promises and effects finish before the first look at `playing`.
  await act(async () => undefined);
  const isPlaying = [player.playing];
  player.currentTime = 3;
  for (const isSeen of [false, true]) {
    await act(async () => mockTell(isSeen));
    isPlaying.push(player.playing);
  }
  return isPlaying;
}

test('a video plays only while it can be seen', async () => {
  expect(await watch({ playing: true })).toEqual([true, false, true]);
  expect(await watch({ playing: false })).toEqual([false, false, false]);
});

test('a video with controls stays paused when it can be seen again', async () => {
  expect(await watch({ playing: true, controls: true })).toEqual([true, false, false]);
});

test('a video in full screen plays on, wherever its place on the page is', async () => {
  await render(<VideoPlayer uri="https://vellora.test/1.mp4" playing controls />);
  // Full screen has to come first, as otherwise losing sight of the page would already pause the
  // video.
  await act(async () => view.onFullscreenEnter());
  await act(async () => mockTell(false));
  expect(player.playing).toBe(true);
});
