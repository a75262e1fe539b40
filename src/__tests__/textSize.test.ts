/*
 * Walks a draft through a change of text size. The test logs in, puts a draft in the store and
 * reports larger texts the way the phone does, which has to end in a reload. It then plays that
 * reload by hand: the store is emptied and the start-up code runs, which has to bring the draft
 * back.
 */
import { waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { DeviceEventEmitter, PixelRatio } from 'react-native';

import { beginLogin } from '@/core/connection/session';
import '@/core/data/keptDrafts';
import { change, current, Store } from '@/core/store/Store';
import { height, textSize, width } from '@/platform/screen/window';

jest.mock('socket.io-client', () => jest.requireActual('@/core/__tests__/chatServer'));
// The rest of expo stays real. The reload becomes a mock, so the test process lives on and can
// wait for the call.
jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  reloadAppAsync: jest.fn(async () => undefined),
}));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));
jest.mock('@/components/theme/fontsLoaded', () => ({ fontsLoaded: Promise.resolve() }));
jest.mock('@/navigation/Navigation', () => ({ Navigation: () => null }));

/** Enlarges the texts of the phone, which reports the size of its screen in pixels. */
function enlargeTexts() {
  const scale = PixelRatio.get();
  // The event carries pixels, so sizes are multiplied by the pixel ratio: at a ratio of 2, a width
  // of 375 goes out as 750. The text size alone is doubled.
  const sizes = { width: width * scale, height: height * scale, scale, fontScale: textSize * 2 };
  const pixels = { ...sizes, densityDpi: 160 * scale };
  DeviceEventEmitter.emit('didUpdateDimensions', {
    windowPhysicalPixels: pixels,
    screenPhysicalPixels: pixels,
  });
}

test('a message that is being written stays when the person changes the size of texts', async () => {
  const written = { 'CHAT-1': { text: 'See you at' } };
  await beginLogin('token of Anna');
  change('CHAT_DRAFTS_STATE_CHANGE', written);
  enlargeTexts();
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalled());

  // The mocked reload leaves memory as it was, so this reset stands for what a real one loses. The
  // check after it proves that the draft is gone; without it the last expectation could pass with
  // nothing restored.
  Store.dispatch({ type: 'RESET_APP', playload: null });
  expect(current('CHAT_DRAFTS_STATE_CHANGE')).toEqual({});
  // The app starts when this file is loaded.
  const { findLanding } = await import('@/AppLoader');
  await findLanding();
  expect(current('CHAT_DRAFTS_STATE_CHANGE')).toEqual(written);
});
