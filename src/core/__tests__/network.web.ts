import { runInThisContext } from 'node:vm';

const nodeFetch = runInThisContext('fetch') as typeof fetch;

/** The simulated browser has no `fetch`. Node does it instead, but knows no signals of the browser. */
globalThis.fetch = (async (address: string, init?: RequestInit) => {
  const response = await nodeFetch(address, { ...init, signal: undefined });
  const content = new Uint8Array(await response.arrayBuffer());
  return {
    ok: true,
    blob: async () => new Blob([content]),
    text: async () => Buffer.from(content).toString(),
  };
}) as typeof fetch;

/** The address of a file with this text. */
export const addressOf = (text: string) => `data:text/plain,${encodeURIComponent(text)}`;
