/*
 * Sends made-up screen sizes through React Native's own event and counts the reloads of the app.
 * Android has to reload once for each change of text or display size, iPhones not at all, and a
 * turned screen must not count as a change.
 */
import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter, Platform } from 'react-native';

import { height, width } from '../screen/window';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => undefined) }));

const portrait = { width: width * 2, height: height * 2, scale: 2, fontScale: 2, densityDpi: 320 };

/** The phone reports the size of its screen in pixels. */
async function change(news: Partial<typeof portrait>) {
  const pixels = { ...portrait, ...news };
  const sizes = { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
  DeviceEventEmitter.emit('didUpdateDimensions', sizes);
  await new Promise(setImmediate);
  // The mock is not cleared between calls, so this is a running total: 0, 1, then 2 on Android.
  return jest.mocked(reloadAppAsync).mock.calls.length;
}

test('the app gets new styles when the person changes the size of texts or of the display', async () => {
  const reloads = Platform.OS === 'android' ? 1 : 0;
  expect(await change({ width: portrait.height, height: portrait.width })).toBe(0);
  expect(await change({ fontScale: 2.6 })).toBe(reloads);
  expect(await change({ scale: 2.5 })).toBe(2 * reloads);
});
