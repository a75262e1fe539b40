/*
 * Renders the code page and plays the keyboard's events by hand, to check that Verify is gone
 * while the keyboard is open and that the sixth digit, not the fifth, dismisses it.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';

import { VerifyEmailAfterLogin } from '../VerifyEmailAfterLogin';

// Replaces the request function, so the test needs no server.
jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));

const keyboard = (event: 'Show' | 'Hide') =>
  act(() => {
    // Sends both the Will and the Did event, so the test doesn't depend on which of the two a
    // listener uses.
    ['Will', 'Did'].forEach((tense) => DeviceEventEmitter.emit(`keyboard${tense}${event}`, {}));
  });
const button = () => screen.queryByRole('button', { name: 'Verify' });

test('the keyboard hides the button, and closes after the last digit', async () => {
  // The replacement only records the call. The keyboard doesn't really close, so the test sends
  // the Hide events itself further down.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => undefined);
  const route = { key: 'code', name: 'VerifyEmailAfterLogin', params: undefined } as const;
  await render(<VerifyEmailAfterLogin route={route} />);
  expect(button()).toBeTruthy();
  await keyboard('Show');
  expect(button()).toBeNull();

  const user = userEvent.setup();
  const field = screen.getByLabelText('6 digit code');
  await user.type(field, '12345');
  expect(dismiss).not.toHaveBeenCalled();
  await user.type(field, '6');
  expect(dismiss).toHaveBeenCalled();
  await keyboard('Hide');
  expect(button()).toBeTruthy();
});
