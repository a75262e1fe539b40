/*
 * Runs the app's chat code against a fake socket server, a stubbed `fetch` and the app's own
 * storage calls, and checks what is stored, shown and sent. An event usually enters through `say`,
 * which lets the app store it and refresh the chat list; results are then read back with
 * `readPage`, the store and the log `chatServer.sent`. That log, `history` and `status` are shared
 * by the tests, so each test starts with a fresh login, which empties the log. The timers are
 * fake: delayed work runs only when a test advances the clock, and tests about overlapping work
 * call `chatServer.say` directly instead of waiting.
 */
import { AppState } from 'react-native';

import { openDatabase } from '@/platform/storage/database';

import { chatServer } from '../../__tests__/chatServer';
import { ManageData } from '../../connection/ManageData';
import { beginLogin, endLogin } from '../../connection/session';
import { storage } from '../../device/storage';
import type { ChatMessageRow, ChatPartner } from '../../records/chat';
import { change, current, Store } from '../../store/Store';
import { followChats, showChats } from '../changes';
import { limitUnread } from '../database';
import { deleteMessages } from '../deleting';
import { viewChat } from '../inView';
import { unsentMessages } from '../outgoing';
import { readPage } from '../reading';
import { readUpTo } from '../receipts';
import { storeChatList } from '../sync';
import { newId, sendmessage } from '../writing';

// Gives the app's socket code the same module that is imported above as `chatServer`, so what a
// test says there reaches the app, and what the app emits can be looked up in `chatServer.sent`.
jest.mock('socket.io-client', () => jest.requireActual('../../__tests__/chatServer'));
/**
 * Jest moves `jest.mock` calls above the other statements and lets their factories use outer
 * variables only if the names begin with `mock`. The arrow function below reads `mockToast` only
 * when a toast is shown, when the constant has its value.
 */
const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/screen/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

const ME = 1;
const daniel: ChatPartner = { user_id: 2, full_name: 'Daniel Osei', profile_image: 'daniel.jpg' };
const CHAT = 'chat-of-us';

/** The server's answer to the request for all conversations. */
let history: object[] = [];
/**
 * This is a field in the body of the answer. `beforeEach` resets `history` but not this, so a test
 * that changes it has to set it back to 200.
 */
let status = 200;
// Both variables are read when the request is made, so a test has to set them before the download
// starts. Turning them into JSON also drops fields that are undefined, as a real answer would.
globalThis.fetch = jest.fn(async () => ({
  text: async () => JSON.stringify({ status, data: history }),
})) as never;

const LATER_FOR_ALL = 'Deleted for you, and for everyone once you are connected again.';

/** Resolves when the app has done everything that it can do without waiting. */
const settled = () => jest.advanceTimersByTimeAsync(0);

/**
 * Follows a login to the point where the chats are stored and the server's list of deletions, here
 * empty, has come in. The id is set before the connection is accepted, because the app needs it to
 * send in the member's name.
 */
async function signIn(id: number) {
  await beginLogin(`token of ${id}`);
  ManageData.LoginUserID = id;
  chatServer.accept();
  await storeChatList();
  await settled();
  chatServer.say('get_deleted_msgs_listner', { msg_deleted: [] });
  await settled();
  // Forgets what the login itself has sent, so that tests can compare exact numbers of requests.
  chatServer.sent = [];
}

// The fake timers have to be installed before the login, or timers that the login starts would run
// on the real clock.
beforeEach(async () => {
  jest.useFakeTimers();
  mockToast.mockClear();
  history = [];
  await signIn(ME);
});
// Unsent messages are discarded here so that they can't be sent in the next test. Tests that end a
// login themselves leave this option out.
afterEach(() => endLogin({ discardsUnsent: true }));

/** A message of Daniel. `timestamp` is in seconds. */
const heard = (message_id: string, timestamp: number, more = {}) => ({
  chat_id: CHAT,
  message_id,
  timestamp,
  message: message_id,
  message_type: '1',
  sender_id: 2,
  receiver_id: ME,
  Sharedmessage: [],
  ...more,
});

/** The whole conversation with Daniel, as the server sends it. */
const summary = (unreadCount: number, all: object[]) => ({
  chat_id: CHAT,
  sender_id: ME,
  receiver_id: 2,
  unreadCount,
  createdAt: 50,
  messages: all,
  receiver_info: { sender_name: 'Daniel Osei', user_image: '' },
});

/**
 * Waits until the event has been handled and then refreshes the list, so `list()` is up to date
 * afterwards. Use `chatServer.say` instead where the next event has to arrive before this one has
 * been stored.
 */
async function say(event: string, payload: unknown) {
  chatServer.say(event, payload);
  await settled();
  await showChats();
}

const list = () => current('CHAT_LIST_ITEMS_STATE_CHANGE') ?? [];
/**
 * `readPage` gives the newest messages first; this turns them round, so expectations read from old
 * to new. It covers just the newest page, which holds 20 messages.
 */
const messages = async (code = CHAT) =>
  (await readPage(code)).map(({ message }) => message).reverse();
