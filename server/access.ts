import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';

import { bundlerPort, port } from './settings.ts';

const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];

/** Anybody can make a name lead to this machine, but neither "localhost" nor an address. */
const isGenuine = ({ hostname }: URL) =>
  hostname === 'localhost' || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;

/** Whether a request comes from a program or from a page that this server or the bundler served. */
export function isOurs({ host, origin }: IncomingHttpHeaders): boolean {
  const own = URL.parse(`http://${host}`);
  if (!own || !isGenuine(own)) return false;
  if (!origin) return true;
  const from = URL.parse(origin);
  const ports = [own.port, String(port), bundlerPort];
  return from?.protocol === 'http:' && from.hostname === own.hostname && ports.includes(from.port);
}

/** The tools of development answer this machine's programs and the server's own pages. */
export const mayUseTools = ({ host, origin }: IncomingHttpHeaders, address = '') =>
  LOOPBACK.includes(address) && (!origin || origin === `http://${host}`);
