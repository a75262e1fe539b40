/**
 * Two members write to each other while connections break and phones are switched off in the middle of
 * everything. Their phones are processes that are killed, with the app's own core on a folder each.
 *
 *   npm test -- faults
 *   MESSAGES=1000 CUTS=50 RESTARTS=20 npm test -- faults
 */
import assert from 'node:assert/strict';
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { after, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import { LocalServer } from '../server/client.ts';
import { appToken } from '../server/settings.ts';

const count = (name: string, few: number) => Number(process.env[name] ?? few);
const MESSAGES = count('MESSAGES', 60);
const CUTS = count('CUTS', 6);
const RESTARTS = count('RESTARTS', 4);

const folder = mkdtempSync(join(tmpdir(), 'vellora-phones-'));
const server = await new LocalServer().start();
const phones: Phone[] = [];
after(async () => {
  await Promise.all([server, ...phones].map((one) => one.stop()));
  rmSync(folder, { recursive: true });
});

interface Row {
  message: string;
  type: string;
  message_id: string;
  sent_by: string;
  send_status: number;
}

class Phone {
  readonly id: number;
  readonly #folder: string;
  readonly #env: Record<string, string>;
  #process!: ChildProcess;
  #isOn = Promise.withResolvers<void>();

  constructor(id: number, partner: number, token: string) {
    this.id = id;
    this.#folder = join(folder, String(id));
    this.#env = {
      MEMBER: String(id),
      PARTNER: String(partner),
      TOKEN: token,
      PHONE: this.#folder,
      EXPO_PUBLIC_SERVER_ROOT: `${server.address}/`,
      EXPO_PUBLIC_SOCKET_ROOT: server.socketAddress,
    };
  }

  async start() {
    this.#process = fork('scripts/faults/phone.mts', {
      env: { ...process.env, ...this.#env },
      execArgv: ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'],
    });
    const [first] = await Promise.race([
      once(this.#process, 'message'),
      once(this.#process, 'exit'),
    ]);
    assert.equal(first, 'ready', 'the phone starts');
    this.#isOn.resolve();
  }

  async stop() {
    if (this.#process.exitCode !== null) return;
    this.#isOn = Promise.withResolvers();
    const ended = once(this.#process, 'exit');
    this.#process.kill('SIGKILL');
    await ended;
  }

  look = () => this.#say({});

  /** Ends when the message is safe on the device, whatever happens to that meanwhile. */
  async write(text: string) {
    while (!this.#holds(text)) {
      await this.#isOn.promise;
      const phone = this.#process;
      this.#say({ write: text });
      while (phone.connected && !this.#holds(text)) await wait(5);
    }
  }

  /** One that is being switched off doesn't hear it. */
  #say(what: object) {
    if (this.#process.connected) this.#process.send(what, () => undefined);
  }

  /** A message no longer waits once it is among the others. */
  #holds = (text: string) =>
    this.waiting().some((kept) => kept.includes(`"${text}"`)) ||
    this.rows().some(({ message }) => message === text);

  /** Ends when the message is gone from the device, whatever happens to that meanwhile. */
  async remove(id: string) {
    while (this.shows(id)) {
      await this.#isOn.promise;
      this.#say({ remove: id });
      await wait(20);
    }
  }

  shows = (id: string) =>
    this.rows().some(({ message_id, type }) => message_id === id && type !== '99');

  /** What the device keeps until the server has it. */
  waiting() {
    const names = readdirSync(this.#folder).filter((name) => name.startsWith('outbox'));
    return names.map((name) => this.#read(name));
  }

  /** The messages on the device, in the order in which they are shown. */
  rows(): Row[] {
    const file = new DatabaseSync(join(this.#folder, 'vellora_chat.db'), {
      readOnly: true,
      timeout: 5000,
    });
    const sql = `SELECT * FROM chat_list_meta WHERE chat_unique_code = 'chat-1-3'
      ORDER BY CAST(created_at AS INTEGER), id`;
    const rows = file.prepare(sql).all() as unknown as Row[];
    file.close();
    return rows;
  }

  /** What the member has looked at: the newest message of each time. */
  seen = () => new Set(this.#read('seen.log').split('\n'));

  #read(name: string) {
    try {
      return readFileSync(join(this.#folder, name), 'utf8');
    } catch {
      return '';
    }
  }
}

async function signIn(name: string) {
  const body = new URLSearchParams({ email: `${name}@vellora.test`, password: 'blessed1' });
  const headers = { token: appToken };
  const reply = await fetch(`${server.address}/api/user_login`, { method: 'POST', headers, body });
  return ((await reply.json()) as { access_token: string }).access_token;
}

/** A tick says of a message what holds on the other phone, a moment later if not now. */
function checkTicks(writer: Phone, reader: Phone) {
  const own = writer.rows().filter(({ sent_by }) => sent_by === String(writer.id));
  const there = reader.rows().map(({ message_id }) => message_id);
  const seen = reader.seen();
  const lastSeen = there.findLastIndex((id) => seen.has(id));
  for (const { message, message_id, send_status } of own) {
    const place = there.indexOf(message_id);
    if (send_status > 1) assert(place >= 0, `${message} isn't delivered`);
    if (send_status > 2) assert(place <= lastSeen, `${message} isn't read`);
  }
}

test(`${MESSAGES} messages come through ${CUTS} cuts and ${RESTARTS} restarts`, async () => {
  const anna = new Phone(1, 3, await signIn('anna'));
  const ruth = new Phone(3, 1, await signIn('ruth'));
  const daniel = new Phone(2, 1, await signIn('daniel'));
  const writers = [anna, ruth];
  phones.push(anna, ruth, daniel);
  await Promise.all(phones.map((phone) => phone.start()));

  const textsOf = ({ id }: Phone) =>
    Array.from({ length: MESSAGES / 2 }, (_, index) => `No. ${index + 1} of ${id}`);
  let written = 0;
  const writing = writers.map(async (phone) => {
    for (const text of textsOf(phone)) {
      await phone.write(text);
      written += 1;
      await wait(Math.random() * 40);
    }
  });

  /** Ends only with a tick that claims too much. */
  const watching = (async () => {
    for (let turn = 0; ; turn++) {
      writers[turn % 2].look();
      checkTicks(anna, ruth);
      checkTicks(ruth, anna);
      await wait(150);
    }
  })();

  const reached = async (share: number) => {
    while (written < MESSAGES * share) await wait(10);
  };
  async function cut() {
    for (let cuts = 0; cuts < CUTS; cuts++) {
      await reached(cuts / CUTS);
      await server.cutSockets();
    }
  }
  async function restart() {
    for (let restarts = 0; restarts < RESTARTS; restarts++) {
      await reached((restarts + 0.5) / RESTARTS);
      const phone = writers[restarts % 2];
      await phone.stop();
      await wait(Math.random() * 1000);
      await phone.start();
    }
  }
  await Promise.race([watching, Promise.all([...writing, cut(), restart()])]);

  const isSettled = () =>
    writers.every(
      (phone) =>
        phone.waiting().length === 0 &&
        phone.rows().length === MESSAGES &&
        phone.rows().every(({ send_status }) => send_status === 3),
    );
  for (let patience = 600; patience > 0 && !isSettled(); patience--) {
    await Promise.race([watching, wait(100)]);
  }

  for (const phone of writers) {
    assert.deepEqual(phone.waiting(), [], 'nothing waits any more');
    for (const writer of writers) {
      const texts = phone.rows().filter(({ sent_by }) => sent_by === String(writer.id));
      assert.deepEqual(
        texts.map(({ message }) => message),
        textsOf(writer),
      );
    }
    assert(
      phone.rows().every(({ send_status }) => send_status === 3),
      'all is read',
    );
  }
  assert.deepEqual(daniel.rows(), []);

  const own = anna.rows().filter(({ sent_by }) => sent_by === String(anna.id));
  const regretted = own.slice(-6).map(({ message_id }) => message_id);
  for (const [index, id] of regretted.entries()) {
    await server.cutSockets();
    await anna.remove(id);
    if (index % 2 === 0) continue;
    await anna.stop();
    await anna.start();
  }
  const isGone = () => anna.waiting().length === 0 && regretted.every((id) => !ruth.shows(id));
  for (let patience = 600; patience > 0 && !isGone(); patience--) await wait(100);
  assert(isGone(), 'what was taken back is gone on both phones');
});
