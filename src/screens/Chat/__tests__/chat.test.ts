/*
 * Checks the pure functions behind the chat screens: times and previews, the reasons against
 * writing, links in texts, and the merging of stored and unsent messages. No server or rendering
 * is involved. The helpers stored and unsent build the smallest records that the functions need,
 * and casts cover the fields left out. Several tests share the ids '1' for the member, '2' for
 * Daniel and 3 for Ruth.
 */
import type { UnsentMessage } from '@/core/chat/outgoing';
import { previewOf, gettimestamp } from '@/core/chat/texts';
import {
  type ChatListRow,
  type ChatMessageRow,
  type ChatPartner,
  partnerFrom,
  partnerIn,
  SENT,
} from '@/core/records/chat';

import { closedReason } from '../closedReason';
import { contents } from '../components/contents';
import { messageParts } from '../messageParts';
import { dayAbove, REFUSED, shownChats, unsentIn, WAITING, withUnsent } from '../messages';

/**
 * Gives seconds, as the records do. The times have no zone and are read as local time, so the
 * results don't depend on where the tests run.
 */
const at = (day: string) => Math.floor(new Date(day).getTime() / 1000);

test.each([
  ['2024-03-07T14:05:00', '14:05'],
  ['2024-03-06T23:59:59', '06 March 23:59'],
  ['2023-12-31T09:00:00', '31 December 09:00'],
])('the time %s is shown as "%s" in the list of chats', (time, expected) => {
  // The second case is only about 20 hours earlier but falls on the day before, so the date is
  // shown. The calendar day decides, not the time that has passed.
  const now = new Date('2024-03-07T20:00:00').getTime();
  expect(gettimestamp(String(at(time)), now)).toBe(expected);
  expect(gettimestamp('', now)).toBe('');
});

test('the list of chats names the type of a message that isn’t a text', () => {
  const kinds = ['1', '4', '5', '7', '8', '10'];
  const previews = ['Hello', 'Contact', 'Attachment', 'Location', 'Document', 'Audio'];
  expect(kinds.map((kind) => previewOf(kind, 'Hello'))).toEqual(previews);
});