/** All messages, the newest first, as a conversation reads them page by page. */
async function allMessages() {
  // The last message of a page, its oldest, marks where the next page begins. The limit of 10
  // pages ends the loop with a failed expectation if that mark ever stops moving on.
  const shown: ChatMessageRow[] = [];
  let page = await readPage(CHAT);
  for (let pages = 0; page.length > 0 && pages < 10; pages++) {
    shown.push(...page);
    page = await readPage(CHAT, page.at(-1));
  }
  return shown;
}
const states = async () => (await readPage(CHAT)).map(({ send_status }) => send_status).reverse();
/**
 * The payloads of one kind of event, in the order in which they were sent since the log was last
 * emptied.
 */
const sent = (event: string) =>
  chatServer.sent.filter((entry) => entry.event === event).map(({ data }) => data);

test('messages that arrive late, twice or in a wrong order are shown once, in the right order', async () => {
  await say('messageAdded', heard('second', 200));
  // The three entries differ in form: one has its time as a string in `timestamps`, one repeats a
  // stored message, and one has an empty `message_type`, so that `chat_type` counts. Three
  // different messages remain, hence an unread count of 3.
  await say('shrink_msgs_listner', [
    heard('first', 0, { timestamp: undefined, timestamps: '100' }),
    heard('second', 200),
    heard('picture', 150, { message_type: '', chat_type: '5' }),
  ]);
  expect(await messages()).toEqual(['first', 'picture', 'second']);
  expect(list()).toMatchObject([
    { last_message: 'second', last_msg_time_stamp: 200, unread_count: '3' },
  ]);
  // Sets the count to 0, so that the 1 below can only come from the next message. That one has its
  // type as a number and is listed as “Attachment” instead of by its file name.
  await limitUnread([{ code: CHAT, atMost: 0 }]);
  await say('messageAdded', heard('a.jpg', 300, { message_type: 5 }));
  expect(list()).toMatchObject([{ last_message: 'Attachment', unread_count: '1' }]);
});

test('messages of the same second have the same order on both phones, on all pages', async () => {
  sendmessage(daniel, 'own');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  // With equal times the id decides. The ids 100 to 124 sort before the id that the app gives its
  // own message, and 900 to 924 after it. The 51 messages fill pages of 20, 20 and 11, so page
  // borders fall within the same second. The own message isn't unread, which leaves 50.
  const before = Array.from({ length: 25 }, (_, index) => `${100 + index}`);
  const after = Array.from({ length: 25 }, (_, index) => `${900 + index}`);
  const news = [...after, ...before].map((id) => heard(id, 1000));
  await say('shrink_msgs_listner', news);
  // The answer to the own message comes last.
  await say('sent', { chat_id: CHAT, message_id, timestamp: 1000 });
  const shown = await allMessages();
  expect(shown.map(({ message }) => message).reverse()).toEqual([...before, 'own', ...after]);
  expect(list()).toMatchObject([{ last_message: '924', unread_count: '50' }]);
});

test('messages with an impossible time, or with half an emoji or a null character in their ids, hide no others', async () => {
  // A whole page of the same second.
  const odd = Array.from({ length: 25 }, (_, index) => `\ud83d${10 + index}\0`);
  const news = [heard('old', 100), ...odd.map((id) => heard(id, 200, { message: 'odd' }))];
  await say('shrink_msgs_listner', [...news, heard('new', 2 ** 60)]);
  expect(list()).toMatchObject([{ last_message: 'new', unread_count: '27' }]);
  const shown = await allMessages();
  expect(shown.map(({ message }) => message)).toEqual(['new', ...odd.map(() => 'odd'), 'old']);

  // The ids have to work in both directions: the server deletes `odd[0]` by the id it sent, and
  // the other 24 are deleted by the ids read back from the database. `shown` has “new” at 0 and
  // `odd[0]` at 25, so the slice from 1 to 24 holds exactly those.
  await say('msg_deleted', { msg_unique_id: odd[0] });
  void deleteMessages(shown.slice(1, 25).map(({ message_id }) => message_id));
  await settled();
  expect(await messages()).toEqual(['old', 'new']);
});

test('an own message moves to the time that the server has given it', async () => {
  await say('messageAdded', heard('a', 100));
  sendmessage(daniel, 'own');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  // This answer has no time, so the message stays where the phone's own clock has put it, after
  // “a”. The list below gives it the time 50, which moves it before “a” at 100.
  await say('sent', { chat_id: CHAT, message_id });
  expect(await messages()).toEqual(['a', 'own']);
  const own = heard(String(message_id), 50, { sender_id: ME, receiver_id: 2 });
  await say('chat_list_listner', [summary(1, [own, heard('a', 100)])]);
  expect(await messages()).toEqual(['own', 'a']);
  expect(list()).toMatchObject([{ last_message: 'a', unread_count: '1' }]);
});

test('the ids of messages that are written within a second are in order', () => {
  // The fake clock stands still during the loop, so the time alone can't put the ids in order. The
  // changing argument, from 1 to 12, shows that it doesn't upset the order either. `sort()`
  // compares the ids as text, as the order within a second requires.
  const ids = Array.from({ length: 1000 }, (_, index) => newId((index % 12) + 1));
  expect([...ids].sort()).toEqual(ids);
});

