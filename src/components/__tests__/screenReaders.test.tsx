/*
 * Checks what a screen reader says and which controls it can reach, using rendered components and
 * a spy on React Native's announcements. `said` takes the announcements out of that spy, so each
 * expectation covers only what was said since the one before. The timers are fake, and tests of
 * changing texts and messages let a second pass before they listen.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';

import { showToast } from '@/core/device/toast';

import { SwipeToDelete } from '../list/SwipeToDelete';
import { MuteButton } from '../media/MuteButton';
import { AlertModal } from '../overlay/AlertModal';
import { OverlayHost } from '../overlay/OverlayHost';
import { ProgressBar } from '../overlay/ProgressBar';
import { SuccessPopup } from '../overlay/SuccessPopup';
import { ToastLayer } from '../overlay/ToastLayer';
import { LiveText } from '../text/LiveText';

// With false as the answer, the toast is left to `ToastLayer` instead of the phone.
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => false }));

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
/**
 * `splice(0)` empties the record while it returns it, and `flat` turns the lists of arguments into
 * plain texts.
 */
const said = () => announce.mock.calls.splice(0).flat();

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('toasts are said, and whether a button is pressed', async () => {
  await render(
    <>
      <MuteButton muted onPress={jest.fn()} />
      <ToastLayer />
    </>,
  );
  // The name stays 'Mute' while the sound is off. Only the selected state tells the difference, as
  // a changed name together with that state would be contradictory.
  expect(screen.getByRole('button', { name: 'Mute' })).toBeSelected();
  await act(() => showToast('Saved'));
  expect(said()).toEqual(['Saved']);
});

test('a text is said when it changes, and an alert also when it appears', async () => {
  const page = (question: string, alert?: string) => (
    <>
      <LiveText>{question}</LiveText>
      {alert && <LiveText role="alert">{alert}</LiveText>}
    </>
  );
  const { rerender } = await render(page('Who built the ark?'));
  const show = async (...texts: Parameters<typeof page>) => {
    await rerender(page(...texts));
    await act(() => jest.advanceTimersByTime(1000));
  };
  // Rendering the same text again must not count as a change, and neither must its first
  // appearance.
  await show('Who built the ark?');
  expect(said()).toEqual([]);
  await show('Who was thrown to the lions?');
  expect(said()).toEqual(['Who was thrown to the lions?']);
  // The question is repeated unchanged, so only the new alert may be heard.
  await show('Who was thrown to the lions?', 'Not sent');
  expect(said()).toEqual(['Not sent']);
});

test('a text that changes behind another screen isn’t said, also not later', async () => {
  let listener = () => {};
  let isCovered = true;
  const navigation = {
    isFocused: () => !isCovered,
    // The listener is stored for the test to call later, and the function after the comma is what
    // the caller gets for unsubscribing.
    addListener: (_event: string, given: () => void) => ((listener = given), () => {}),
  } as unknown as NavigationProp<ParamListBase>;
  const cart = (count: string) => (
    <NavigationContext value={navigation}>
      <LiveText>{count}</LiveText>
    </NavigationContext>
  );
  const { rerender } = await render(cart('1 item'));
  // The text changes while the screen is covered. Time passes once before and once after it is
  // uncovered, so an announcement that was merely postponed would be noticed too.
  await rerender(cart('2 items'));
  await act(() => jest.advanceTimersByTime(1000));
  isCovered = false;
  await act(() => listener());
  await act(() => jest.advanceTimersByTime(1000));
  expect(said()).toEqual([]);
  // This change proves that the silence before didn't come from a text that is never said.
  await rerender(cart('3 items'));
  await act(() => jest.advanceTimersByTime(1000));
  expect(said()).toEqual(['3 items']);
});

test('a message at the lower edge, which may soon close by itself, is said', async () => {
  await render(
    <OverlayHost>
      <AlertModal alertMsg="Your donation didn’t go out." onClose={jest.fn()} />
    </OverlayHost>,
  );
  await act(() => jest.advanceTimersByTime(1000));
  expect(said()).toEqual(['Your donation didn’t go out.']);
});

test('a sent form can’t be reached behind its message', async () => {
  await render(
    <OverlayHost>
      <Text>Send</Text>
      <SuccessPopup />
    </OverlayHost>,
  );
  expect(screen.getByText('Back to home')).toBeOnTheScreen();
  // The text behind the message may still be rendered. The query leaves out what is hidden from
  // screen readers, so null means that it can't be reached.
  expect(screen.queryByText('Send', { includeHiddenElements: false })).toBeNull();
});

test('the progress of an upload has the limits without which phones ignore it', async () => {
  await render(
    <OverlayHost>
      <ProgressBar busy={40} />
    </OverlayHost>,
  );
  const sign = screen.getByRole('progressbar', { name: 'Please wait' });
  expect(sign).toHaveAccessibilityValue({ min: 0, max: 100, now: 40 });
});

test('a row can be deleted with the screen reader of an iPhone, which presses without a touch', async () => {
  const [onPress, onDelete] = [jest.fn(), jest.fn()];
  await render(
    <SwipeToDelete name="New comment" onPress={onPress} onDelete={onDelete}>
      <Text>New comment</Text>
    </SwipeToDelete>,
  );
  // This event comes without the touch events that a swipe is made of, so the button has to react
  // to it separately. The row around it must not open as well.
  await fireEvent(screen.getByRole('button', { name: 'Delete New comment' }), 'accessibilityTap');
  expect(onDelete).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
});
