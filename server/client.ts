import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { runInThisContext } from 'node:vm';

import type { Rule, Sent } from './local.ts';

/** Tests of the phones' code run with another fetch in this one's place. */
const nodeFetch = runInThisContext('fetch') as typeof fetch;

async function freePorts(count: number): Promise<string[]> {
  const holders = Array.from({ length: count }, () => createServer().listen(0, '127.0.0.1'));
  await Promise.all(holders.map((holder) => once(holder, 'listening')));
  const ports = holders.map((holder) => String((holder.address() as { port: number }).port));
  await Promise.all(holders.map((holder) => once(holder.close(), 'close')));
  return ports;
}

type NewRule = Partial<Rule> & Pick<Rule, 'path'>;

/** A local server that nobody else uses: what it was sent, and how it shall answer. */
export class LocalServer {
  address = '';
  socketAddress = '';
  #child?: ChildProcess;
  #holds = 0;

  /** Starts it from the project's folder, with settings on top of the environment's. */
  async start(settings: Record<string, string> = {}): Promise<this> {
    // Another program may take a port in the moment after it was found free.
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

  /** Brings the sample data back, and forgets requests, rules and logins. */
  reset = () => this.#tool('POST', 'reset');

  /** The requests that the app sent, oldest first; all of them, or those to one path. */
  async requests(path?: string): Promise<Sent[]> {
    const sent = await this.#tool<Sent[]>('GET', 'requests');
    return sent.filter((entry) => entry.path && (!path || entry.path === path));
  }

  /** What the forms said that the app sent to a path, oldest first. */
  async forms(path: string): Promise<Sent['fields'][]> {
    return (await this.requests(path)).map(({ fields }) => fields);
  }

  /** What one field of them said, where it was sent. */
  async values(path: string, name: string): Promise<(string | string[])[]> {
    return (await this.forms(path)).flatMap((form) => form?.[name] ?? []);
  }

  /** What the app sent over the socket under an event's name, oldest first. */
  async sent(event: string): Promise<unknown[]> {
    const sent = await this.#tool<Sent[]>('GET', 'requests');
    return sent.filter((entry) => entry.event === event).map((entry) => entry.data);
  }

  /** Whose sockets were opened and closed, such as "connect 1". */
  async sockets(): Promise<string[]> {
    const sent = await this.#tool<Sent[]>('GET', 'requests');
    return sent
      .filter(({ event = '' }) => ['connect', 'disconnect'].includes(event))
      .map(({ event, data }) => `${event} ${(data as { user_id: number }).user_id}`);
  }

  /** Has the next request to a path, or the next `times`, answered otherwise; see `Rule`. */
  rule = (rule: NewRule) => this.#tool('POST', 'rules', JSON.stringify(rule));
  endRules = () => this.#tool('DELETE', 'rules');

  /** Keeps the answer to the next request back; its work is done when `arrived` resolves. */
  async hold(path: string, more: Partial<Rule> = {}) {
    const hold = `${path} ${++this.#holds}`;
    await this.rule({ path, hold, ...more });
    return {
      arrived: () => this.#tool('POST', 'held', hold),
      release: () => this.#tool('POST', 'release', hold),
    };
  }

  /** Has so many milliseconds pass at once, for readings that last. */
  pass = (time: number) => this.#tool('POST', 'pass', String(time));

  /** Cuts every socket, as a lost connection does. */
  cutSockets = () => this.#tool('DELETE', 'sockets');

  async #tool<Answer>(method: string, name: string, body?: string): Promise<Answer> {
    const reply = await nodeFetch(`${this.address}/_local/${name}`, { method, body });
    if (!reply.ok) throw new Error(`${method} _local/${name}: ${reply.status}`);
    return (await reply.json()) as Answer;
  }
}