test('many messages that arrive at once are stored together, and in order with other events', async () => {
  const shows = jest.fn(async () => undefined);
  const stop = followChats(shows);
  const own = { sender_id: ME, receiver_id: 2 };
  // Nothing is awaited between these events, so they pile up while the first is being handled.
  // Fewer than 10 refreshes for more than 150 events show that they were stored in groups.
  for (let index = 0; index < 150; index++) {
    chatServer.say('messageAdded', heard(`${1000 + index}`, 100 + index, own));
  }
  chatServer.say('delivered', { chat_id: CHAT });
  chatServer.say('messageAdded', heard('later', 300, own));
  await say('msg_deleted', { msg_unique_id: '1149' });
  stop();
  expect(shows.mock.calls.length).toBeLessThan(10);
  // “delivered” came after the first 150 messages but before “later”, and grouping must not change
  // that. Once 1149 is deleted, the newest page holds 1130 to 1148, which are 19 delivered
  // messages, and “later”, which is still in state 1.
  expect(await states()).toEqual([...Array.from({ length: 19 }, () => 2), 1]);
  expect((await messages()).slice(-2)).toEqual(['1148', 'later']);
});

test('the downloaded history is added to messages that have already arrived, with their unread counts', async () => {
  await endLogin();
  const old = [heard('old', 50, { send_status: 3 }), heard('new', 60, { send_status: 1 })];
  const own = heard('own', 55, { sender_id: ME, receiver_id: 2, send_status: 2 });
  history = [summary(1, [old[0], own, old[1]])];
  await beginLogin('token');
  ManageData.LoginUserID = ME;
  // The download is started but not awaited, so that “live” arrives before the history has been
  // stored.
  const download = storeChatList();
  chatServer.accept();
  chatServer.sent = [];
  chatServer.say('messageAdded', heard('live', 70));
  await download;
  await settled();
  expect(await messages()).toEqual(['old', 'own', 'new', 'live']);
  // The partner may have read messages during the download.
  expect(sent('get_shrinkRead')).toHaveLength(1);
  // Messages of the partner are stored with state 3, whatever the server says: “new” came with 1.
  // The own message keeps its 2. The unread count of 2 is the server's 1 for the history plus 1
  // for “live”.
  expect(await states()).toEqual([3, 2, 3, 3]);
  expect(list()).toMatchObject([{ other_party_full_name: 'Daniel Osei', unread_count: '2' }]);
  expect(await storage.read('isNewDeviceSync')).toBe('yes');
});

test('an empty list counts as “no chats” only when all chats have been downloaded and shown', async () => {
  await endLogin();
  jest.mocked(fetch).mockRejectedValueOnce(new Error('No line'));
  await signIn(ME);
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(false);
  const shown: number[] = [];
  // Notes the length of the list at each change of the store while the flag is set. The first
  // number has to be 1: if the flag were set before the list, the screen would briefly say that
  // there are no chats.
  const stop = Store.subscribe(
    () => void (current('CHAT_SYNC_FROM_SERVER_DONE') && shown.push(list().length)),
  );
  await say('chat_list_listner', [summary(0, [heard('old', 50)])]);
  stop();
  expect(shown[0]).toBe(1);
});

test('if the download fails, an empty list counts as “no chats” only after the server has sent one', async () => {
  await endLogin();
  status = 400;
  await signIn(ME);
  // The failed download has already read the 400. The value is set back before the expectations,
  // so that a failure there doesn't affect later tests.
  status = 200;
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(false);
  await say('chat_list_listner', []);
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(true);
});

test('chats that the browser has dropped are downloaded again, and new messages are still stored', async () => {
  history = [summary(0, [heard('old', 50)])];
  await say('chat_list_listner', history);
  expect(await messages()).toEqual(['old']);
  const database = await openDatabase('vellora_chat');
  // Dropping the tables under the running app imitates a browser that clears its storage. “old”
  // can then come back only from `history`, and “new” has to be stored in the tables that are made
  // again.
  for (const table of ['chat_list', 'chat_list_meta']) await database.run(`DROP TABLE ${table}`);
  await say('messageAdded', heard('new', 60));
  expect(await messages()).toEqual(['old', 'new']);
  expect(list()).toMatchObject([{ other_party_full_name: 'Daniel Osei', unread_count: '1' }]);
});

test('the downloaded chats are stored even if the device can’t create their tables at first', async () => {
  await endLogin();
  history = [summary(0, [heard('old', 50)])];
  const database = await openDatabase('vellora_chat');
  const creating = Promise.withResolvers<never>();
  // Only the first transaction gets the prepared promise; later ones use the real database. The
  // login is waiting for that promise when it is rejected, and still has to store the chats in the
  // end.
  const transaction = jest.spyOn(database, 'transaction').mockReturnValueOnce(creating.promise);
  const opened = signIn(ME);
  await settled();
  creating.reject(new Error('unable to open database file'));
  await opened;
  transaction.mockRestore();
  expect(await messages()).toEqual(['old']);
});

