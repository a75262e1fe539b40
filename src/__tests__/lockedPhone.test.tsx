/*
 * Starts the app while the fake phone and its secure store are locked, then unlocks it, and
 * expects the login to be resumed and not lost.
 */
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';

import { resumeLogin } from '@/core/connection/session';
import { storage } from '@/core/device/storage';
import { current } from '@/core/store/Store';
import { phone } from '@/platform/__tests__/fakes/secureStore';

jest.mock('socket.io-client', () => jest.requireActual('@/core/__tests__/chatServer'));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));
jest.mock('@/components/theme/fontsLoaded', () => ({ fontsLoaded: Promise.resolve() }));
jest.mock('@/navigation/Navigation', () => ({ Navigation: () => null }));

/**
 * Records the listeners while they are still registered as usual, so that `unlockAndOpen` can call
 * them.
 */
const listen = jest.spyOn(AppState, 'addEventListener');

function unlockAndOpen() {
  phone.isLocked = false;
  AppState.currentState = 'active';
  listen.mock.calls.forEach(([, listener]) => (listener as (state: string) => void)('active'));
}
function lock() {
  phone.isLocked = true;
  AppState.currentState = 'background';
}

test('a member stays signed in if the phone starts the app while it is locked', async () => {
  for (const key of ['access_Token', 'stored_Token'])
    await SecureStore.setItemAsync(key, 'of Anna');
  await SecureStore.setItemAsync('guestAccessToken', 'from a booking');
  await storage.write('is_login', 'true');

  lock();
  // Imported only now, because `AppLoader` begins to resume the login as soon as it is loaded. An
  // import at the top would do so before the tokens are stored and the phone is locked.
  const { findLanding } = await import('@/AppLoader');
  const landing = findLanding();
  // Gives the start time to meet the locked store.
  await new Promise((pass) => setTimeout(pass, 2000));
  unlockAndOpen();
  expect(await landing).toBe('BottomTabNavigation');
  expect(current('GUEST_LOGIN_DETAILS_SAVE')).toBe('from a booking');

  // From then on, the tokens can also be read while it is locked.
  lock();
  expect(await resumeLogin()).toBe(true);
});