// The first three cases set two flags each to fix which reason wins: blocked comes before
// you_blocked, that before unfriend, and that before you_unfriend. In the last one, the matrimony
// flag closes the chat even though both_friend_status is 2.
test.each([
  [{ blocked: 1, you_blocked: 1 }, /^Your account has been blocked!$/],
  [{ you_blocked: 1, unfriend: 1 }, /^You no longer want to send/],
  [{ unfriend: 1, you_unfriend: 1 }, /^This user account Ruth doesn't appear/],
  [{ you_unfriend: 1 }, /^You have stopped following\/unfriended this user's account Ruth$/],
  [{ both_friend_status: 2, matrimony_unfriend: 1 }, /^This user account Ruth/],
])('the member can’t write if the friend status is %o', (status, reason) => {
  expect(closedReason(status, 'Ruth')).toMatch(reason);
});

// A flag of 0 counts as not set, and unfriend has no effect while both_friend_status is 2.
test.each([{}, { blocked: 0 }, { both_friend_status: 2, unfriend: 1 }])(
  'the member can write if the friend status is %o',
  (status) => expect(closedReason(status, 'Ruth')).toBeUndefined(),
);

// Digits within a web address must not become a phone link of their own, and dates, times and
// plain long numbers stay text. Joining the parts must give back the exact text, so nothing is
// lost or doubled.
test.each([
  ['Call +49 (170) 123-4567.', ['sms:+491701234567']],
  ['0170 1234567 or me@example.org', ['sms:01701234567', 'mailto:me@example.org']],
  ['See example.org/1234567890', ['https://example.org/1234567890']],
  ['On 2024-12-31 at 10:30, 1200 people, no. 12345678901', []],
])('the text “%s” contains the links %o', (text, expected) => {
  const parts = messageParts(text);
  expect(parts.flatMap(({ address }) => address ?? [])).toEqual(expected);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

// The text has 150,000 characters that keep looking like the start of a phone number. A search
// that tries again from each of them over the whole rest would become very slow.
test('searching a long text for phone numbers doesn’t take long', () => {
  expect(messageParts('+1 '.repeat(50_000))).toHaveLength(1);
});

const stored = (message_id: string, time = 100) =>
  ({ message_id, created_at: String(time), sent_by: '2' }) as ChatMessageRow;

/**
 * The time of writing also serves as the message's number. The type is the number 5, while stored
 * messages carry it as a string.
 */
const unsent = (message_id: string, written: number, state: UnsentMessage['state'] = 'waiting') =>
  ({
    number: written,
    state,
    content: {
      message_id,
      written,
      message: message_id,
      message_type: 5,
      partner: { user_id: 3, full_name: 'Ruth', profile_image: '' },
    },
  }) as UnsentMessage;

// The lists run from new to old, so "below" on the screen means first in the array. Message b is
// both stored and waiting and must appear once. The third argument becomes sent_by, and the type 5
// becomes '5'.
test('a waiting message appears below all stored ones, and only once', () => {
  const shown = withUnsent([stored('b'), stored('a')], [unsent('b', 1), unsent('c', 2)], '1');
  expect(shown.map(({ message_id }) => message_id)).toEqual(['c', 'b', 'a']);
  expect(shown[0]).toMatchObject({ sent_by: '1', send_status: WAITING, type: '5' });
});

// toBe compares identity: the unchanged second message must give the very same object, or its row
// would be drawn again. The first one is copied with a new state and gets a new object.
test('waiting messages aren’t drawn again when another one has been sent', () => {
  const [first, second] = [unsent('a', 1), unsent('b', 2)];
  const before = withUnsent([], [first, second], '1');
  const after = withUnsent([], [{ ...first, state: 'sent' }, second], '1');
  expect(after[0]).toBe(before[0]);
  expect(after[1]).toMatchObject({ message_id: 'a', send_status: 1 });
});

// The loaded rows are from 300 and 200. The refused y from 250 goes between them, while z is still
// waiting and stays on top despite its 260. The refused x from 100 is older than all loaded rows,
// so it is held back while older ones exist and comes last once there are none.
test('a refused message appears at the time when it was written, if the messages of that time are loaded', () => {
  const rows = [stored('c', 300), stored('b', 200)];
  const refused = [unsent('x', 100, 'refused'), unsent('y', 250, 'refused'), unsent('z', 260)];
  const shown = (hasOlder: boolean) =>
    withUnsent(rows, refused, '1', hasOlder).map(({ message_id }) => message_id);
  expect(shown(true)).toEqual(['z', 'c', 'y', 'b']);
  expect(shown(false)).toEqual(['z', 'c', 'y', 'b', 'x']);
});

// All three ways to open a conversation start with a placeholder name and take the real one from
// the list of chats. A name that was passed along, here Dan, is kept even if the list says Daniel.
// An unknown chat code gives no partner.
test('a conversation shows the name of the partner as soon as it is known', () => {
  const row = { sender_id: '1', receiver_id: '2', my_user_id: '1', chat_unique_code: 'c' };
  const chats = (other_party_full_name: string) =>
    [{ ...row, other_party_full_name, other_party_profile_pic: '' }] as ChatListRow[];
  const [itemList] = chats('');
  const openNewChat = partnerIn(itemList);
  for (const params of [{ itemList }, { openNewChat }, { route_chat_unique_code: 'c' }]) {
    expect(partnerFrom(params, chats(''))?.full_name).toBe('A member');
    expect(partnerFrom(params, chats('Daniel'))?.full_name).toBe('Daniel');
  }
  const named = { ...openNewChat, full_name: 'Dan' };
  expect(partnerFrom({ openNewChat: named }, chats('Daniel'))).toEqual(named);
  expect(partnerFrom({ route_chat_unique_code: 'd' }, chats('Daniel'))).toBeUndefined();
});

test('if there are several chats with a member, an unsent message stays in the chat where it was written', () => {
  const chat = (chat_unique_code: string, [sender_id, receiver_id]: string, time: number) =>
    ({
      chat_unique_code,
      sender_id,
      receiver_id,
      my_user_id: '1',
      last_msg_time_stamp: time,
    }) as ChatListRow;
  // The string '31' is taken apart into sender 3 and receiver 1. A partner without a chat code
  // gets the newest chat that the member started, "own", although "theirs" is newer. "theirs" is
  // used if there is no other.
  const chats = [chat('theirs', '31', 30), chat('own', '13', 20), chat('older', '13', 10)];
  const ruth = { user_id: 3, full_name: 'Ruth', profile_image: '' };
  const here = partnerFrom({ openNewChat: ruth }, chats)!;
  expect(here.chat_unique_code).toBe('own');
  expect(partnerFrom({ openNewChat: ruth }, chats.slice(0, 1))?.chat_unique_code).toBe('theirs');

  const [early, late] = [unsent('a', 40), unsent('b', 50)];
  // An earlier version of the app didn't store the chat of a message.
  const messages = [early, { ...late, content: { ...late.content, partner: partnerIn(chats[2]) } }];
  // Message a names no chat and counts for "own", raising its time from 20 to 40. Message b names
  // "older" and raises it from 10 to 50, which puts that chat first.
  const shown = shownChats(chats, messages).map(({ itemList, time }) => [
    itemList?.chat_unique_code,
    time,
  ]);
  expect(shown).toEqual([
    ['older', 50],
    ['own', 40],
    ['theirs', 30],
  ]);
  // Each unsent message must show up in one stored chat only, so "theirs" gets none. The partner
  // found without a code sees the same message as "own".
  const ids = (partner: ChatPartner) =>
    unsentIn(partner, messages, chats).map(({ content }) => content.message_id);
  expect([here, ...chats.map(partnerIn)].map(ids)).toEqual([['a'], [], ['a'], ['b']]);
});

test('the date appears above the first message of each day', () => {
  const [early, late, next] = ['2024-03-05T00:10', '2024-03-05T23:50', '2024-03-06T00:10'].map(
    (time) => stored(time, at(time)),
  );
  expect(dayAbove(early, undefined)).toBe('05 Mar, 2024');
  expect(dayAbove(late, early)).toBe('');
  expect(dayAbove(next, late)).toBe('06 Mar, 2024');
});

test('the list of chats shows the member’s last message, even if it wasn’t sent', () => {
  const row = {
    my_user_id: '1',
    sender_id: '1',
    receiver_id: '2',
    other_party_full_name: 'Daniel',
    other_party_profile_pic: '',
    last_message: 'Bye',
    last_message_sent_by: '1',
    last_msg_time_stamp: 50,
    unread_count: '0',
    send_status: 3,
  } as ChatListRow;
  // The member wrote the last message here, so its send_status of 3 becomes the state. The refused
  // message to Ruth has no stored chat and forms a row of its own.
  const read = { partner: { full_name: 'Daniel' }, preview: 'Bye', state: 3 };
  expect(shownChats([row], [unsent('x', 40, 'refused')])).toMatchObject([
    read,
    { partner: { full_name: 'Ruth' }, preview: 'Attachment', state: REFUSED },
  ]);
  // A last message from the other side has no state, even though the row carries a send_status.
  const news = { ...row, unread_count: '2', last_message_sent_by: '2' };
  expect(shownChats([news], [])).toMatchObject([{ unread: 2, state: undefined }]);
  // Two stored chats with the same member stay two rows.
  const older = { ...row, last_message: 'Hello', last_msg_time_stamp: 10 };
  expect(shownChats([row, older], [])).toMatchObject([read, { preview: 'Hello' }]);

  const fromRuth = { ...news, receiver_id: '3', other_party_full_name: 'Ruth' };
  // The stored message from Ruth has the time 50. An unsent one from 60 replaces the preview, one
  // from 40 doesn't. A refusal shows in the state either way, even beside a newer waiting message,
  // whereas a sent message older than the stored one leaves no trace.
  const after = (...messages: UnsentMessage[]) =>
    shownChats([fromRuth], messages).map(({ preview, state }) => [preview, state]);
  expect(after(unsent('x', 60, 'refused'))).toEqual([['Attachment', REFUSED]]);
  expect(after(unsent('x', 40, 'refused'))).toEqual([['Bye', REFUSED]]);
  expect(after(unsent('x', 40, 'refused'), unsent('y', 60))).toEqual([['Attachment', REFUSED]]);
  expect(after(unsent('x', 60, 'sent'))).toEqual([['Attachment', SENT]]);
  expect(after(unsent('x', 40, 'sent'))).toEqual([['Bye', undefined]]);
});

test('a document can be opened as soon as it is uploaded, even if the device can’t store the message', () => {
  const message = JSON.stringify({ name: 'Rota.pdf', uri: 'chat/rota.pdf' });
  const file = { uri: 'file:///rota.pdf', type: 'application/pdf', name: 'Rota.pdf', size: 9 };
  // Without upload data the message can be opened from its server address. While the data is still
  // attached, it can't, even though the state is "sent".
  const openable = [undefined, { pick: '1', file }].map((upload) => {
    const sent = unsent('x', 60, 'sent');
    const content = { ...sent.content, message, upload };
    const [shown] = withUnsent([], [{ ...sent, content }], '1');
    return contents['8']?.open?.(shown) !== undefined;
  });
  expect(openable).toEqual([true, false]);
});
