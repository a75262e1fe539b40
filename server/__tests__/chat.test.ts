/*
 * Exercises the chat between two members over live sockets, with one test that works directly on
 * the stored conversation. A message goes from the writer to the server, is confirmed with `sent`,
 * and then either reaches the reader at once or waits until it is fetched. The tests lean on the
 * order of events: an answer on a socket also shows that the server has dealt with what was sent
 * on it before. Blocking, unfriending and privacy settings are changed by ordinary requests in
 * between.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Socket } from 'socket.io-client';

import { addMessage, conversationOf, readUpTo } from '../chat/conversations.ts';
import { heard, signIn } from './community.ts';

type Caller = ReturnType<typeof signIn>;
type Message = Record<string, unknown> & { message_id: string };

/**
 * The listener is set up before the event is sent, so that even an immediate answer is caught.
 */
const ask = async <Answer>(socket: Socket, event: string, data: object, answer: string) => {
  const reply = heard(socket, answer) as Promise<Answer>;
  socket.emit(event, data);
  return reply;
};

/**
 * An empty chat_id is enough for a first message, as the server answers with the id of the
 * conversation. Values in `more` come last and replace the defaults.
 */
const messageTo = (to: Caller, message_id: string, more = {}) => ({
  chat_id: '',
  chat_type: '1',
  receiver_id: to.id,
  message_id,
  message: 'Hello',
  message_type: '1',
  ...more,
});

/**
 * Returns the ids of the waiting messages in the order in which the server sends them. Fetching
 * doesn't remove them; they wait until they are confirmed. Some tests call this only to be sure
 * that earlier events have been handled.
 */
const fetchMail = async (socket: Socket) =>
  (await ask<Message[]>(socket, 'get_shrinkMsgs', {}, 'shrink_msgs_listner')).map(
    ({ message_id }) => message_id,
  );

const received = (last_msg_id: string) => ({ last_msg_id });

test('a message that is sent twice is stored once, and waits until the receiver has confirmed it', async () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  const writer = await anna.connect();
  const first = await ask<Message>(writer, 'sendMessage', messageTo(ruth, 'a1'), 'sent');
  assert.equal(first.message_id, 'a1');
  assert.ok(String(first.chat_id).length > 5);
  // 'a1' is sent a second time and still gets its confirmation, but the reader below finds it only
  // once.
  for (const id of ['a1', 'a2']) {
    const again = messageTo(ruth, id, { chat_id: first.chat_id });
    assert.equal((await ask<Message>(writer, 'sendMessage', again, 'sent')).chat_id, first.chat_id);
  }

  let reader = await ruth.connect();
  assert.deepEqual(await fetchMail(reader), ['a1', 'a2']);
  reader.disconnect();
  reader = await ruth.connect();
  assert.deepEqual(await fetchMail(reader), ['a1', 'a2'], 'the first answer may have been lost');
  reader.emit('delete_shrinkMsgs', {});
  // The listener is added right after the event is sent, before an answer can come in over the
  // network.
  assert.deepEqual(await heard(writer, 'delivered'), { chat_id: first.chat_id });
  assert.deepEqual(await fetchMail(reader), []);
});

test('a new message waits while older ones are waiting, so that the order is kept', async () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  const writer = await anna.connect();
  await ask(writer, 'sendMessage', messageTo(ruth, 'early'), 'sent');
  const reader = await ruth.connect();
  const live: string[] = [];
  reader.on('messageAdded', ({ message_id }: Message) => live.push(message_id));
  // The reader is connected but hasn't fetched 'early' yet. If this message were delivered live,
  // it would appear before the older one.
  await ask(writer, 'sendMessage', messageTo(ruth, 'too early'), 'sent');
  assert.deepEqual(await fetchMail(reader), ['early', 'too early']);
  await ask(writer, 'sendMessage', messageTo(ruth, 'live'), 'sent');
  // The answer comes after the live message on the same socket, so `live` is complete when it is
  // checked.
  await fetchMail(reader);
  assert.deepEqual(live, ['live']);

  // Another tab of the same browser still needs the messages that only this tab has confirmed.
  reader.emit('delete_shrinkMsgs', {});
  reader.emit('received', received('live'));
  await fetchMail(reader);
  const tab = await ruth.connect();
  // The label shows which tab got a message. The new tab hasn't fetched its mail, so 'last' has to
  // reach it with the waiting ones and may be live only in the first tab.
  tab.on('messageAdded', ({ message_id }: Message) => live.push(`${message_id} in the tab`));
  await ask(writer, 'sendMessage', messageTo(ruth, 'last'), 'sent');
  assert.deepEqual(await fetchMail(tab), ['early', 'too early', 'live', 'last']);
  assert.deepEqual(live, ['live', 'last']);
});

