import { Platform } from 'react-native';

import { readPosition } from '../system/location';

const position = { coords: { latitude: 52.5, longitude: 13.4 }, timestamp: 0 };
const wait = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000));
/** How long the person takes to turn the location on, in seconds. */
const THINKS = 30;
/** How long the phone then searches for a signal, in seconds. */
const SEARCHES = 15;
let isOn = false;

/** If the location is turned off, Android asks the person to turn it on. */
async function mockQuestion() {
  if (!isOn && Platform.OS === 'android') await wait(THINKS);
  isOn = true;
}

async function mockSearch() {
  await mockQuestion();
  await wait(SEARCHES);
  return position;
}

jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: async () => ({ status: 'granted' }),
  enableNetworkProviderAsync: () => mockQuestion(),
  getCurrentPositionAsync: () => mockSearch(),
}));

test('a person can take a while to turn the location on', async () => {
  jest.useFakeTimers();
  const reading = readPosition();
  await jest.advanceTimersByTimeAsync((THINKS + SEARCHES) * 1000);
  expect(await reading).toEqual({ kind: 'found', position });
});
