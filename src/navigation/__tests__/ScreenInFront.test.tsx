/*
 * Checks that a screen captures a tap 200 ms after it appears but not at 400 ms, even though the
 * clock is set back in between.
 */
import { render, screen } from '@testing-library/react-native';

import { ScreenInFront } from '../ScreenInFront';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('a new screen ignores only the second half of a double tap, also if the clock is corrected', async () => {
  jest.useFakeTimers();
  await render(<ScreenInFront>{null}</ScreenInFront>);
  const ignoresTap = () => screen.root!.props.onStartShouldSetResponderCapture();

  jest.advanceTimersByTime(200);
  expect(ignoresTap()).toBe(true);
  // A span measured with `Date.now()` would become negative here, and the tap would still count as
  // early.
  jest.setSystemTime(Date.now() - 5 * 60_000);
  jest.advanceTimersByTime(200);
  expect(ignoresTap()).toBe(false);
});
