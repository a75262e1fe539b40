/**
 * Tests the chat of two members while connections break, answers get lost and phones are switched off at any
 * moment. Each phone is a process that runs the core of the app and stores its data in a folder. Killing the
 * process switches the phone off.
 *
 *   npm test -- faults
 *   MESSAGES=1000 FAULTS=100 npm test -- faults
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import { LocalServer } from '../server/client.ts';
import { Phone, until } from './faults/phones.mts';

const MESSAGES = Number(process.env.MESSAGES ?? 60);
const FAULTS = Number(process.env.FAULTS ?? 10);

const folder = mkdtempSync(join(tmpdir(), 'vellora-phones-'));
const server = await new LocalServer().start({ PING_INTERVAL: '300' });
const anna = new Phone(1, 3, server, folder);
const ruth = new Phone(3, 1, server, folder);
/** A second browser tab of Anna. */
const tab = new Phone(1, 3, server, folder, ' tab');
const writers = [anna, ruth];

before(async () => {
  await Promise.all([anna.unpack(server, 'anna'), ruth.unpack(server, 'ruth')]);
  await tab.unpack(server, 'anna');
});
after(async () => {
  // The phones keep their data in the folder, so it is removed only after their processes have
  // ended.
  await Promise.all([server, anna, ruth, tab].map((one) => one.stop()));
  rmSync(folder, { recursive: true });
});

/** After a failed test, the others are skipped, because they would wait for the same messages. */
let isBroken = false;
const check = (name: string, work: () => Promise<void>) =>
  test(name, async (context) => {
    if (isBroken) return context.skip('An earlier one has failed.');
    // A failure leaves this true, because an error in `work` skips the line that resets it.
    isBroken = true;
    await work();
    isBroken = false;
  });

const letters = async () =>
  (await server.sent('sendMessage')) as { message_id: string; message: string }[];
/** The texts that were sent, without repetitions. */
const sentTexts = async () => [...new Set((await letters()).map(({ message }) => message))];

/**
 * The tab isn't asked here. What it writes is covered by `arrive`, which compares the texts on all
 * three.
 */
const isSettled = () => anna.waiting().length + ruth.waiting().length === 0;

/** Waits until nothing is unsent and all phones show these texts, in this order. */
async function arrive(texts: string[]) {
  await until(isSettled, 'nothing waits any more');
  for (const phone of [anna, ruth, tab]) {
    // Only the end of the conversation is compared, so messages of earlier tests don't matter. For
    // One and Two, these are the last two texts.
    const last = () => phone.texts().slice(-texts.length).join(', ');
    const wanted = texts.join(', ');
    await until(
      () => last() === wanted,
      () => `${wanted} show in order, not ${last()}`,
    );
  }
}

check('a message written offline is sent after the phone was switched off and on', async () => {
  anna.line.turnOff();
  for (const text of ['One', 'Two']) await anna.write(text);
  await anna.switchOff();
  // The process was killed with both messages unsent, so they can only come from its folder. The
  // line must work again before the phone starts.
  anna.line.isOff = false;
  await anna.switchOn();
  await arrive(['One', 'Two']);
});

check('messages to one person are sent one after the other, even from two tabs', async () => {
  const answer = await server.hold('sendMessage');
  await anna.write('Three');
  await answer.arrived();
  await anna.write('Four');
  await tab.write('Five');
  // Gives Four and Five time to go out wrongly. Timers on the phones run ten times as fast, so
  // this is two seconds for them.
  await wait(200);
  const others = (await sentTexts()).filter((text) => ['Four', 'Five'].includes(text));
  assert.deepEqual(others, [], 'These didn’t wait for the answer to the one before');
  await answer.release();
  await arrive(['Three', 'Four', 'Five']);
});

check('an answer counts even if it comes late', async () => {
  const answer = await server.hold('sendMessage');
  // Further tries are dropped, so that only the answer held back above can confirm the message.
  await server.rule({ path: 'sendMessage', drop: true, times: 1000 });
  await anna.write('Six');
  await answer.arrived();
  // By now the phone has given up waiting.
  await wait(2000);
  await answer.release();
  await arrive(['Six']);
  // Most of the 1000 drops are still unused, and would hit the messages of the next tests.
  await server.endRules();
});

check('a message is sent again after a lost answer, and arrives once', async () => {
  await server.rule({ path: 'sendMessage', lose: true });
  for (const text of ['Seven', 'Eight']) await anna.write(text);
  await arrive(['Seven', 'Eight']);
});

check('no message is lost if a connection stops working without being closed', async () => {
  for (const [writer, text] of [
    [anna, 'Nine'],
    [ruth, 'Ten'],
  ] as const) {
    // The sockets stay open and report no error, so the phones have to find out by themselves that
    // nothing arrives. New connections work as usual.
    writers.forEach(({ line }) => line.freeze());
    await writer.write(text);
    await arrive([text]);
  }
});

check('an unsent message of one tab is sent before a newer one of another tab', async () => {
  await server.rule({ path: 'sendMessage', drop: true });
  await anna.write('Eleven');
  // Eleven must have reached the server once before Twelve is written, so that it is surely the
  // older one.
  await until(async () => (await sentTexts()).includes('Eleven'), 'the first one goes out');
  await tab.write('Twelve');
  await arrive(['Eleven', 'Twelve']);
});

