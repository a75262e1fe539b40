/*
 * Drives the socket through losses, refusals and new connections, with a fake chat server in place
 * of the socket library and a fake clock. Every test starts connected, with the counter of tries
 * and the record of sent events emptied, and ends with a closed socket.
 */
import {
  askSocket,
  closeSocket,
  emitNow,
  isOnline,
  onSocket,
  openSocket,
} from '../connection/socket';
import { chatServer } from './chatServer';

jest.mock('socket.io-client', () => jest.requireActual('./chatServer'));
/**
 * Jest moves the mocks above the other code and lets their factories use outer variables if the
 * names begin with `mock`. The variable is filled once the socket code registers its listener.
 */
let mockBack: () => void;
jest.mock('@/platform/system/network', () => ({
  onConnected: async (listener: () => void) => void (mockBack = listener),
}));

beforeEach(async () => {
  jest.useFakeTimers();
  await openSocket();
  chatServer.accept();
  Object.assign(chatServer, { tries: 0, sent: [] });
});
// The socket is closed while the fake clock is still installed, so that the timers it may clear
// belong to that clock.
afterEach(() => {
  closeSocket();
  jest.useRealTimers();
});

test('the socket connects again after growing pauses, but not after the end of the login', () => {
  chatServer.cut();
  let before = 0;
  // A pause lasts between half of `longest` and all of it. In the first round there is no try
  // after 499 ms and exactly one after 1000 ms. The limit doubles each time until it stays at 15
  // seconds.
  for (const longest of [1000, 2000, 4000, 8000, 15_000, 15_000]) {
    jest.advanceTimersByTime(longest / 2 - 1);
    expect(chatServer.tries).toBe(before);
    jest.advanceTimersByTime(longest / 2 + 1);
    expect(chatServer.tries).toBe((before += 1));
    chatServer.refuse();
  }
  jest.advanceTimersByTime(15_000);
  chatServer.accept();
  expect(isOnline()).toBe(true);

  chatServer.cut();
  closeSocket();
  const { tries } = chatServer;
  jest.advanceTimersByTime(60_000);
  expect(chatServer.tries).toBe(tries);
});

test('the socket connects at once when the device is online again', () => {
  chatServer.cut();
  for (const tries of [1, 2]) {
    // The second signal comes while the first try is still open and must not start another one.
    // The refusal ends that try, so the next round counts one more.
    mockBack();
    mockBack();
    expect(chatServer.tries).toBe(tries);
    chatServer.refuse();
  }
  closeSocket();
  mockBack();
  expect(chatServer.tries).toBe(2);
});

test('a listener also hears the events of a new socket, until it is removed', async () => {
  const heard: unknown[] = [];
  const stop = onSocket('news', (payload) => heard.push(payload));
  chatServer.say('news', 1);
  // This replaces the socket without a new call of `onSocket`, so the listener has to be carried
  // over to the new one.
  await openSocket();
  chatServer.say('news', 2);
  stop();
  chatServer.say('news', 3);
  expect(heard).toEqual([1, 2]);
});

describe('a question to the chat server', () => {
  const even = (payload: unknown) => (Number(payload) % 2 === 0 ? Number(payload) : undefined);
  const ask = () => askSocket('question', {}, { answer: even, refusal: () => 'no' }, 5000);

  test.each([
    ['is answered', () => chatServer.say('answer', 4), { kind: 'answer', data: 4 }],
    ['is refused', () => chatServer.say('refusal'), { kind: 'refusal', data: 'no' }],
    ['fails with the connection', () => chatServer.cut(), { kind: 'noAnswer' }],
    ['times out', () => jest.advanceTimersByTime(5000), { kind: 'noAnswer' }],
    ['ends with the login', () => closeSocket(), { kind: 'dropped' }],
  ])('%s', async (_name, happen, expected) => {
    const answer = ask();
    // `even` can't read 3, so this answer is ignored and the question stays open. The 6 below
    // comes after the outcome is decided and must not change it.
    chatServer.say('answer', 3);
    happen();
    chatServer.say('answer', 6);
    expect(await answer).toEqual(expected);
  });

  test('fails at once without a connection, and isn’t sent later', async () => {
    chatServer.cut();
    expect(await ask()).toEqual({ kind: 'noAnswer' });
    expect(emitNow('question', {})).toBe(false);
    expect(chatServer.sent).toEqual([]);
  });
});
