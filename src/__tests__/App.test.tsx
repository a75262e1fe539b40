/*
 * Mounts the whole app several times within one process, as Android does when it ends only the
 * activity, and checks what each mount shows or does. The navigation is replaced by a mock, whose
 * props reveal the chosen first screen. Stored data and module state last from one mount to the
 * next, so the order of the steps matters.
 */
import { act, cleanup, render, waitFor } from '@testing-library/react-native';
import { reloadAppAsync } from 'expo';
import { AppState, Linking } from 'react-native';

import { App } from '@/App';
import { chatServer } from '@/core/__tests__/chatServer';
import { beginLogin, endLogin } from '@/core/connection/session';
import { followLinks } from '@/core/device/openingLinks';
import { Navigation } from '@/navigation/Navigation';
import { openPicker } from '@/platform/picking/picking';
import { windowEdges } from '@/platform/screen/windowEdges';

jest.mock('socket.io-client', () => jest.requireActual('@/core/__tests__/chatServer'));
jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  reloadAppAsync: jest.fn(async () => undefined),
}));
jest.mock('@/core/connection/versionReply', () => ({
  versionReply: Promise.resolve({ current: true }),
}));
jest.mock('@/components/theme/fontsLoaded', () => ({ fontsLoaded: Promise.resolve() }));
// A `jest.fn`, so that a test can take the edges away and give them back.
jest.mock('@/platform/screen/windowEdges', () => ({
  windowEdges: jest.fn(() => ({ top: 0, right: 0, bottom: 0, left: 0 })),
}));
jest.mock('@/navigation/Navigation', () => ({ Navigation: jest.fn(() => null) }));

/** Mounts the app, and returns its first screen. Android can end the activity and mount the app again. */
async function firstScreen() {
  // Unmounting runs `leave` in the app, just as the end of an activity does.
  await cleanup();
  // Without this, `waitFor` would be content with a call from the mount before, and `calls[0]`
  // would hold its screen.
  jest.mocked(Navigation).mockClear();
  await render(<App />);
  await waitFor(() => expect(Navigation).toHaveBeenCalled());
  return jest.mocked(Navigation).mock.calls[0][0].landingScreenName;
}

test('each time the app is mounted, its first screen depends on whether a member is signed in', async () => {
  expect(await firstScreen()).toBe('OnBoardingMain');
  await beginLogin('token');
  chatServer.accept();
  expect(await firstScreen()).toBe('BottomTabNavigation');
  // `AppLoader` opens a socket only if there is none, so mounting the app again must not add a
  // second try.
  expect(chatServer.tries).toBe(1);
  await endLogin();
  expect(await firstScreen()).toBe('Login');
});

test('the app waits until the phone has laid out the window, whose edges its styles need', async () => {
  await cleanup();
  jest.mocked(Navigation).mockClear();
  jest.useFakeTimers();
  // As long as `LAYOUT_WAIT`, so the fallback of the app comes due in the first pass. In the
  // background it must not open the app.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(3000));
  // An iPhone can start the app long before the person opens it.
  AppState.currentState = 'background';
  const edges = jest.mocked(windowEdges).mockReturnValue(undefined);
  await render(<App />);
  await pass();
  expect(Navigation).not.toHaveBeenCalled();
  edges.mockReturnValue({ top: 24, right: 0, bottom: 0, left: 0 });
  await pass();
  expect(Navigation).toHaveBeenCalled();
  jest.useRealTimers();
});

test('each link that mounts the app is opened, also in the same run', async () => {
  const opened: string[] = [];
  for (const id of ['5', '6']) {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`https://vellora.test/?post_id=${id}`);
    await firstScreen();
    // `push` returns the new length, so the callback returns true for each link.
    const stop = followLinks((query) => !!opened.push(query.get('post_id')!));
    await waitFor(() => expect(opened).toContain(id));
    stop();
  }
  // Also fails if a link was opened twice.
  expect(opened).toEqual(['5', '6']);
});

test('the app is loaded again if its activity was ended while a picker was open', async () => {
  await firstScreen();
  // This promise never settles, so the picker still counts as open when the app is mounted again.
  void openPicker(() => new Promise(() => undefined));
  expect(reloadAppAsync).not.toHaveBeenCalled();
  await firstScreen();
  // The app itself waits for 1000 ms before it reloads, which is as long as `waitFor` waits by
  // default.
  await waitFor(() => expect(reloadAppAsync).toHaveBeenCalledTimes(1), { timeout: 5000 });
});
