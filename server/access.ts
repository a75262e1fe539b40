import type { IncomingHttpHeaders } from 'node:http';
import { isIP } from 'node:net';

import { bundlerPort, port } from './settings.ts';

const LOOPBACK = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];

/**
 * Protects against DNS rebinding: a foreign domain can point to this machine, but not "localhost" or an IP
 * address.
 */
const isGenuine = ({ hostname }: URL) =>
  hostname === 'localhost' || isIP(hostname.replace(/^\[|\]$/g, '')) > 0;

/**
 * Whether a request comes from a page of this server or of the bundler, or from a program, which has no
 * origin.
 */
export function isOurs({ host, origin }: IncomingHttpHeaders): boolean {
  const own = URL.parse(`http://${host}`);
  if (!own || !isGenuine(own)) return false;
  if (!origin) return true;
  const from = URL.parse(origin);
  const ports = [own.port, String(port), bundlerPort];
  return from?.protocol === 'http:' && from.hostname === own.hostname && ports.includes(from.port);
}

/** Only programs on this machine and pages of this server may use the tools for tests and development. */
export const mayUseTools = ({ host, origin }: IncomingHttpHeaders, address = '') =>
  LOOPBACK.includes(address) && (!origin || origin === `http://${host}`);
