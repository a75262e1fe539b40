/*
 * Runs `useSentCode` inside a small form, with a mocked `ask` in place of the server. Each test
 * queues the replies in the order in which the requests will come, types a code and presses
 * buttons, then compares the paths and tokens that were asked for. The cases differ in when a
 * check comes: before, after or without the answer to the request for a code.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';

import { CodeStep } from '@/components/form/CodeStep';
import { ButtonComp } from '@/components/press/ButtonComp';
import { type Answer, ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';

import { useSentCode } from '../useSentCode';

jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));
jest.mock('@/core/device/toast');

/**
 * `useFakeTimers` starts the clock from the real time again, so a fixed step would put all tests
 * at nearly the same moment. The growing count moves them on by 1, 2, 3 and 4 hours.
 */
let hour = 0;
beforeEach(() => {
  // Each test runs an hour after the last one. Otherwise its first press could count as the second half of a
  // double tap.
  jest.useFakeTimers();
  jest.advanceTimersByTime(++hour * 3_600_000);
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * The waits inside `userEvent` have to move the fake clock, or they would never end.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = async (name: string) => {
  // Longer than a double tap takes.
  await act(() => jest.advanceTimersByTime(500));
  return user.press(screen.getByRole('button', { name }));
};

const sent = { kind: 'done', reply: { status: 200, message: 'Sent.', temp_access_Token: 'T1' } };
const refused = { kind: 'refused', reply: { status: 400 } };
const over = { kind: 'loginOver', reply: { status: 603, message: 'Too late.' } };
/**
 * Replies are handed out by order alone, whatever path is asked for, so a test has to list those
 * for codes, checks and changes in one sequence.
 */
const answers = (...given: object[]) =>
  given.forEach((answer) => jest.mocked(ask).mockResolvedValueOnce(answer as Answer<never>));
const asked = () => jest.mocked(ask).mock.calls.map(([{ path, token }]) => [path, token]);

/** A form that changes the email address after it has been verified. */
function Form() {
  const { prove, step } = useSentCode({ email: 'anna@vellora.test', type: 2 });
  const { submit } = useSubmit();
  const verify = async () => {
    if (await prove()) await submit({ path: 'api/updateUserEmailPhone' });
  };
  return (
    <CodeStep {...step}>
      <ButtonComp title="Verify" onPress={verify} />
    </CodeStep>
  );
}

// The replies in turn: the code is sent, the first check is too late, the second is accepted, the
// change is refused, then it succeeds. The third press finds the code in `accepted` and goes
// straight to the change, which makes five requests with two checks.
test('an accepted code isn’t checked again if the next request fails', async () => {
  answers(sent, over, sent, refused, sent);
  await render(<Form />);
  expect(screen.getByText('Resend in 02:00')).toBeTruthy();
  await user.type(screen.getByLabelText('6 digit code'), '123456');
  await press('Verify');
  expect(jest.mocked(showToast).mock.calls).toEqual([['Too late.']]);
  expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeTruthy();
  await press('Verify');
  await press('Verify');
  const check = ['api/otpRandomVerify', { temporary: 'T1' }];
  const change = ['api/updateUserEmailPhone', undefined];
  expect(asked()).toEqual([['api/sendRandomOtp', 'none'], check, check, change, change]);
});

test('a code that arrives before the answer to its request is checked as soon as the answer comes', async () => {
  const request = Promise.withResolvers<Answer<never>>();
  jest.mocked(ask).mockReturnValueOnce(request.promise);
  answers(refused);
  await render(<Form />);
  await user.type(screen.getByLabelText('6 digit code'), '123456');
  await press('Verify');
  expect(asked()).toEqual([['api/sendRandomOtp', 'none']]);
  await act(() => request.resolve(sent as Answer<never>));
  expect(asked()[1]).toEqual(['api/otpRandomVerify', { temporary: 'T1' }]);
  expect(showToast).not.toHaveBeenCalled();
});

test('a new code that arrives before the answer to its request isn’t checked as if it were the old one', async () => {
  const request = Promise.withResolvers<Answer<never>>();
  answers(sent, over);
  await render(<Form />);
  await user.type(screen.getByLabelText('6 digit code'), '123456');
  await press('Verify');
  // The late reply has set the countdown to 0, so the button for a new code can be pressed. While
  // this request is open, T1 is still the stored token.
  jest.mocked(ask).mockReturnValueOnce(request.promise);
  await press('Resend OTP');
  await user.type(screen.getByLabelText('6 digit code'), '654321');
  answers(refused);
  await press('Verify');
  await act(() =>
    request.resolve({
      ...sent,
      reply: { ...sent.reply, temp_access_Token: 'T2' },
    } as Answer<never>),
  );
  expect(asked().slice(3)).toEqual([['api/otpRandomVerify', { temporary: 'T2' }]]);
});

test('if the first code could not be sent, a new one can be requested at once', async () => {
  answers(refused, refused, sent);
  await render(<Form />);
  await user.type(screen.getByLabelText('6 digit code'), '123456');
  await press('Verify');
  // With no token and no request under way, `prove` shows this toast without asking the server, so
  // only the three requests for a code are counted below.
  expect(showToast).toHaveBeenCalledWith('No code has been sent yet.');
  await press('Resend OTP');
  await press('Resend OTP');
  expect(showToast).toHaveBeenCalledWith('Sent.');
  expect(asked()).toHaveLength(3);
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Resend in 01:59')).toBeTruthy();
});
