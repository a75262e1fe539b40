/*
 * Runs `checkinternet` against a replaced network library and a replaced toast, and compares what
 * the member sees with what the callback is given. Only a definite "not connected" shows the
 * toast.
 */
import { fetch } from '@react-native-community/netinfo';

import { showNativeToast } from '@/platform/screen/nativeToast';

import { checkinternet } from '../text/AppUtils';

jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: jest.fn(() => true) }));
jest.mock('@react-native-community/netinfo', () => ({ fetch: jest.fn() }));

const OFFLINE = 'No Internet connection, please connect to Internet.!';

test.each([
  ['is online', async () => ({ isConnected: true }), [], [true]],
  ['is offline', async () => ({ isConnected: false }), [OFFLINE], [false]],
  ["doesn't know", async () => ({ isConnected: null }), [], [null]],
  ["can't be asked", () => Promise.reject(new Error('No such service')), [], []],
])('the toasts and the answer if the phone %s', async (_case, state, toasts, answers) => {
  // The mock is shared by the cases, so the calls of the case before are dropped first.
  jest.mocked(showNativeToast).mockClear();
  jest.mocked(fetch as () => Promise<unknown>).mockImplementation(state);
  const onAnswer = jest.fn();
  await checkinternet(onAnswer);
  // An unknown state passes on `null` without a toast. A rejected query calls neither function,
  // and the awaited call still has to resolve.
  expect(jest.mocked(showNativeToast).mock.calls.flat()).toEqual(toasts);
  expect(onAnswer.mock.calls.flat()).toEqual(answers);
});