test('a receipt is sent only if it is true for all messages that it counts for', async () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  const [writer, reader] = [await anna.connect(), await ruth.connect()];
  const told: string[] = [];
  writer.on('delivered', () => told.push('delivered'));
  writer.on('read_all_msgs_listner', () => told.push('read'));
  for (const id of ['1', '2']) await ask(writer, 'sendMessage', messageTo(ruth, id), 'sent');

  reader.emit('received', received('1'));
  const reading = { receiver_id: anna.id, last_msg_id: '1' };
  reader.emit('read_all_msgs', reading);
  // Waiting for this answer gives the server time to handle both events, as there is no receipt to
  // wait for.
  await fetchMail(reader);
  // Both messages have the same time, so a receipt for the first would also count for the second.
  assert.deepEqual(told, []);
  reader.emit('received', received('2'));
  await heard(writer, 'delivered');
  reader.emit('read_all_msgs', { ...reading, last_msg_id: '2' });
  await heard(writer, 'read_all_msgs_listner');
  assert.deepEqual(told, ['delivered', 'delivered', 'read']);
});

// Sorted by id the messages are 1, 2, 3, although they are added as 2, 1, 3. Reading '2' therefore
// also covers '1', and only '3' stays below status 3.
test('when a message is read, those that phones show above it are read too', () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  const one = { message_type: '1', message: 'Hello', timestamp: 100, Sharedmessage: [] };
  const add = (message_id: string) =>
    addMessage({ ...one, message_id, sender_id: anna.id, receiver_id: ruth.id });
  // They have the same time, so phones sort them by their ids.
  ['2', '1', '3'].forEach(add);
  const conversation = conversationOf(anna.id, ruth.id)!;
  readUpTo(ruth.id, conversation, '2');
  const unread = conversation.messages.filter(({ send_status }) => send_status < 3);
  assert.deepEqual(
    unread.map(({ message_id }) => message_id),
    ['3'],
  );
});

test('a message that is deleted for everyone disappears for both members, also if it still waits', async () => {
  const [anna, ruth] = [signIn('anna'), signIn('ruth')];
  const [writer, reader] = [await anna.connect(), await ruth.connect()];
  for (const id of ['1', '2', '3']) await ask(writer, 'sendMessage', messageTo(ruth, id), 'sent');
  // The reader didn't write this message, so the request must have no effect: '1' stays for both
  // members.
  reader.emit('msg_delete_for_everyone', { msg_unique_id: ['1'] });
  // Deleting for oneself leaves the message with the partner, so '3' is still in Ruth's mail and
  // history but gone from Anna's.
  writer.emit('msg_delete_for_me', { msg_unique_id: ['3'] });
  writer.emit('msg_delete_for_everyone', { msg_unique_id: ['2'] });
  assert.deepEqual(await heard(reader, 'msg_deleted'), { msg_unique_id: ['2'] });
  assert.deepEqual(await fetchMail(reader), ['1', '3'], 'only the sender can delete for everyone');

  const history = async (member: Caller) => {
    const address = `new_device?user_id=${member.id}`;
    const { data } = await member.get<{ chat_id: string; messages: Message[] }[]>(address);
    // If the conversation isn't in the list, this gives undefined and the comparison fails, rather
    // than passing as an empty history.
    return data.find(({ chat_id }) => chat_id === `chat-${anna.id}-${ruth.id}`)?.messages;
  };
  assert.deepEqual(
    (await history(ruth))?.map(({ message_id }) => message_id),
    ['1', '3'],
  );
  assert.deepEqual(
    (await history(anna))?.map(({ message_id }) => message_id),
    ['1'],
  );
});

