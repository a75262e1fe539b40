import { chatServer } from '../../__tests__/chatServer';
import { ManageData } from '../../connection/ManageData';
import { beginLogin, endLogin } from '../../connection/session';
import { storage } from '../../device/storage';
import type { ChatMessageRow, ChatPartner } from '../../records/chat';
import { change, current, Store } from '../../store/Store';
import { followChats, showChats, updateUnreadCount } from '../database';
import { deleteMessages } from '../deleting';
import { viewChat } from '../inView';
import { unsentMessages } from '../outgoing';
import { readPage } from '../reading';
import { storeChatList } from '../sync';
import { newId, sendmessage } from '../writing';

jest.mock('socket.io-client', () => jest.requireActual('../../__tests__/chatServer'));
const mockToast = jest.fn((_text: string) => true);
jest.mock('@/platform/nativeToast', () => ({
  showNativeToast: (text: string) => mockToast(text),
}));

const ME = 1;
const daniel: ChatPartner = { user_id: 2, full_name: 'Daniel Osei', profile_image: 'daniel.jpg' };
const CHAT = 'chat-of-us';

/** What the server answers to the question for all conversations. */
let history: object[] = [];
let status = 200;
globalThis.fetch = jest.fn(async () => ({
  text: async () => JSON.stringify({ status, data: history }),
})) as never;

const settled = () => new Promise((resolve) => setTimeout(resolve, 30));

async function signIn(id: number) {
  await beginLogin(`token of ${id}`);
  ManageData.LoginUserID = id;
  chatServer.accept();
  await storeChatList();
  await settled();
  chatServer.say('get_deleted_msgs_listner', { msg_deleted: [] });
  await settled();
  chatServer.sent = [];
}

beforeEach(async () => {
  mockToast.mockClear();
  history = [];
  await signIn(ME);
});
afterEach(() => endLogin({ discardsUnsent: true }));
// What was stored is acknowledged a second later.
afterAll(() => new Promise((end) => setTimeout(end, 1000)));

/** A message of Daniel's, written in the given second. */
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

/** The whole conversation with Daniel, as the server tells of it. */
const summary = (unreadCount: number, all: object[]) => ({
  chat_id: CHAT,
  sender_id: ME,
  receiver_id: 2,
  unreadCount,
  createdAt: 50,
  messages: all,
  receiver_info: { sender_name: 'Daniel Osei', user_image: '' },
});

async function say(event: string, payload: unknown) {
  chatServer.say(event, payload);
  await settled();
  await showChats();
}

const list = () => current('CHAT_LIST_ITEMS_STATE_CHANGE') ?? [];
const messages = async (code = CHAT) =>
  (await readPage(code)).map(({ message }) => message).reverse();
const states = async () => (await readPage(CHAT)).map(({ send_status }) => send_status).reverse();
const sent = (event: string) =>
  chatServer.sent.filter((entry) => entry.event === event).map(({ data }) => data);

test('whatever comes late, twice or in any order stands once, where it belongs', async () => {
  await say('messageAdded', heard('second', 200));
  await say('shrink_msgs_listner', [
    heard('first', 0, { timestamp: undefined, timestamps: '100' }),
    heard('second', 200),
    heard('picture', 150, { message_type: '', chat_type: '5' }),
  ]);
  expect(await messages()).toEqual(['first', 'picture', 'second']);
  expect(list()).toMatchObject([
    { last_message: 'second', last_msg_time_stamp: 200, unread_count: '3' },
  ]);
  await updateUnreadCount(CHAT, 0);
  await say('messageAdded', heard('a.jpg', 300, { message_type: 5 }));
  expect(list()).toMatchObject([{ last_message: 'Attachment', unread_count: '1' }]);
});

test('what was written in one second stands in the same order on both phones, page by page', async () => {
  sendmessage(daniel, 'own');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  const before = Array.from({ length: 25 }, (_, index) => `${100 + index}`);
  const after = Array.from({ length: 25 }, (_, index) => `${900 + index}`);
  const news = [...after, ...before].map((id) => heard(id, 1000));
  await say('shrink_msgs_listner', news);
  // The answer comes last.
  await say('sent', { chat_id: CHAT, message_id, timestamp: 1000 });
  const shown: ChatMessageRow[] = [];
  for (let page = await readPage(CHAT); page.length > 0;) {
    shown.push(...page);
    page = await readPage(CHAT, page.at(-1));
  }
  expect(shown.map(({ message }) => message).reverse()).toEqual([...before, 'own', ...after]);
  expect(list()).toMatchObject([{ last_message: '924', unread_count: '50' }]);
});