test('chats that are dropped while the history is being downloaded are downloaded again', async () => {
  await endLogin();
  const reply = (data: object[]) =>
    ({ text: async () => JSON.stringify({ status: 200, data }) }) as Response;
  // `arrive` lets the test decide when the first download is answered. Later requests get
  // `history` as usual.
  let arrive = (_reply: Response) => {};
  jest.mocked(fetch).mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await beginLogin('token');
  ManageData.LoginUserID = ME;
  void storeChatList();
  chatServer.accept();
  await say('messageAdded', heard('new', 60));
  const database = await openDatabase('vellora_chat');
  for (const table of ['chat_list', 'chat_list_meta']) await database.run(`DROP TABLE ${table}`);
  await showChats();
  // The first answer holds only “old”, and the stored copy of “new” went with the tables. Finding
  // both messages therefore proves a second download. `history` has to be set before the first
  // answer arrives, since that may start the second request at once.
  history = [summary(0, [heard('old', 50), heard('new', 60)])];
  arrive(reply([summary(0, [heard('old', 50)])]));
  await settled();
  expect(await messages()).toEqual(['old', 'new']);
});

test('messages that were read on another phone count as read here, and the other way round', async () => {
  const all = [heard('a', 100), heard('b', 200)];
  await say('shrink_msgs_listner', all);
  const unread = () => list().map(({ unread_count }) => unread_count);
  await say('chat_list_listner', [summary(2, all)]);
  expect(unread()).toEqual(['2']);
  // A list that includes the newest message can lower the count, from 2 to 0, but not raise it:
  // the later 1 leaves it at 0. The server then evidently doesn't know what was read here, so it
  // is told after a short delay, with “b” as the last message read.
  await say('chat_list_listner', [summary(0, all)]);
  expect(unread()).toEqual(['0']);
  await say('chat_list_listner', [summary(1, all)]);
  expect(unread()).toEqual(['0']);
  await jest.advanceTimersByTimeAsync(500);
  expect(sent('read_all_msgs')).toMatchObject([{ receiver_id: '2', last_msg_id: 'b' }]);
});

test('after a deletion, the app asks whether the messages before it were read on another phone', async () => {
  const all = [heard('a', 100), heard('b', 200)];
  await say('shrink_msgs_listner', [...all, heard('c', 300)]);
  // This list could also be older than the last message, so its number doesn't count yet.
  await say('chat_list_listner', [summary(0, all)]);
  const deleted = { msg_deleted: [{ msg_unique_id: 'c' }] };
  await say('get_deleted_msgs_listner', deleted);
  // With “c” gone, “a” and “b” are left, both unread as far as this phone knows. The earlier list
  // with 0 didn't count, so the app asks for a new one, and only once, although the same deletion
  // is reported again.
  expect(list()).toMatchObject([{ unread_count: '2' }]);
  expect(sent('chat_list')).toHaveLength(1);
  // The server names all deleted messages each time.
  await say('get_deleted_msgs_listner', deleted);
  expect(sent('chat_list')).toHaveLength(1);
  await say('chat_list_listner', [summary(0, all)]);
  expect(list()).toMatchObject([{ last_message: 'b', unread_count: '0' }]);
});

describe('after another member has signed in, the first one’s name is no longer used', () => {
  const changeMember = async () => {
    // The logout isn't awaited, so the next login begins while the first is still being ended.
    // Receipts that were waiting at that moment are the ones at risk of going out under the new
    // id.
    void endLogin();
    await beginLogin('token of 9');
    ManageData.LoginUserID = 9;
    chatServer.accept();
  };
  const told = async () => {
    // Receipts go out with a delay; other tests here see them within 500 or 1000 milliseconds. Two
    // seconds are enough for a late one to show up.
    await jest.advanceTimersByTimeAsync(2000);
    return [...sent('read_all_msgs'), ...sent('received')];
  };

  test('for receipts of messages that were read', async () => {
    readUpTo(2, { chat_unique_code: CHAT, message_id: 'a', created_at: '100' });
    await changeMember();
    expect(await told()).toEqual([]);
  });

  test('for receipts of messages that were stored', async () => {
    await say('messageAdded', heard('a', 100));
    await changeMember();
    expect(await told()).toEqual([]);
  });

  test('for receipts of messages that were still being stored', async () => {
    sendmessage(daniel, 'Hello');
    await settled();
    const [{ message_id }] = sent('sendMessage');
    const database = await openDatabase('vellora_chat');
    let goOn = () => {};
    // Keeps the database busy until `goOn` is called. The two events that follow have to wait for
    // it, so they are still being stored when the member changes.
    void database.transaction(() => new Promise<void>((end) => (goOn = end)));
    chatServer.say('messageAdded', heard('a', 100));
    chatServer.say('sent', { chat_id: CHAT, message_id });
    await settled();
    await changeMember();
    goOn();
    expect(await told()).toEqual([]);
  });
});

