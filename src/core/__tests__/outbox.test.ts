/*
 * Tests the outbox, which keeps letters until the server has answered them, against a simulated
 * chat server that stands in for `socket.io-client`. `openLetters` sets up one kind of entry that
 * is sent over the socket, and two handlers pass the server's answers back to it by number. The
 * tests add letters, let pending work finish with `settled`, then compare what the server got,
 * what the store shows and what the storage keeps. `restart` runs before each test on an emptied
 * storage, so a test begins signed in as `ME` with an accepted connection.
 */
import { plainStore } from '@/platform/storage/storage';

import { ManageData } from '../connection/ManageData';
import { outboxOf, takeUp } from '../connection/outbox';
import { beginLogin, endLogin } from '../connection/session';
import { closeSocket, emitNow, onSocket, openSocket } from '../connection/socket';
import { storage } from '../device/storage';
import type { Entry } from '../records/outbox';
import { RESET_APP } from '../store/keys/slice';
import { change, Store } from '../store/Store';
import { chatServer } from './chatServer';

jest.mock('socket.io-client', () => jest.requireActual('./chatServer'));
const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/screen/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

interface Letter {
  to: string;
  text: string;
}

/** The receivers of letters that another browser tab has sent. */
const doneElsewhere: string[] = [];
const openLetters = () =>
  outboxOf<Letter>('letter', {
    reads: { read: (given) => given as Letter },
    // Letters to the same receiver share a queue and go out one after the other, while those to
    // different receivers don't wait for each other.
    queueOf: ({ to }) => to,
    // The number travels with the content, because the server's answer names a letter by nothing
    // else.
    send: ({ number, content }) => void emitNow('letter', { ...content, number }),
    doneElsewhere: ({ to }) => doneElsewhere.push(to),
  });
/**
 * `restart` assigns a new outbox here. The handlers below read the variable when an answer comes,
 * so they reach the current one.
 */
let letters = openLetters();
onSocket('got', (number) => letters.sent(Number(number)));
onSocket('refused', (number) => letters.refused(Number(number), 'Moved away'));

/**
 * A timer without delay fires after the promise callbacks that are already queued, so short chains
 * of work are done by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const waiting = (): Entry<Letter>[] => letters.among(Store.getState().globalReducer.outbox);
const texts = () => waiting().map(({ content }) => content.text);
/** The letters that the server has got since the last call. */
const posted = () => chatServer.sent.splice(0).map(({ data }) => data);

const ME = 1;

/** Simulates that the app is closed and started again. */
async function restart() {
  closeSocket();
  ManageData.LoginUserID = ME;
  // Empties the store, so that letters seen after a restart must come from the storage.
  Store.dispatch({ type: RESET_APP });
  letters = openLetters();
  await openSocket();
  chatServer.accept();
  await settled();
}

beforeEach(async () => {
  await storage.startAnew({}, []);
  await restart();
});
afterEach(closeSocket);

test('letters with the same text are told apart after a lost connection and a restart', async () => {
  const outcomes = ['Anna', 'Ruth', 'Joel'].map((to) => letters.add({ to, text: 'Hello' }));
  await settled();
  const [toAnna, toRuth, toJoel] = posted();
  chatServer.say('got', toAnna.number);
  expect(await outcomes[0]).toBeUndefined();
  chatServer.cut();
  // A lost connection settles the open outcomes as waiting, whereas the answered letter gave
  // undefined.
  expect(await Promise.all(outcomes.slice(1))).toEqual(['waiting', 'waiting']);

  await restart();
  // The letters come back with their old numbers, which tell them apart though their texts are
  // equal.
  expect(posted()).toEqual([toRuth, toJoel]);
  chatServer.say('got', toJoel.number);
  await restart();
  expect(posted()).toEqual([toRuth]);
  chatServer.say('got', toRuth.number);
  await restart();
  expect([posted(), texts()]).toEqual([[], []]);
});

