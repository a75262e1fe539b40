import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { resolve } from 'node:path';
import { runInThisContext } from 'node:vm';

import type { Rule, Sent } from '../../../server/local';

const nodeFetch = runInThisContext('fetch') as typeof fetch;
let child: ChildProcess;
let root = '';

async function freePorts(count: number): Promise<string[]> {
  const holders = Array.from({ length: count }, () => createServer().listen(0, '127.0.0.1'));
  await Promise.all(holders.map((holder) => once(holder, 'listening')));
  const ports = holders.map((holder) => String((holder.address() as { port: number }).port));
  await Promise.all(holders.map((holder) => once(holder.close(), 'close')));
  return ports;
}

async function tool(method: string, name: string, body?: object) {
  const request = { method, body: body && JSON.stringify(body) };
  return (await nodeFetch(`${root}_local/${name}`, request)).json();
}

/** The local server of one test file. The core reads its address as it loads, so load it after the start. */
export const server = {
  async start() {
    const [PORT, SOCKET_PORT] = await freePorts(2);
    child = spawn(process.execPath, ['server/index.ts'], {
      cwd: resolve(__dirname, '../../..'),
      env: { ...process.env, PORT, SOCKET_PORT },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    await once(child.stdout!, 'data');
    root = `http://localhost:${PORT}/`;
    process.env.EXPO_PUBLIC_SERVER_ROOT = root;
    process.env.EXPO_PUBLIC_SOCKET_ROOT = `http://localhost:${SOCKET_PORT}`;
  },
  async stop() {
    child.kill();
    await once(child, 'exit');
  },
  reset: (): Promise<void> => tool('POST', 'reset'),
  rule: (rule: Partial<Rule> & Pick<Rule, 'path'>): Promise<void> => tool('POST', 'rules', rule),

  /** The requests to a path, oldest first. */
  async requests(path: string): Promise<Sent[]> {
    return ((await tool('GET', 'requests')) as Sent[]).filter((entry) => entry.path === path);
  },
  /** Whose sockets were opened and closed, such as "connect 1". */
  async sockets(): Promise<string[]> {
    return ((await tool('GET', 'requests')) as Sent[])
      .filter(({ event = '' }) => ['connect', 'disconnect'].includes(event))
      .map(({ event, data }) => `${event} ${(data as { user_id: number }).user_id}`);
  },
};
