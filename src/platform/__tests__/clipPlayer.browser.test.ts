import { createClip } from '../clipPlayer';

let mockIsOffline = true;
const mockPlay = jest.fn();
jest.mock('expo-audio', () => {
  if (mockIsOffline) throw new Error('Offline');
  return { createAudioPlayer: () => ({ addListener: () => undefined, play: mockPlay }) };
});

test('a sound starts as soon as the code of the player can be loaded', async () => {
  jest.useFakeTimers();
  createClip('https://vellora.test/voice.m4a').play();
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockPlay).not.toHaveBeenCalled();
  mockIsOffline = false;
  await jest.advanceTimersByTimeAsync(2000);
  expect(mockPlay).toHaveBeenCalledTimes(1);
});
