/*
 * Plays the card's video on fake players and a fake clock, then reads the state of the shared fake
 * `player`.
 */
import { act, render } from '@testing-library/react-native';

import { player } from '@/platform/__tests__/fakes/video';

import SilentVideo from '../components/SilentVideo';

jest.mock('expo-audio', () => jest.requireActual('@/platform/__tests__/fakes/audioPlayer'));
jest.mock('expo-video', () => jest.requireActual('@/platform/__tests__/fakes/video'));

test('the screen may go dark while the video on the card for the member’s story plays', async () => {
  // Comes before the render, so that timers set while mounting also follow the second advanced
  // below.
  jest.useFakeTimers();
  await render(<SilentVideo uri="https://vellora.test/1.mp4" covered={false} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([player.playing, player.keepsScreenOn]).toEqual([true, false]);
});
