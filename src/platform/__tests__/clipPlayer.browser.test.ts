/*
 * Checks that a press on Play isn't lost when loading expo-audio fails at first.
 */
import { createClip } from '../media/clipPlayer';
import { heard } from './fakes/audioPlayer';

/**
 * Jest moves jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockIsOffline = true;
jest.mock('expo-audio', () => {
  if (mockIsOffline) throw new Error('Offline');
  return jest.requireActual('./fakes/audioPlayer');
});

test('a sound starts as soon as the code of the player can be loaded', async () => {
  jest.useFakeTimers();
  const voice = 'https://vellora.test/voice.m4a';
  createClip(voice).play();
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard()).toEqual([]);
  mockIsOffline = false;
  await jest.advanceTimersByTimeAsync(2000);
  expect(heard()).toEqual([voice]);
});