test('an own message moves to the second that the server has put it in', async () => {
  await say('messageAdded', heard('a', 100));
  sendmessage(daniel, 'own');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  await say('sent', { chat_id: CHAT, message_id });
  expect(await messages()).toEqual(['a', 'own']);
  const own = heard(String(message_id), 50, { sender_id: ME, receiver_id: 2 });
  await say('chat_list_listner', [summary(1, [own, heard('a', 100)])]);
  expect(await messages()).toEqual(['own', 'a']);
  expect(list()).toMatchObject([{ last_message: 'a', unread_count: '1' }]);
});

test('what one member writes within a second stays in order', () => {
  const ids = Array.from({ length: 1000 }, (_, index) => newId((index % 12) + 1));
  expect([...ids].sort()).toEqual(ids);
});

test('many messages that come at once are stored together, and in order with all else', async () => {
  const shows = jest.fn(async () => undefined);
  const stop = followChats(shows);
  const own = { sender_id: ME, receiver_id: 2 };
  for (let index = 0; index < 150; index++) {
    chatServer.say('messageAdded', heard(`${1000 + index}`, 100 + index, own));
  }
  chatServer.say('delivered', { chat_id: CHAT });
  chatServer.say('messageAdded', heard('later', 300, own));
  await say('msg_deleted', { msg_unique_id: '1149' });
  stop();
  expect(shows.mock.calls.length).toBeLessThan(10);
  expect(await states()).toEqual([...Array.from({ length: 19 }, () => 2), 1]);
  expect((await messages()).slice(-2)).toEqual(['1148', 'later']);
});

test('a history is added to what has come before it, and says what was read', async () => {
  await endLogin();
  const old = [heard('old', 50, { send_status: 3 }), heard('new', 60, { send_status: 1 })];
  const own = heard('own', 55, { sender_id: ME, receiver_id: 2, send_status: 2 });
  history = [summary(1, [old[0], own, old[1]])];
  await beginLogin('token');
  ManageData.LoginUserID = ME;
  const download = storeChatList();
  chatServer.accept();
  chatServer.sent = [];
  chatServer.say('messageAdded', heard('live', 70));
  await download;
  await settled();
  expect(await messages()).toEqual(['old', 'own', 'new', 'live']);
  // The partner may have read something while it was on its way.
  expect(sent('get_shrinkRead')).toHaveLength(1);
  expect(await states()).toEqual([3, 2, 3, 3]);
  expect(list()).toMatchObject([{ other_party_full_name: 'Daniel Osei', unread_count: '2' }]);
  expect(await storage.read('isNewDeviceSync')).toBe('yes');
});

test('only a device that has all chats, and shows them, says that there are none', async () => {
  await endLogin();
  jest.mocked(fetch).mockRejectedValueOnce(new Error('No line'));
  await signIn(ME);
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(false);
  const shown: number[] = [];
  const stop = Store.subscribe(
    () => void (current('CHAT_SYNC_FROM_SERVER_DONE') && shown.push(list().length)),
  );
  await say('chat_list_listner', [summary(0, [heard('old', 50)])]);
  stop();
  expect(shown[0]).toBe(1);
});

test('nobody says that there are no chats before the server has', async () => {
  await endLogin();
  status = 400;
  await signIn(ME);
  status = 200;
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(false);
  await say('chat_list_listner', []);
  expect(current('CHAT_SYNC_FROM_SERVER_DONE')).toBe(true);
});

test('what was read on another phone is read here, and the other way round', async () => {
  const all = [heard('a', 100), heard('b', 200)];
  await say('shrink_msgs_listner', all);
  const unread = () => list().map(({ unread_count }) => unread_count);
  await say('chat_list_listner', [summary(2, all)]);
  expect(unread()).toEqual(['2']);
  await say('chat_list_listner', [summary(0, all)]);
  expect(unread()).toEqual(['0']);
  await say('chat_list_listner', [summary(1, all)]);
  expect(unread()).toEqual(['0']);
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(sent('read_all_msgs')).toMatchObject([{ receiver_id: '2', last_msg_id: 'b' }]);
});