test('blocked members can’t write to each other, and nobody can load the chats of others', async () => {
  const [anna, daniel, ruth] = [signIn('anna'), signIn('daniel'), signIn('ruth')];
  await ruth.post('acceptRejectBlockfriendRequest', { request_user_id: anna.id, status: 4 });
  const writer = await anna.connect();
  // The two sides get different answers: the blocked member hears a separate event, while the one
  // who blocked gets an error that names the other.
  await ask(writer, 'sendMessage', messageTo(ruth, '1'), 'blocked_listner');
  assert.deepEqual(await fetchMail(await ruth.connect()), []);
  const refusal = { message: 'You have blocked Anna Berg.', message_id: '2' };
  const other = await ruth.connect();
  assert.deepEqual(await ask(other, 'sendMessage', messageTo(anna, '2'), 'errorMsg'), refusal);
  assert.equal((await daniel.get(`new_device?user_id=${anna.id}`)).status, 400);
});

test('former friends can’t write to each other, but a message from before is confirmed again', async () => {
  const [anna, daniel] = [signIn('anna'), signIn('daniel')];
  const [writer, partner] = [await anna.connect(), await daniel.connect()];
  // This message is stored while they are still friends. When it is repeated at the end, it has to
  // be confirmed as known, not refused like the new ones.
  await ask(writer, 'sendMessage', messageTo(daniel, '1'), 'sent');
  await anna.post('acceptRejectBlockfriendRequest', { request_user_id: daniel.id, status: 3 });
  const refusals = [
    await ask(writer, 'sendMessage', messageTo(daniel, '2'), 'errorMsg'),
    await ask(partner, 'sendMessage', messageTo(anna, '3'), 'errorMsg'),
  ];
  assert.deepEqual(refusals, [
    { message: 'You have unfriended Daniel Osei.', message_id: '2' },
    { message: 'Anna Berg has unfriended you.', message_id: '3' },
  ]);
  // The app sends this message again because the first answer was lost.
  await ask(writer, 'sendMessage', messageTo(daniel, '1'), 'sent');
});

test('a member with an open conversation sees whether the partner is online, unless the partner hides it', async () => {
  const [anna, daniel] = [signIn('anna'), signIn('daniel')];
  const viewer = await anna.connect();
  const status = () => heard(viewer, 'onlineStatusStart') as Promise<{ online_status: unknown }>;
  viewer.emit('change_active_chat', { active_chat: daniel.id });
  // The call to `status` comes first in the list, so the viewer is already listening when the
  // partner connects.
  const [, partner] = await Promise.all([status(), daniel.connect()]);
  const question = { receiver_id: daniel.id };
  const answer = ask<object>(viewer, 'onlineStatus', question, 'onlineStatusStart');
  assert.deepEqual(await answer, { online_status: 'Online' });
  partner.disconnect();
  // Once the partner has left, the status is a number instead of 'Online'. When the partner hides
  // it, it is null.
  assert.equal(typeof (await status()).online_status, 'number');
  await daniel.post('privacySetting', { active_status: 2 });
  const hidden = ask<object>(viewer, 'onlineStatus', question, 'onlineStatusStart');
  assert.deepEqual(await hidden, { online_status: null });
  const typing: unknown[] = [];
  viewer.on('typingStarted', (news) => typing.push(news));
  const typist = await daniel.connect();
  typist.emit('typing', { receiver_id: anna.id });
  // The confirmation shows that the server has passed the typing event, and the viewer's question
  // after it shows that nothing is still on its way. Only then does an empty list prove anything.
  await ask(typist, 'sendMessage', messageTo(anna, 'typed'), 'sent');
  await ask(viewer, 'onlineStatus', question, 'onlineStatusStart');
  assert.deepEqual(typing, [], 'typing would show that the member is online');
});
