/*
 * Drives `onConnected` with the native event that the real netinfo library listens to, so the
 * library's own handling of a state is tested along with it.
 */
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';

import { onConnected } from '../system/network';

jest.unmock('@react-native-community/netinfo');

const isAndroid = Platform.OS === 'android';
/** What the phone reports. Only Android tells whether the internet can be reached. */
const state = (isConnected: boolean) => ({
  type: isConnected ? 'wifi' : 'none',
  isConnected,
  details: null,
  ...(isAndroid && { isInternetReachable: isConnected }),
});

test('only a new connection is reported, not the loss of one', async () => {
  NativeModules.RNCNetInfo.getCurrentState = async () => state(true);
  const report = (isConnected: boolean) => {
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', state(isConnected));
  };
  const listener = jest.fn();
  await onConnected(listener);
  // Lets pending promises and timers run, so that a report of the state at the start arrives now
  // and is cleared below instead of being counted.
  await new Promise((resolve) => setTimeout(resolve));
  listener.mockClear();
  await report(false);
  expect(listener).not.toHaveBeenCalled();
  await report(true);
  expect(listener).toHaveBeenCalledTimes(1);
});