for (const [end, leave] of [
  ['the phone', () => anna.switchOff()],
  ['the login', () => anna.leave()],
] as const) {
  check(
    `a message that was deleted before a slow server stored it stays deleted after the end of ${end}`,
    async () => {
      // The text differs for each way of ending, so the wait below can't be satisfied by the
      // message of the other round.
      const text = `Not for you, nor ${end}`;
      await server.rule({ path: 'sendMessage', delay: 4000 });
      await anna.write(text);
      await until(async () => (await sentTexts()).includes(text), 'the message goes out');
      const { message_id } = (await letters()).at(-1)!;
      await anna.remove(message_id);
      await until(isSettled, 'the server is told');
      await leave();
      // Without this wait, the next check could pass before the message had ever reached Ruth.
      await until(() => ruth.shows(message_id), 'the slow server hands it on');
      await anna.switchOn();
      await until(() => !ruth.shows(message_id), 'it is deleted on the other phone');
      assert(!anna.shows(message_id), 'it is back on the own phone');
    },
  );
}

/** The faults, which happen one after the other. */
const faults: ((phone: Phone) => unknown)[] = [
  ({ line }) => line.cut(),
  ({ line }) => line.freeze(),
  () => server.rule({ path: 'sendMessage', lose: true }),
  () => server.rule({ path: 'sendMessage', delay: 1200 }),
  async (phone) => {
    await phone.switchOff();
    await wait(Math.random() * 500);
    await phone.switchOn();
  },
];

/** Checks that messages shown as delivered or read are on the other phone, or in its second tab. */
function checkTicks(writer: Phone, reader: Phone, second = reader) {
  // The writer's rows are read before the reader's, because both phones go on working meanwhile.
  // In the other order, a message could arrive and get its tick in between, and would look like a
  // false tick.
  const own = writer.rows().filter(({ sent_by }) => sent_by === String(writer.id));
  const there = reader.rows().map(({ message_id }) => message_id);
  const seen = reader.seen();
  // Reading a message counts for all before it. If the third of four rows is the last one noted as
  // seen, this is 2: the first three may be shown as read, but not the fourth, whose place is 3.
  const lastSeen = there.findLastIndex((id) => seen.has(id));
  for (const { message, message_id, send_status } of own) {
    const place = there.indexOf(message_id);
    const isThere = () => place >= 0 || second.shows(message_id);
    // Status 2 means delivered and 3 means read, so a read message has to pass both checks.
    if (send_status > 1) assert(isThere(), `${message} isn't delivered`);
    if (send_status > 2) assert(place <= lastSeen, `${message} isn't read`);
  }
}

const textsOf = ({ id }: Phone) =>
  Array.from({ length: MESSAGES / 2 }, (_, index) => `No. ${index + 1} of ${id}`);

check(`${MESSAGES} messages arrive once and in order, despite ${FAULTS} faults`, async () => {
  let written = 0;
  const write = async (phone: Phone) => {
    for (const text of textsOf(phone)) {
      await phone.write(text);
      written += 1;
      await wait(Math.random() * 40);
    }
  };
  const disturb = async () => {
    for (let count = 0; count < FAULTS; count++) {
      // Spreads the faults over the writing. With 60 messages and 10 faults, one comes after every
      // 6 messages, the first of them at once.
      while (written < (MESSAGES * count) / FAULTS) await wait(10);
      // Five faults and two phones take turns, so ten faults bring each pair once: the first cuts
      // Anna's line, the sixth Ruth's.
      await faults[count % faults.length](writers[count % 2]);
    }
  };
  let isOver = false;
  const look = async () => {
    for (let turn = 0; !isOver; turn++) {
      // The members have to read during the whole test, because without this no message would ever
      // become read.
      writers[turn % 2].look();
      checkTicks(anna, ruth);
      checkTicks(ruth, anna, tab);
      await wait(150);
    }
  };
  const isRead = (phone: Phone) => phone.rows().every(({ send_status }) => send_status === 3);
  const end = async () => {
    await Promise.all([...writers.map(write), disturb()]);
    // More faults need more time, so the limit grows with them, from 10 to 20 by default.
    await until(isSettled, 'nothing waits any more', 10 + FAULTS);
    await until(() => writers.every(isRead), 'all is read');
    // This comes after the wait for the last reading, which depends on the loop in `look`.
    isOver = true;
  };
  await Promise.all([end(), look()]);

  for (const writer of writers) {
    const own = anna.rows().filter(({ sent_by }) => sent_by === String(writer.id));
    // A repeated message would push the first one out of this slice: with No. 5 twice, the last 30
    // texts would begin with No. 2.
    const texts = own.map(({ message }) => message).slice(-MESSAGES / 2);
    assert.deepEqual(texts, textsOf(writer), 'Each stands once, in the order of its writing');
  }
  for (const other of [ruth, tab]) {
    // Compares the whole conversation, including the messages of the earlier tests.
    await until(() => other.texts().join() === anna.texts().join(), 'all show the same order');
  }
});

check('deleted messages stay deleted while connections break and the phone restarts', async () => {
  const own = anna.rows().filter(({ sent_by }) => sent_by === String(anna.id));
  const regretted = own.slice(-6).map(({ message_id }) => message_id);
  for (const [index, id] of regretted.entries()) {
    // The line breaks right before each deletion, so the phone has to tell the server over a new
    // connection.
    anna.line.cut();
    await anna.remove(id);
    // Every second deletion is also followed by a restart, and must then survive in the phone's
    // folder.
    if (index % 2 === 0) continue;
    await anna.switchOff();
    await anna.switchOn();
  }
  // Both conditions count, because a message can vanish from Anna's phone before the server knows
  // of it.
  const isGone = () => isSettled() && !regretted.some((id) => anna.shows(id) || ruth.shows(id));
  await until(isGone, 'it is gone from both phones');
});
