import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';

export interface LocalServer {
  address: string;
  stop: () => void;
}

async function freePorts(count: number): Promise<string[]> {
  const holders = Array.from({ length: count }, () => createServer().listen(0, '127.0.0.1'));
  await Promise.all(holders.map((holder) => once(holder, 'listening')));
  const ports = holders.map((holder) => String((holder.address() as { port: number }).port));
  await Promise.all(holders.map((holder) => once(holder.close(), 'close')));
  return ports;
}

/** Starts a local server that nobody else uses, with settings on top of the environment's. */
export async function startLocalServer(
  settings: Record<string, string> = {},
): Promise<LocalServer> {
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
    if (listens) return { address: `http://localhost:${PORT}`, stop: () => child.kill() };
  }
  throw new Error('The local server does not start');
}