test('letters to the same person are sent in order, each after the answer to the one before', async () => {
  for (const text of ['1', '2', '3']) void letters.add({ to: 'Anna', text });
  await settled();
  const [first, ...others] = posted();
  expect([first.text, others]).toEqual(['1', []]);
  chatServer.cut();
  chatServer.accept();
  await settled();
  // After the new connection the unanswered letter goes out again with the same number, and the
  // second one still waits behind it.
  expect(posted()).toEqual([first]);
  chatServer.say('got', first.number);
  await settled();
  const [second] = posted();
  expect(second.text).toBe('2');
  // A refusal is an answer too, so it lets the third letter go.
  chatServer.say('refused', second.number);
  await settled();
  expect(posted()).toMatchObject([{ text: '3' }]);
});

test('letters stay in order when the clock of the device is set back', async () => {
  // The number of a letter is the last part of its key. This one is the time an hour from now in
  // milliseconds, times 1000, as if the letter had been written before the clock went back.
  const inAnHour = (Date.now() + 3_600_000) * 1000;
  const content = { to: 'Anna', text: 'First' };
  await storage.write(`outbox ${ME} ${inAnHour}`, JSON.stringify({ kind: 'letter', content }));
  await restart();
  void letters.add({ to: 'Anna', text: 'Second' });
  // The second restart makes both letters come from the storage, so their order must also hold in
  // what is stored.
  await restart();
  expect(texts()).toEqual(['First', 'Second']);
});

test('a refused letter stays with its reason until the member sends it again or deletes it', async () => {
  const outcome = letters.add({ to: 'Anna', text: 'Hello' });
  const other = letters.add({ to: 'Ruth', text: 'Hello' });
  await settled();
  posted().forEach(({ number }) => chatServer.say('refused', number));
  expect(await Promise.all([outcome, other])).toEqual(['refused', 'refused']);

  await restart();
  // A refused letter is taken up again for the list, but doesn't go out by itself.
  expect(posted()).toEqual([]);
  const [toAnna, toRuth] = waiting();
  expect(toAnna).toMatchObject({ state: 'refused', reason: 'Moved away' });
  letters.discard(toRuth.number);
  void letters.sendAgain(toAnna);
  await settled();
  expect(posted()).toEqual([{ to: 'Anna', text: 'Hello', number: toAnna.number }]);
  // The letter sent again has no answer yet, so it counts as unsent and goes out after a restart.
  // The discarded one stays away.
  await restart();
  expect(posted()).toMatchObject([{ to: 'Anna' }]);
});

test('a late answer counts, and a letter that another tab has sent isn’t sent again', async () => {
  void letters.add({ to: 'Anna', text: 'Late' });
  void letters.add({ to: 'Ruth', text: 'Elsewhere' });
  await settled();
  const [late, elsewhere] = posted();
  chatServer.cut();
  // This answer arrives after the connection is cut, and still takes the letter off the list.
  chatServer.say('got', late.number);
  expect(texts()).toEqual(['Elsewhere']);

  // An entry that is gone from the storage tells this tab that another one has sent the letter. It
  // is noticed after the next connection, which reports the receiver to `doneElsewhere`.
  await storage.remove([`outbox ${ME} ${elsewhere.number}`]);
  chatServer.accept();
  await settled();
  expect([posted(), texts(), doneElsewhere]).toEqual([[], [], ['Ruth']]);
});

test('a letter that another tab has deleted can’t be sent again here', async () => {
  void letters.add({ to: 'Anna', text: 'Not for you' });
  await settled();
  const [{ number }] = posted();
  chatServer.say('refused', number);
  await settled();
  await storage.remove([`outbox ${ME} ${number}`]);
  // The store still shows the refused letter here, though its entry is gone. Sending again must
  // neither post it nor write the entry back.
  void letters.sendAgain(waiting()[0]);
  await settled();
  expect([posted(), texts(), await storage.keys('outbox ')]).toEqual([[], [], []]);
});

test('a letter that another tab has changed is sent with the change', async () => {
  void letters.add({ to: 'Anna', text: 'Picture' });
  await settled();
  const [{ number }] = posted();
  chatServer.cut();
  const content = { to: 'Ruth', text: 'Uploaded picture' };
  // Overwrites the entry under the same number. The next connection must send what is stored, with
  // the new receiver, and not the copy in the store.
  await storage.write(`outbox ${ME} ${number}`, JSON.stringify({ kind: 'letter', content }));
  chatServer.accept();
  await settled();
  expect(posted()).toEqual([{ ...content, number }]);
});