test('hundreds of chats and receipts take few statements, as nobody can read a conversation meanwhile', async () => {
  const database = await openDatabase('vellora_chat');
  // The real function is taken before the spy replaces it; otherwise the replacement would call
  // itself without end.
  const { transaction } = database;
  let statements = 0;
  const counted = jest.spyOn(database, 'transaction').mockImplementation((work) =>
    transaction(({ run, all }) => {
      const count = () => void (statements += 1);
      return work({
        run: (...given) => (count(), run(...given)),
        all: <Row>(...given: Parameters<typeof all>) => (count(), all<Row>(...given)),
      });
    }),
  );
  const own = { sender_id: ME, receiver_id: 2, send_status: 1 };
  const codes = Array.from({ length: 300 }, (_, index) => `chat ${index}`);
  chatServer.say(
    'chat_list_listner',
    codes.map((code) => ({
      ...summary(1, [heard(`own in ${code}`, 100, own), heard(`new in ${code}`, 200)]),
      chat_id: code,
    })),
  );
  chatServer.say(
    'shrink_delivered_listner',
    codes.map((chat_id) => ({ chat_id })),
  );
  for (const chat_unique_code of codes) {
    chatServer.say('shrink_read_listner', { chat_unique_code, last_timestamp: 100 });
  }
  await settled();
  await showChats();
  counted.mockRestore();
  // The server has sent 300 chats with 600 messages and 600 receipts. A limit of 20 statements can
  // be kept only if many rows share a statement; one statement per chat would already exceed it.
  expect(statements).toBeLessThan(20);
  expect(list()).toHaveLength(300);
  // The set shrinks equal counts to one entry, so this checks all 300 chats at once.
  expect(new Set(list().map(({ unread_count }) => unread_count))).toEqual(new Set(['1']));
  expect((await readPage('chat 299')).map(({ send_status }) => send_status)).toEqual([3, 3]);
});

test('a message that arrives while a list of chats is being stored counts as unread', async () => {
  const all = [heard('a', 100), heard('b', 200)];
  await say('shrink_msgs_listner', all);
  // Neither event is awaited, so “c” arrives while the list is being stored. The list's 0 covers
  // “a” and “b” only and must not swallow the new message.
  chatServer.say('chat_list_listner', [summary(0, all)]);
  chatServer.say('messageAdded', heard('c', 300));
  await settled();
  await showChats();
  expect(list()).toMatchObject([{ last_message: 'c', unread_count: '1' }]);
});

test('a message that arrives before an older list of chats stays unread', async () => {
  const old = heard('a', 100);
  await say('messageAdded', old);
  await limitUnread([{ code: CHAT, atMost: 0 }]);
  // “b” has the same second as “a”, so times alone can't tell whether the server knew it when it
  // made the list. What counts is that “b” isn't among the list's messages; when it is, in the
  // second list, the 0 applies.
  await say('messageAdded', heard('b', 100));
  await say('chat_list_listner', [summary(0, [old])]);
  expect(list()).toMatchObject([{ last_message: 'b', unread_count: '1' }]);
  // The member has read it on another phone.
  await say('chat_list_listner', [summary(0, [old, heard('b', 100)])]);
  expect(list()).toMatchObject([{ last_message: 'b', unread_count: '0' }]);
});

test('a message that arrives while the server is told what was read before counts as unread', async () => {
  // The risky moment lies somewhere between two steps of the app's asynchronous work. Each round
  // lets one more microtask pass before the new message arrives, from 0 to 99, and uses a chat of
  // its own, so that earlier rounds don't disturb the count.
  const moments = Array.from({ length: 100 }, (_, index) => index);
  for (const moment of moments) {
    const chat_id = `chat ${moment}`;
    const old = heard(`old ${moment}`, 100, { chat_id });
    await say('messageAdded', old);
    await limitUnread([{ code: chat_id, atMost: 0 }]);
    // The phone has read everything but the server still says 1, which is what makes the app
    // report the reading to the server.
    chatServer.say('chat_list_listner', [{ ...summary(1, [old]), chat_id }]);
    for (let turn = 0; turn < moment; turn++) await Promise.resolve();
    await say('messageAdded', heard(`new ${moment}`, 200, { chat_id }));
  }
  // Lists the chats with a wrong count, so a failure shows at which moments it happens.
  expect(list().filter(({ unread_count }) => unread_count !== '1')).toEqual([]);
});

test('a list that brings nothing new isn’t stored again', async () => {
  const all = [heard('a', 100), heard('b', 200)];
  await say('chat_list_listner', [summary(2, all)]);
  const shows = jest.fn(async () => undefined);
  const stop = followChats(shows);
  const stores = async (...given: Parameters<typeof summary>) => {
    shows.mockClear();
    chatServer.say('chat_list_listner', [summary(...given)]);
    await settled();
    // Once all chats are known to be there, they are shown once more.
    return shows.mock.calls.length > 1;
  };
  // The calls run one after the other. The first repeats the known list, the second lowers the
  // count from 2 to 1 and has to be stored, and the third repeats the second.
  expect([await stores(2, all), await stores(1, all), await stores(1, all)]).toEqual([
    false,
    true,
    false,
  ]);
  stop();
  expect(list()).toMatchObject([{ unread_count: '1' }]);
});

