import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { runInThisContext } from 'node:vm';

import type { Rule, Sent } from './local.ts';

/** How long to wait for requests, in milliseconds. */
const PATIENCE = 20_000;

/** The `fetch` of Node.js, as some tests replace the global one. */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

async function freePorts(count: number): Promise<string[]> {
  const holders = Array.from({ length: count }, () => createServer().listen(0, '127.0.0.1'));
  await Promise.all(holders.map((holder) => once(holder, 'listening')));
  const ports = holders.map((holder) => String((holder.address() as { port: number }).port));
  await Promise.all(holders.map((holder) => once(holder.close(), 'close')));
  return ports;
}

type NewRule = Partial<Rule> & Pick<Rule, 'path'>;

/** Starts a local server for tests, reads what the app has sent to it, and changes its answers. */
export class LocalServer {
  address = '';
  socketAddress = '';
  #child?: ChildProcess;
  #holds = 0;

  /** Starts the server, with these settings added to the environment variables. */
  async start(settings: Record<string, string> = {}): Promise<this> {
    // Tries again, since another program may have taken the free port meanwhile.
    for (let tries = 3; tries > 0; tries--) {
      const [PORT, SOCKET_PORT] = await freePorts(2);
      const child = spawn(process.execPath, ['server/index.ts'], {
        env: { ...process.env, ...settings, PORT, SOCKET_PORT },
        stdio: ['ignore', 'pipe', 'inherit'],
      });
      const listens = await Promise.race([
        once(child.stdout, 'data').then(() => true),
        once(child, 'exit').then(() => false),
      ]);
      if (!listens) continue;
      this.#child = child;
      this.address = `http://localhost:${PORT}`;
      this.socketAddress = `http://localhost:${SOCKET_PORT}`;
      return this;
    }
    throw new Error('The local server does not start');
  }

  async stop() {
    if (this.#child?.kill()) await once(this.#child, 'exit');
  }

  /** Restores the sample data, and deletes all logins, rules and recorded requests. */
  reset = () => this.#tool('POST', 'reset');

  /**
   * The requests of the app, the oldest first: all, or only those to one path. The app can show a change
   * before it has sent it, so this waits for the first `count` requests.
   */
  async requests(path?: string, count = 0): Promise<Sent[]> {
    const end = performance.now() + PATIENCE;
    for (;;) {
      const all = await this.#tool<Sent[]>('GET', 'requests');
      const sent = all.filter((entry) => entry.path && (!path || entry.path === path));
      if (sent.length >= count || performance.now() > end) return sent;
      await setTimeout(50);
    }
  }

  /** The fields of all forms that the app has sent to a path, as `requests` returns them. */
  async forms(path: string, count?: number): Promise<Sent['fields'][]> {
    return (await this.requests(path, count)).map(({ fields }) => fields);
  }

  /** The values of one field in these forms. Forms without the field are left out. */
  async values(path: string, name: string): Promise<(string | string[])[]> {
    return (await this.forms(path)).flatMap((form) => form?.[name] ?? []);
  }

  /** The data of all socket events with this name, the oldest first. */
  async sent(event: string): Promise<unknown[]> {
    const sent = await this.#tool<Sent[]>('GET', 'requests');
    return sent.filter((entry) => entry.event === event).map((entry) => entry.data);
  }

  /** The sockets that were opened and closed, with the member's id, such as "connect 1". */
  async sockets(): Promise<string[]> {
    const sent = await this.#tool<Sent[]>('GET', 'requests');
    return sent
      .filter(({ event = '' }) => ['connect', 'disconnect'].includes(event))
      .map(({ event, data }) => `${event} ${(data as { user_id: number }).user_id}`);
  }

  /** Changes the answer to the next request to a path, or to the next ones if `times` is set. See `Rule`. */
  rule = (rule: NewRule) => this.#tool('POST', 'rules', JSON.stringify(rule));
  endRules = () => this.#tool('DELETE', 'rules');

  /**
   * Keeps back the answer to the next request. `arrived` resolves when the server has handled the request.
   */
  async hold(path: string, more: Partial<Rule> = {}) {
    const hold = `${path} ${++this.#holds}`;
    await this.rule({ path, hold, ...more });
    return {
      arrived: () => this.#tool('POST', 'held', hold),
      release: () => this.#tool('POST', 'release', hold),
    };
  }

  /** Sets the clock of the server forward, in milliseconds. */
  pass = (time: number) => this.#tool('POST', 'pass', String(time));

  /** Closes all sockets, like a lost connection. */
  cutSockets = () => this.#tool('DELETE', 'sockets');

  async #tool<Answer>(method: string, name: string, body?: string): Promise<Answer> {
    const reply = await nodeFetch(`${this.address}/_local/${name}`, { method, body });
    if (!reply.ok) throw new Error(`${method} _local/${name}: ${reply.status}`);
    return (await reply.json()) as Answer;
  }
}
