import assert from 'node:assert/strict';
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { setTimeout as wait } from 'node:timers/promises';

import type { LocalServer } from '../../server/client.ts';
import { appToken } from '../../server/settings.ts';
import { Line } from './line.mts';

/** Waits until `isSo` returns true. After `seconds` it fails, with `what` in the message. */
export async function until(
  isSo: () => boolean | Promise<boolean>,
  what: string | (() => string),
  seconds = 10,
) {
  const end = Date.now() + seconds * 1000;
  while (!(await isSo())) {
    if (Date.now() > end) {
      assert.fail(`Not within ${seconds} seconds: ${typeof what === 'string' ? what : what()}`);
    }
    await wait(20);
  }
}

async function signIn(server: LocalServer, name: string) {
  const body = new URLSearchParams({ email: `${name}@vellora.test`, password: 'blessed1' });
  const headers = { token: appToken };
  const reply = await fetch(`${server.address}/api/user_login`, { method: 'POST', headers, body });
  return ((await reply.json()) as { access_token: string }).access_token;
}

interface Row {
  message: string;
  message_id: string;
  sent_by: string;
  send_status: number;
}

/** A member's phone, which chats with one partner. Its folder stays when its process is killed. */
export class Phone {
  readonly id: number;
  readonly line: Line;
  readonly #folder: string;
  readonly #env: Record<string, string>;
  #process?: ChildProcess;

  constructor(id: number, partner: number, server: LocalServer, folder: string, tab = '') {
    this.id = id;
    this.line = new Line(server.socketAddress);
    this.#folder = join(folder, String(id));
    this.#env = {
      MEMBER: String(id),
      PARTNER: String(partner),
      PHONE: this.#folder,
      TAB: tab,
      EXPO_PUBLIC_SERVER_ROOT: `${server.address}/`,
    };
  }

  /** Signs in, and switches the phone on for the first time. */
  async unpack(server: LocalServer, name: string) {
    this.#env.EXPO_PUBLIC_SOCKET_ROOT = await this.line.open();
    this.#env.TOKEN = await signIn(server, name);
    await this.switchOn();
  }

  async switchOn() {
    const phone = fork('scripts/faults/phone.mts', {
      env: { ...process.env, ...this.#env },
      execArgv: ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'],
    });
    const [first] = await Promise.race([once(phone, 'message'), once(phone, 'exit')]);
    assert.equal(first, 'ready', 'the phone starts');
    this.#process = phone;
  }

  async switchOff() {
    const phone = this.#process;
    this.#process = undefined;
    if (phone?.kill('SIGKILL')) await once(phone, 'exit');
  }

  /** Ends the login, and switches the phone off. */
  async leave() {
    const phone = this.#say({ leave: true });
    this.#process = undefined;
    if (phone) await once(phone, 'exit');
  }

  async stop() {
    this.line.close();
    await this.switchOff();
  }

  /**
   * Sends a request to the phone's process, and returns the process. There is none while the phone is off.
   */
  #say(what: object) {
    this.#process?.send(what, () => undefined);
    return this.#process;
  }

  look = () => this.#say({});

  /** Resolves when the message is stored on the phone. If it is lost in a restart, it is written again. */
  async write(text: string) {
    let writtenOn: ChildProcess | undefined;
    const isSafe = () => {
      if (this.#holds(text)) return true;
      if (!writtenOn || writtenOn !== this.#process) writtenOn = this.#say({ write: text });
      return false;
    };
    await until(isSafe, `"${text}" is kept on the phone that it was written on`, 5);
  }

  /** Whether the phone has stored this text, as an unsent message or as a sent one. */
  #holds = (text: string) =>
    this.waiting().some((kept) => kept.includes(`"${text}"`)) || this.texts().includes(text);

  /** Deletes a message for both members. */
  async remove(id: string) {
    const isGone = () => !this.shows(id) || !this.#say({ remove: id });
    await until(isGone, 'what was deleted is gone from the own phone');
  }

  /** Whether the phone has this message, unsent or sent. */
  shows = (id: string) =>
    this.waiting().some((kept) => kept.includes(`"message_id":"${id}"`)) ||
    this.rows().some(({ message_id }) => message_id === id);

  /** The entries that the phone still has to send. */
  waiting() {
    const names = readdirSync(this.#folder).filter((name) => /^outbox.*\d\.txt$/.test(name));
    return names.map((name) => this.#read(name));
  }

  /** The messages on the device, in the order in which they are shown. */
  rows(): Row[] {
    const name = join(this.#folder, `vellora_chat${this.#env.TAB}.db`);
    const file = new DatabaseSync(name, { readOnly: true, timeout: 5000 });
    const sql = `SELECT * FROM chat_list_meta WHERE chat_unique_code = 'chat-1-3' AND type <> '99'
      ORDER BY CAST(created_at AS INTEGER), message_id`;
    const rows = file.prepare(sql).all() as unknown as Row[];
    file.close();
    return rows;
  }

  texts = () => this.rows().map(({ message }) => message);

  /** The ids of the messages that were the newest ones when the member read the conversation. */
  seen = () => new Set(this.#read('seen.log').split('\n'));

  #read(name: string) {
    try {
      return readFileSync(join(this.#folder, name), 'utf8');
    } catch {
      return '';
    }
  }
}