test('writing a message doesn’t mark earlier messages of the partner as read', async () => {
  sendmessage(daniel, 'Written offline');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  await say('shrink_msgs_listner', [heard('a', 100), heard('b', 200)]);
  // The own message ends up after “a” and “b”, at 300. Having written it offline doesn't mean that
  // the member saw those two, so both stay unread.
  await say('sent', { chat_id: CHAT, message_id, timestamp: 300 });
  expect(list()).toMatchObject([{ last_message: 'Written offline', unread_count: '2' }]);
  // This own message wasn't written on this phone, so the member may have read the chat elsewhere.
  // The app finds out by asking for the list of chats.
  await say('messageAdded', heard('elsewhere', 400, { sender_id: ME, receiver_id: 2 }));
  expect(sent('chat_list')).toHaveLength(1);
});

test('a message is sent only when the app knows the id of its author', async () => {
  ManageData.LoginUserID = '';
  sendmessage(daniel, 'Hello');
  await settled();
  expect(sent('sendMessage')).toEqual([]);
  ManageData.LoginUserID = ME;
  // The id is set first, so that it is there when this change makes the app look at the waiting
  // message again. The announcement is enough; its value is null.
  change('MY_PROFILE_DATA_STATE_CHANGE', null);
  await settled();
  expect(sent('sendMessage')).toMatchObject([{ sender_id: ME, message: 'Hello' }]);
});

test.each(['sent', 'messageAdded', 'shrink_msgs_listner', 'chat_list_listner'])(
  'a message that was deleted before the server had it is deleted again after the event “%s”',
  async (event) => {
    sendmessage(daniel, 'Not for you');
    await settled();
    const [{ message_id }] = sent('sendMessage');
    void deleteMessages([String(message_id)], daniel.user_id);
    await settled();
    expect(sent('msg_delete_for_everyone')).toMatchObject([{ msg_unique_id: [message_id] }]);
    // The server has answered the deletion, but didn't have the message yet. The app must
    // therefore remember the id beyond this answer, or the message would reappear with the event
    // below.
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    // Only now has the server stored the message.
    const message = heard(String(message_id), 300, { sender_id: ME, receiver_id: 2 });
    const news = {
      sent: message,
      messageAdded: message,
      shrink_msgs_listner: [message],
      chat_list_listner: [summary(0, [message])],
    };
    await say(event, news[event as keyof typeof news]);
    expect(sent('msg_delete_for_everyone')).toHaveLength(2);
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    expect([await messages(), current('OUTBOX_STATE_CHANGE')]).toEqual([[], []]);
    // After the second deletion has been answered, the same event must not cause a third, or the
    // app would repeat the request whenever the server mentions the message.
    await say(event, news[event as keyof typeof news]);
    expect(sent('msg_delete_for_everyone')).toHaveLength(2);
  },
);

test('a toast tells that a message was refused, unless its conversation is open', async () => {
  // The answer names the message by its id, so the one sent last is refused.
  const refused = async (text: string) => {
    sendmessage(daniel, text);
    await settled();
    await say('errorMsg', { message: 'No.', message_id: sent('sendMessage').at(-1)!.message_id });
  };
  // The conversation is opened by the partner's id as text, and `leave` closes it again. While it
  // is open, the refusal can be seen there and a toast would be superfluous.
  const leave = viewChat('2');
  await refused('Hello');
  expect(mockToast).not.toHaveBeenCalledWith('Your message to Daniel Osei was not sent.');
  leave();
  await refused('Are you there?');
  expect(mockToast).toHaveBeenCalledWith('Your message to Daniel Osei was not sent.');
});

describe('a message that is deleted without a connection', () => {
  const forAll = { msg_unique_id: ['a', 'b'], user_id: ME, receiver_id: 2 };
  const forMe = { msg_unique_id: ['c'], user_id: ME };
  const told = () => [sent('msg_delete_for_everyone'), sent('msg_delete_for_me')];

  beforeEach(async () => {
    const own = { sender_id: ME, receiver_id: 2 };
    await say('shrink_msgs_listner', [heard('a', 1, own), heard('b', 2, own), heard('c', 3)]);
    chatServer.cut();
    // With a partner's id the messages are deleted for both sides; without one, as for “c”, only
    // for this member. These become two separate requests.
    void deleteMessages(['a', 'b'], daniel.user_id);
    void deleteMessages(['c']);
    await settled();
  });

  test('disappears at once here, and for the partner as soon as there is a connection', async () => {
    expect([await messages(), told()]).toEqual([[], [[], []]]);
    // There is a single toast: the deletion that concerns only this member needs no explanation.
    expect(mockToast.mock.calls).toEqual([[LATER_FOR_ALL]]);
    chatServer.accept();
    await settled();
    expect(told()).toEqual([[forAll], [forMe]]);
    // The connection breaks before the answer, and the app is closed.
    chatServer.cut();
    // Emptying the list in memory stands for closing the app. The requests that go out on the next
    // connection can then come only from what was saved on the device.
    change('OUTBOX_STATE_CHANGE', []);
    chatServer.accept();
    await settled();
    expect(told()).toEqual([
      [forAll, forAll],
      [forMe, forMe],
    ]);
    // Two requests are open, so the server answers twice. After that a new connection must not
    // send them again: the number stays at 2.
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    chatServer.cut();
    chatServer.accept();
    await settled();
    expect([told()[0].length, current('OUTBOX_STATE_CHANGE')]).toEqual([2, []]);
  });

  test('has no effect after another member has signed in', async () => {
    await endLogin();
    await signIn(9);
    expect([told(), current('OUTBOX_STATE_CHANGE')]).toEqual([[[], []], []]);
  });
});