test('who has written last hasn’t read what came before it', async () => {
  sendmessage(daniel, 'Written offline');
  await settled();
  const [{ message_id }] = sent('sendMessage');
  await say('shrink_msgs_listner', [heard('a', 100), heard('b', 200)]);
  await say('sent', { chat_id: CHAT, message_id, timestamp: 300 });
  expect(list()).toMatchObject([{ last_message: 'Written offline', unread_count: '2' }]);
  await say('messageAdded', heard('elsewhere', 400, { sender_id: ME, receiver_id: 2 }));
  expect(sent('chat_list')).toHaveLength(1);
});

test('a message goes out in its author’s name, also where that is known only later', async () => {
  ManageData.LoginUserID = '';
  sendmessage(daniel, 'Hello');
  await settled();
  expect(sent('sendMessage')).toEqual([]);
  ManageData.LoginUserID = ME;
  Store.dispatch(change('MY_PROFILE_DATA_STATE_CHANGE', null));
  await settled();
  expect(sent('sendMessage')).toMatchObject([{ sender_id: ME, message: 'Hello' }]);
});

test.each(['sent', 'messageAdded', 'shrink_msgs_listner', 'chat_list_listner'])(
  'a message that was taken back before the server had it is taken back again at “%s”',
  async (event) => {
    sendmessage(daniel, 'Not for you');
    await settled();
    const [{ message_id }] = sent('sendMessage');
    void deleteMessages([String(message_id)], daniel.user_id);
    await settled();
    expect(sent('msg_delete_for_everyone')).toMatchObject([{ msg_unique_id: [message_id] }]);
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    // The server has taken it in only now.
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
    await say(event, news[event as keyof typeof news]);
    expect(sent('msg_delete_for_everyone')).toHaveLength(2);
  },
);

test('who has left a conversation hears that a message there was refused', async () => {
  const refused = async (text: string) => {
    sendmessage(daniel, text);
    await settled();
    await say('errorMsg', { message: 'No.', message_id: sent('sendMessage').at(-1)!.message_id });
  };
  const leave = viewChat('2');
  await refused('Hello');
  expect(mockToast).not.toHaveBeenCalledWith('Your message to Daniel Osei was not sent.');
  leave();
  await refused('Are you there?');
  expect(mockToast).toHaveBeenCalledWith('Your message to Daniel Osei was not sent.');
});

describe('what is deleted without a connection', () => {
  const forAll = { msg_unique_id: ['a', 'b'], user_id: ME, receiver_id: 2 };
  const forMe = { msg_unique_id: ['c'], user_id: ME };
  const told = () => [sent('msg_delete_for_everyone'), sent('msg_delete_for_me')];

  beforeEach(async () => {
    const own = { sender_id: ME, receiver_id: 2 };
    await say('shrink_msgs_listner', [heard('a', 1, own), heard('b', 2, own), heard('c', 3)]);
    chatServer.cut();
    void deleteMessages(['a', 'b'], daniel.user_id);
    void deleteMessages(['c']);
    await settled();
  });

  test('is gone here, and for the others once the server has heard of it', async () => {
    expect([await messages(), told()]).toEqual([[], [[], []]]);
    expect(mockToast.mock.calls).toEqual([
      ['Deleted for you, and for everyone once you are connected again.'],
    ]);
    chatServer.accept();
    await settled();
    expect(told()).toEqual([[forAll], [forMe]]);
    // The line breaks before the answer, and the app is closed.
    chatServer.cut();
    Store.dispatch(change('OUTBOX_STATE_CHANGE', []));
    chatServer.accept();
    await settled();
    expect(told()).toEqual([
      [forAll, forAll],
      [forMe, forMe],
    ]);
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    await say('get_deleted_msgs_listner', { msg_deleted: [] });
    chatServer.cut();
    chatServer.accept();
    await settled();
    expect([told()[0].length, current('OUTBOX_STATE_CHANGE')]).toEqual([2, []]);
  });

  test('is nothing to the next member on this phone', async () => {
    await endLogin();
    await signIn(9);
    expect([told(), current('OUTBOX_STATE_CHANGE')]).toEqual([[[], []], []]);
  });
});

