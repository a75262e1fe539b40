import { addMember, sampleNamed } from '../members.ts';
import { addMessage, conversationOf } from './conversations.ts';
import { type Talk, talks, type Thing } from './texts.ts';

/** In seconds, like the times of messages. */
const MINUTE = 60;
const NIGHT = 17 * 60 * MINUTE;

let count = 0;

/** When each line was written, in seconds after some moment before the first. */
function moments({ lines }: Talk): number[] {
  let time = 0;
  return lines.map((line, index) => {
    time += line === '' ? NIGHT * (1 + (index % 5)) : MINUTE * (1 + ((index * 7) % 4));
    return time;
  });
}

const thingOf = (line: string | Thing): Thing =>
  typeof line === 'string'
    ? { by: line.startsWith('>') ? '>' : '<', type: '1', message: line.slice(2) }
    : line;

/** Adds the messages of a sample conversation. The last one is `age` minutes old. */
function add(talk: Talk, now: number) {
  const [first, other] = talk.between.map((name) => sampleNamed(name).id);
  const times = moments(talk);
  const start = now - talk.age * MINUTE - times.at(-1)!;
  talk.lines.forEach((line, index) => {
    if (line === '') return;
    const { by, type, message } = thingOf(line);
    const timestamp = start + times[index];
    addMessage({
      // The same format as the ids from the app: the time, some digits, and the part.
      message_id: `${timestamp}${String(++count).padStart(9, '0')}1`,
      message_type: type,
      message,
      timestamp,
      sender_id: by === '>' ? first : other,
      receiver_id: by === '>' ? other : first,
      send_status: index < talk.lines.length - (talk.unread ?? 0) ? 3 : 1,
      Sharedmessage: [],
    });
  });
}

const REMARKS = ['See you there.', 'Thank you!', 'Shall I bring the soup?', 'Amen to that.'];

const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    const by = index % 3 ? '>' : '<';
    return `${by} ${index + 1}. ${REMARKS[index % REMARKS.length].repeat(1 + (index % 5))}`;
  });

/**
 * For measurements: with the environment variable `CHAT_MESSAGES` there is a long conversation with Daniel,
 * and a short one that is equally old.
 */
function addLong(total: number, now: number) {
  const { messages } = conversationOf(sampleNamed('anna').id, sampleNamed('daniel').id)!;
  messages.length = 0;
  add({ between: ['anna', 'daniel'], age: 1, lines: lines(total) }, now);
  add({ between: ['anna', 'kofi'], age: 1, lines: lines(50) }, now);
}

/** For measurements: the environment variable `CHATS` sets how many more chats Anna has. */
function addMany(count: number, now: number) {
  for (let index = 1; index <= count; index++) {
    const name = `chat${index}`;
    addMember({ full_name: `Chat ${index}`, email: `${name}@vellora.test` });
    add({ between: ['anna', name], age: 2 + index, lines: lines(30) }, now);
  }
}

/** Creates the conversations of the sample members. */
export function seedChats() {
  const now = Math.floor(Date.now() / 1000);
  count = 0;
  talks.forEach((talk) => add(talk, now));
  const long = Number(process.env.CHAT_MESSAGES ?? 0);
  if (long) addLong(long, now);
  addMany(Number(process.env.CHATS ?? 0), now);
}