test('the server is told which messages were stored, but only after they were stored', async () => {
  chatServer.say('shrink_msgs_listner', [heard('a', 100)]);
  // The confirmation lets the server forget the messages, so it must not go out before they are in
  // the database. At this point they have only just arrived.
  expect(sent('delete_shrinkMsgs')).toEqual([]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(sent('delete_shrinkMsgs')).toEqual([{ user_id: ME }]);
  expect(sent('received')).toEqual([
    { chat_id: CHAT, user_id: ME, last_msg_id: 'a', last_timestamp: '100' },
  ]);
});

test('messages aren’t confirmed to the server if the connection has changed since they arrived', async () => {
  chatServer.say('shrink_msgs_listner', [heard('a', 100)]);
  // The connection changes before the message is stored. A confirmation would now reach the server
  // on a connection that didn't deliver this message, so none is sent, although the message itself
  // is kept.
  chatServer.cut();
  chatServer.accept();
  await settled();
  expect(await messages()).toEqual(['a']);
  expect(sent('delete_shrinkMsgs')).toEqual([]);
});

test('messages become delivered and then read, and never go back to an earlier state', async () => {
  const own = (id: string, time: number) => heard(id, time, { sender_id: ME, receiver_id: 2 });
  await say('shrink_msgs_listner', [own('a', 100), own('b', 200), own('c', 300)]);
  expect(await states()).toEqual([1, 1, 1]);
  await say('delivered', { chat_id: CHAT });
  // A read receipt without a time changes nothing here: “c” would otherwise end in state 3. The
  // next one reaches to 200 and so covers “a” and “b”. The last delivery receipt must not take
  // them back from 3 to 2.
  await say('read_all_msgs_listner', { chat_unique_code: CHAT });
  await say('read_all_msgs_listner', { chat_unique_code: CHAT, last_timestamp: '200' });
  await say('shrink_delivered_listner', [{ chat_id: CHAT }]);
  expect(await states()).toEqual([3, 3, 2]);
  expect(list()).toMatchObject([{ send_status: 2, unread_count: '0' }]);
});

test('a deleted message disappears, and isn’t shown if it arrives only afterwards', async () => {
  await say('messageAdded', heard('stays', 100));
  await say('messageAdded', heard('goes', 200));
  await say('msg_deleted', { msg_unique_id: 'goes' });
  // The id may be a single text or a list. “late” is deleted before it arrives, so its id has to
  // be remembered; “goes” is already gone, and naming it again does no harm.
  await say('get_deleted_msgs_listner', { msg_deleted: [{ msg_unique_id: ['late', 'goes'] }] });
  await say('messageAdded', heard('late', 300));
  expect(await messages()).toEqual(['stays']);
  expect(list()).toMatchObject([
    { last_message: 'stays', last_msg_time_stamp: 100, unread_count: '1' },
  ]);
});

test('each new partner is shown with the right name', async () => {
  chatServer.say('shrink_msgs_listner', [
    heard('a', 1),
    heard('b', 2, { chat_id: 'other', sender_id: 3 }),
  ]);
  await settled();
  // The answers don't say whom they describe, so they can be matched only by the order of the
  // requests. The newer chat, with member 3, is asked about first and gets the first name.
  for (const name of ['Grace', 'Daniel']) {
    await say('user_info', { sender_name: name, user_image: `${name}.jpg` });
  }
  expect(sent('get_u_info')).toEqual([{ user_id: '3' }, { user_id: '2' }]);
  expect(list()).toMatchObject([
    { sender_id: '3', other_party_full_name: 'Grace' },
    { sender_id: '2', other_party_profile_pic: 'Daniel.jpg' },
  ]);
});

test('the first messages to a partner are sent one after the other, and shown when the server has them', async () => {
  sendmessage(daniel, 'Hello');
  sendmessage(daniel, 'How are you?');
  await settled();
  const [first, ...others] = sent('sendMessage');
  // Without a chat code the second message has to wait: the first goes out with an empty
  // `chat_id`, and only the answer to it brings the code that the second one then uses.
  expect(others).toEqual([]);
  expect(first).toMatchObject({ chat_id: '', receiver_id: 2, message: 'Hello', message_type: '1' });
  expect([await messages(), list()]).toEqual([[], []]);

  await say('sent', { chat_id: CHAT, message_id: first.message_id, timestamp: 1000 });
  const [, second] = sent('sendMessage');
  expect(second).toMatchObject({ chat_id: CHAT, message: 'How are you?' });
  expect(await messages()).toEqual(['Hello']);
  expect(list()).toMatchObject([{ other_party_full_name: 'Daniel Osei', send_status: 1 }]);
  expect(sent('received')).toMatchObject([{ last_msg_id: first.message_id }]);
  expect(sent('unread_count')).toEqual([{ user_id: 2 }]);

  await say('delivered', { chat_id: CHAT });
  // The second message hasn't been answered yet, so the block applies to it. The first is already
  // stored and keeps its state 2.
  await say('blocked_listner', {});
  expect(unsentMessages.among(current('OUTBOX_STATE_CHANGE'))).toMatchObject([
    { state: 'refused' },
  ]);
  expect(await states()).toEqual([2]);
});

test('the next message is sent while the device is still storing the last one', async () => {
  // The code of the chat is known here, so “Two” has to wait only for the answer to “One”, not for
  // a code.
  const partner = { ...daniel, chat_unique_code: CHAT };
  const texts = () => sent('sendMessage').map(({ message }) => message);
  const accept = async (index: number) => {
    const { message_id } = sent('sendMessage')[index];
    chatServer.say('sent', { chat_id: CHAT, message_id, timestamp: 1000 + index });
    await settled();
  };
  sendmessage(partner, 'One');
  sendmessage(partner, 'Two');
  await settled();
  const database = await openDatabase('vellora_chat');
  let goOn = () => {};
  const slowly = database.transaction(() => new Promise<void>((end) => (goOn = end)));
  await accept(0);
  expect(texts()).toEqual(['One', 'Two']);
  await accept(1);
  sendmessage(partner, 'Three');
  await settled();
  expect(texts()).toEqual(['One', 'Two', 'Three']);
  // The server has two of the messages, but the database is still busy, so all three entries stay
  // saved on the device. Removing them earlier would lose accepted messages if the app were closed
  // now. Once the database goes on, only “Three”, still unanswered, is left.
  expect(await storage.keys('outbox ')).toHaveLength(3);

  goOn();
  await slowly;
  await settled();
  await showChats();
  expect(await messages()).toEqual(['One', 'Two']);
  expect(await storage.keys('outbox ')).toHaveLength(1);
});

test('messages that the device has no space for are sent once, and shown until the app is closed or they are deleted', async () => {
  const database = await openDatabase('vellora_chat');
  // The trigger makes each insert into this table fail like a full disk, while reading still
  // works.
  await database.run(`CREATE TRIGGER full BEFORE INSERT ON chat_list_meta
    BEGIN SELECT RAISE(FAIL, 'database or disk is full'); END`);
  for (const text of ['Hello', 'How are you?']) {
    sendmessage(daniel, text);
    await settled();
    const { message_id } = sent('sendMessage').at(-1)!;
    await say('sent', { chat_id: CHAT, message_id });
  }
  // A minute gives repeated attempts time to run, and none of them may send a text again.
  await jest.advanceTimersByTimeAsync(60_000);
  await database.run('DROP TRIGGER full');

  const texts = sent('sendMessage').map(({ message }) => message);
  expect(texts).toEqual(['Hello', 'How are you?']);
  expect(current('OUTBOX_STATE_CHANGE')).toMatchObject([{ state: 'sent' }, { state: 'sent' }]);
  // The messages stay visible in memory, but their saved entries are gone, so reopening the app
  // can't send them a second time.
  expect(await storage.keys('outbox ')).toEqual([]);

  chatServer.cut();
  const ids = sent('sendMessage').map(({ message_id }) => String(message_id));
  // Both messages have reached the server, so deleting them has to be requested there as well. One
  // deletion for both ids takes their place, and it waits because the connection was cut.
  await deleteMessages(ids, daniel.user_id);
  expect(current('OUTBOX_STATE_CHANGE')).toMatchObject([{ kind: 'deletion' }]);
  expect(mockToast).toHaveBeenCalledWith(LATER_FOR_ALL);
});

test('the messages of a member are deleted when another member signs in on the same phone', async () => {
  await say('messageAdded', heard('private', 100));
  // There is no `endLogin` here, so the first member's tables are still there when the next one
  // signs in. They have to be emptied then, or “private” would be shown to member 9.
  ManageData.LoginUserID = '';
  // The app was closed before the tables were dropped.
  await beginLogin('token of another');
  ManageData.LoginUserID = 9;
  await storeChatList();
  await say('messageAdded', heard('for 9', 200, { receiver_id: 9 }));
  expect(await messages()).toEqual(['for 9']);
});

test('a message that arrives while the chats are being opened isn’t stored for the next member', async () => {
  await endLogin();
  await beginLogin('token');
  ManageData.LoginUserID = ME;
  void storeChatList();
  // The chats of the first member are still being opened, so the message has to wait. Logout and
  // the next login follow without a pause, and when the waiting work goes on it must notice that
  // its member has gone.
  chatServer.say('messageAdded', heard('private', 100));
  void endLogin();
  void beginLogin('token of another');
  ManageData.LoginUserID = 9;
  void showChats();
  await settled();
  expect(await messages()).toEqual([]);
});

test('missed messages are requested soon when the app is opened, also if the clock was set back', async () => {
  // Moves the clock back without running any timers. If the app only compared the present time
  // with that of its last request, it would find a negative interval and could wait minutes
  // longer.
  jest.setSystemTime(Date.now() - 5 * 60_000);
  AppState.currentState = 'active';
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  // Nothing else reports a change of state here, so the test calls the registered listeners
  // itself, after setting the state that they may look up.
  listeners.forEach(([, listener]) => listener('active'));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sent('get_shrinkMsgs')).toHaveLength(1);
});
