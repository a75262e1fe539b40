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
let mockBack: () => void;
jest.mock('@/platform/network', () => ({
  onConnected: async (listener: () => void) => void (mockBack = listener),
}));

beforeEach(async () => {
  jest.useFakeTimers();
  await openSocket();
  chatServer.accept();
  Object.assign(chatServer, { tries: 0, sent: [] });
});
afterEach(() => {
  closeSocket();
  jest.useRealTimers();
});

test('a lost connection comes back after growing pauses, and not after the login', () => {
  chatServer.cut();
  let before = 0;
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

test('who comes back into reach of a network doesn’t wait for the next try', () => {
  chatServer.cut();
  for (const tries of [1, 2]) {
    mockBack();
    mockBack();
    expect(chatServer.tries).toBe(tries);
    chatServer.refuse();
  }
  closeSocket();
  mockBack();
  expect(chatServer.tries).toBe(2);
});

test('an event is heard over whatever socket is the present one, until nobody listens', async () => {
  const heard: unknown[] = [];
  const stop = onSocket('news', (payload) => heard.push(payload));
  chatServer.say('news', 1);
  await openSocket();
  chatServer.say('news', 2);
  stop();
  chatServer.say('news', 3);
  expect(heard).toEqual([1, 2]);
});

describe('a question', () => {
  const even = (payload: unknown) => (Number(payload) % 2 === 0 ? Number(payload) : undefined);
  const ask = () => askSocket('question', {}, { answer: even, refusal: () => 'no' }, 5000);

  test.each([
    ['is answered', () => chatServer.say('answer', 4), { kind: 'answer', data: 4 }],
    ['is refused', () => chatServer.say('refusal'), { kind: 'refusal', data: 'no' }],
    ['is cut off', () => chatServer.cut(), { kind: 'noAnswer' }],
    ['is forgotten', () => jest.advanceTimersByTime(5000), { kind: 'noAnswer' }],
    ['ends with the login', () => closeSocket(), { kind: 'dropped' }],
  ])('%s', async (_name, happen, expected) => {
    const answer = ask();
    chatServer.say('answer', 3);
    happen();
    chatServer.say('answer', 6);
    expect(await answer).toEqual(expected);
  });

  test('isn’t kept for later while there is no connection', async () => {
    chatServer.cut();
    expect(await ask()).toEqual({ kind: 'noAnswer' });
    expect(emitNow('question', {})).toBe(false);
    expect(chatServer.sent).toEqual([]);
  });
});
