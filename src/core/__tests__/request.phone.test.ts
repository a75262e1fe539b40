/*
 * Checks how `ask` deals with lost connections, time-outs, refusals and unreadable replies, down
 * to the toast the member sees. The native `sendRequest` is replaced, and `tell` emits the events
 * that the phone would send for the latest request. Time is simulated, so a test moves the clock
 * itself: first by 0, which lets `ask` reach the point of sending, then by the delay in question.
 */
import './network';

import { DeviceEventEmitter, NativeModules } from 'react-native';

import { showNativeToast } from '@/platform/screen/nativeToast';
import { isConnected } from '@/platform/system/network';

import { ask } from '../connection/request';

jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: jest.fn(() => true) }));
jest.mock('@/platform/system/network', () => ({
  isConnected: jest.fn(async () => true),
  onConnected: async () => undefined,
}));

const sendRequest = jest.fn();
const toasts = () => jest.mocked(showNativeToast).mock.calls.map(([text]) => text);
const WENT_WRONG = 'Something went wrong. Please try again.';
const form = { path: 'api/submitUserPost', fields: { description: 'Hello' } };

beforeEach(() => {
  jest.useFakeTimers();
  // Removes the recorded calls but keeps the implementations, so `isConnected` still resolves to
  // `true`. The counts of `sendRequest` below begin at zero in each test.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  NativeModules.Networking.sendRequest = sendRequest;
});
afterEach(() => jest.useRealTimers());

/** Simulates an event of the phone's network layer for the latest request. */
function tell(event: string, ...values: unknown[]) {
  // The two platforms call `sendRequest` differently. On Android the first argument is text and
  // the id is the third. On iOS the id comes from the native side through a callback, so it is
  // made up here and handed over before the event; events with an unknown id would be ignored.
  const [first, onStart, androidId] = sendRequest.mock.lastCall!;
  const id = typeof first === 'string' ? androidId : sendRequest.mock.calls.length;
  if (typeof first !== 'string') onStart(id);
  DeviceEventEmitter.emit(event, [id, ...values]);
}

/**
 * Follows the order of a real answer: first the status and headers, then the text, and finally the
 * completion without an error.
 */
function answer(text: string) {
  tell('didReceiveNetworkResponse', 200, {}, '');
  tell('didReceiveNetworkData', text);
  tell('didCompleteNetworkResponse', null, false);
}

/**
 * The last value tells a time-out from another failure.
 */
const breakOff = () => tell('didCompleteNetworkResponse', 'The connection was lost', false);
const timeOut = () => tell('didCompleteNetworkResponse', 'The request timed out', true);

test.each([
  ['is lost', breakOff],
  ['times out', timeOut],
])('with `retry`, a form is sent again after a second if the connection %s', async (_how, fail) => {
  const outcome = ask({ ...form, retry: true });
  await jest.advanceTimersByTimeAsync(0);
  fail();
  // After 900 ms nothing may have been sent again, and after 1100 ms it must have been, so the
  // pause lies between the two.
  await jest.advanceTimersByTimeAsync(900);
  expect(sendRequest).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(200);
  expect(sendRequest).toHaveBeenCalledTimes(2);
  answer('{"status":200}');
  expect(await outcome).toMatchObject({ kind: 'done', reply: { status: 200 } });
  expect(toasts()).toEqual([]);
});

// The first request is lost at once and sent again, which makes two calls. The second is lost
// after 20 seconds and isn't repeated, so the total is three.
test('with `early`, a request isn’t sent again if it was lost after a long time', async () => {
  const outcome = ask({ ...form, retry: 'early' });
  await jest.advanceTimersByTimeAsync(0);
  breakOff();
  await jest.advanceTimersByTimeAsync(1000);
  answer('{"status":200}');
  expect((await outcome).kind).toBe('done');

  const late = ask({ ...form, retry: 'early' });
  await jest.advanceTimersByTimeAsync(20_000);
  breakOff();
  expect((await late).kind).toBe('noAnswer');
  expect(sendRequest).toHaveBeenCalledTimes(3);
});

// `refused` needs a readable reply with a status. A refusal shows its own message if that is a
// text that isn't empty, and a general one otherwise. A success without a usable `access_token`,
// which `brings` asks for, counts as no answer.
test.each([
  ['refusal', '{"status":400,"message":"Too long."}', 'refused', 'Too long.'],
  [
    'refusal with a list of errors',
    '{"status":400,"message":{"email":["Taken."]}}',
    'refused',
    WENT_WRONG,
  ],
  ['refusal without a message', '{"status":0,"message":""}', 'refused', WENT_WRONG],
  ['reply that can’t be read', '<html>', 'noAnswer', "Server isn't responding"],
  ['reply without a status', '{"data":[]}', 'noAnswer', "Server isn't responding"],
  ['success without its token', '{"status":200}', 'noAnswer', "Server isn't responding"],
  ['invalid token', '{"status":200,"access_token":{}}', 'noAnswer', "Server isn't responding"],
])('after a %s there is a toast, and nothing is sent again', async (_name, text, kind, toast) => {
  const outcome = ask({ ...form, retry: true, brings: 'access_token' });
  await jest.advanceTimersByTimeAsync(0);
  answer(text);
  // Five seconds are well beyond the pause before a repeat, so a second request would have shown
  // up by now despite `retry`.
  await jest.advanceTimersByTimeAsync(5000);
  expect((await outcome).kind).toBe(kind);
  expect(toasts()).toEqual([toast]);
  expect(sendRequest).toHaveBeenCalledTimes(1);
});

// `null` gets the same toast as `true`; only a definite `false` is reported as having no Internet
// connection.
test.each([
  [true, 'Please check your internet connection'],
  [null, 'Please check your internet connection'],
  [false, 'No Internet connection, please connect to Internet.!'],
])('the toast for a lost request if `isConnected` returns %s', async (connected, toast) => {
  jest.mocked(isConnected).mockResolvedValueOnce(connected);
  const outcome = ask(form);
  await jest.advanceTimersByTimeAsync(0);
  breakOff();
  expect(await outcome).toEqual({ kind: 'noAnswer' });
  expect(toasts()).toEqual([toast]);
});

// The progress at 50 seconds starts the minute anew. The upload is therefore still running at 100
// seconds and fails at 110, a minute after the last progress.
test('an upload fails after a minute without progress, but can take longer in all', async () => {
  const ended = jest.fn();
  void ask(form).then(ended);
  await jest.advanceTimersByTimeAsync(50_000);
  tell('didSendNetworkData', 1000, 9000);
  await jest.advanceTimersByTimeAsync(50_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalledWith({ kind: 'noAnswer' });
});

test('a URL-encoded form fails after a minute without an answer', async () => {
  // This `fetch` settles only when its signal is aborted, so the request can end in no other way
  // than by the time limit of `ask`.
  globalThis.fetch = (_address, init) =>
    new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject));
  const ended = jest.fn();
  void ask({ path: 'api/dashboard', fields: { page: 1 }, urlencoded: true }).then(ended);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledWith({ kind: 'noAnswer' });
  expect(toasts()).toEqual(['Please check your internet connection']);
});

test('an answer that is no longer wanted is dropped without a toast', async () => {
  const isWanted = jest.fn(() => false);
  const refused = ask({ ...form, isWanted });
  await jest.advanceTimersByTimeAsync(0);
  // A refusal with a message would normally show a toast, so its absence shows that `isWanted` is
  // asked first.
  answer('{"status":400,"message":"Too long."}');
  expect(await refused).toEqual({ kind: 'dropped' });
  expect(toasts()).toEqual([]);
});