test('the server hears of what was stored, and of nothing else', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const turn = async () => {
    for (let i = 0; i < 200; i++) await new Promise((resolve) => setImmediate(resolve));
    jest.advanceTimersByTime(1000);
  };
  chatServer.say('shrink_msgs_listner', [heard('a', 100)]);
  expect(sent('delete_shrinkMsgs')).toEqual([]);
  await turn();
  expect(sent('delete_shrinkMsgs')).toEqual([{ user_id: ME }]);
  expect(sent('received')).toEqual([
    { chat_id: CHAT, user_id: ME, last_msg_id: 'a', last_timestamp: '100' },
  ]);
  jest.useRealTimers();
});

test('an answer that outlives its connection says nothing about the next one', async () => {
  chatServer.say('shrink_msgs_listner', [heard('a', 100)]);
  chatServer.cut();
  chatServer.accept();
  await settled();
  expect(await messages()).toEqual(['a']);
  expect(sent('delete_shrinkMsgs')).toEqual([]);
});

test('receipts raise what they are about, and nothing falls back', async () => {
  const own = (id: string, time: number) => heard(id, time, { sender_id: ME, receiver_id: 2 });
  await say('shrink_msgs_listner', [own('a', 100), own('b', 200), own('c', 300)]);
  expect(await states()).toEqual([1, 1, 1]);
  await say('delivered', { chat_id: CHAT });
  await say('read_all_msgs_listner', { chat_unique_code: CHAT });
  await say('read_all_msgs_listner', { chat_unique_code: CHAT, last_timestamp: '200' });
  await say('shrink_delivered_listner', [{ chat_id: CHAT }]);
  expect(await states()).toEqual([3, 3, 2]);
  expect(list()).toMatchObject([{ send_status: 2, unread_count: '0' }]);
});

test('what was deleted is gone, also where it comes only afterwards', async () => {
  await say('messageAdded', heard('stays', 100));
  await say('messageAdded', heard('goes', 200));
  await say('msg_deleted', { msg_unique_id: 'goes' });
  await say('get_deleted_msgs_listner', { msg_deleted: [{ msg_unique_id: ['late', 'goes'] }] });
  await say('messageAdded', heard('late', 300));
  expect(await messages()).toEqual(['stays']);
  expect(list()).toMatchObject([
    { last_message: 'stays', last_msg_time_stamp: 100, unread_count: '1' },
  ]);
});

test('each new partner gets their own name', async () => {
  chatServer.say('shrink_msgs_listner', [
    heard('a', 1),
    heard('b', 2, { chat_id: 'other', sender_id: 3 }),
  ]);
  await settled();
  for (const name of ['Grace', 'Daniel']) {
    await say('user_info', { sender_name: name, user_image: `${name}.jpg` });
  }
  expect(sent('get_u_info')).toEqual([{ user_id: '3' }, { user_id: '2' }]);
  expect(list()).toMatchObject([
    { sender_id: '3', other_party_full_name: 'Grace' },
    { sender_id: '2', other_party_profile_pic: 'Daniel.jpg' },
  ]);
});

test('first messages go one at a time, and count as sent when the server has them', async () => {
  sendmessage(daniel, 'Hello');
  sendmessage(daniel, 'How are you?');
  await settled();
  const [first, ...others] = sent('sendMessage');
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
  await say('blocked_listner', {});
  expect(unsentMessages.among(current('OUTBOX_STATE_CHANGE'))).toMatchObject([
    { state: 'refused' },
  ]);
  expect(await states()).toEqual([2]);
});

test('nothing of a member is left for the next one on this phone', async () => {
  await say('messageAdded', heard('private', 100));
  ManageData.LoginUserID = '';
  // The app was closed before the tables were dropped.
  await beginLogin('token of another');
  ManageData.LoginUserID = 9;
  await storeChatList();
  await say('messageAdded', heard('for 9', 200, { receiver_id: 9 }));
  expect(await messages()).toEqual(['for 9']);
});