test('an unsent letter of another tab is sent before newer letters of this tab', async () => {
  // The entry goes straight into the storage, so the store of this tab doesn't know it. Its number
  // 1 is lower than that of a letter added now, which puts it first in the queue for Anna.
  const [key, content] = [`outbox ${ME} 1`, { to: 'Anna', text: 'First' }];
  await storage.write(key, JSON.stringify({ kind: 'letter', content }));
  void letters.add({ to: 'Anna', text: 'Second' });
  await settled();
  const [first, ...others] = posted();
  expect([first, others]).toEqual([{ ...content, number: 1 }, []]);
  chatServer.say('got', 1);
  await settled();
  expect(posted()).toMatchObject([{ text: 'Second' }]);
});

test('a letter that is deleted while the storage is being read doesn’t come back', async () => {
  void letters.add({ to: 'Anna', text: 'Not for you' });
  await settled();
  const [{ number }] = posted();
  chatServer.cut();
  await settled();
  // Not awaited, so that the letter can be discarded while the stored entries are still being
  // read. What was read before must not bring it back.
  const taken = takeUp();
  await storage.keys('outbox ');
  letters.discard(Number(number));
  await taken;
  expect(texts()).toEqual([]);
});

test('a letter without an answer is sent again, even if the connection wasn’t lost', async () => {
  jest.useFakeTimers();
  void letters.add({ to: 'Anna', text: 'Hello' });
  // The three steps end at 14, 28 and 42 seconds. The letter is still being sent at the first, has
  // been given up as waiting at the second, and has gone out again at the third.
  await jest.advanceTimersByTimeAsync(14_000);
  expect([posted().length, waiting()[0].state]).toEqual([1, 'sending']);
  await jest.advanceTimersByTimeAsync(14_000);
  expect([posted().length, waiting()[0].state]).toEqual([0, 'waiting']);
  await jest.advanceTimersByTimeAsync(14_000);
  expect(posted()).toMatchObject([{ text: 'Hello' }]);
  // `settled` relies on a real timer and would hang in the tests that follow.
  jest.useRealTimers();
});

test.each([
  ['is sent when its author signs in again', ME, ['Hello']],
  ['is deleted when somebody else signs in', 2, []],
])('after the end of a login, an unsent letter %s', async (_what, next, sent) => {
  void letters.add({ to: 'Anna', text: 'Hello' });
  await settled();
  await endLogin();
  // Ending the login clears the list, but the entry stays in the storage, as the check of the keys
  // below shows.
  expect([posted().length, texts()]).toEqual([1, []]);

  await beginLogin('token');
  chatServer.accept();
  await settled();
  // Nothing is sent until the app knows who has signed in.
  expect([posted(), await storage.keys('outbox ')]).toEqual([[], [expect.anything()]]);
  // The id is set before the store changes, so it is known when the outbox reacts to the new
  // profile.
  ManageData.LoginUserID = next;
  change('MY_PROFILE_DATA_STATE_CHANGE', null);
  await settled();
  expect(posted().map(({ text }) => text)).toEqual(sent);
  // The author's letter has gone out without an answer, so its entry remains. For member 2, the
  // entry of member 1 is deleted.
  expect(await storage.keys('outbox ')).toHaveLength(sent.length);
});

test('a toast tells if an unsent letter can’t be stored, but not if the letter has been sent', async () => {
  const isFull = jest.spyOn(plainStore, 'set').mockRejectedValue(new Error('The disk is full'));
  const outcome = letters.add({ to: 'Anna', text: 'Hello' }, 'It waits.');
  await settled();
  // The answer comes although nothing could be stored. The letter no longer needs keeping, so a
  // toast would only alarm the member.
  chatServer.say('got', posted()[0].number);
  await outcome;
  expect(mockToast).not.toHaveBeenCalled();

  chatServer.cut();
  // Without a connection the letter depends on the storage, so the failed write now matters and
  // replaces the text given here.
  await letters.add({ to: 'Anna', text: 'Hello' }, 'It waits.');
  expect(mockToast.mock.lastCall).toEqual([expect.stringContaining("can't be kept")]);
  isFull.mockRestore();
  await letters.add({ to: 'Anna', text: 'Hello' }, 'It waits.');
  expect(mockToast.mock.lastCall).toEqual(['It waits.']);
});
