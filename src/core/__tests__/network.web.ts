import { runInThisContext } from 'node:vm';

const nodeFetch = runInThisContext('fetch') as typeof fetch;

/** The simulated browser has no `fetch`, with which the app reads files. Node does it instead. */
globalThis.fetch = (async (address: string) => {
  const content = await (await nodeFetch(address)).arrayBuffer();
  return { ok: true, blob: async () => new Blob([new Uint8Array(content)]) };
}) as typeof fetch;

/** The address of a file with this text. */
export const addressOf = (text: string) => `data:text/plain,${encodeURIComponent(text)}`;
