import { runInThisContext } from 'node:vm';

const nodeFetch = runInThisContext('fetch') as typeof fetch;

/** The test's browser sends forms itself, but it can't fetch: Node reads the files for it. */
globalThis.fetch = (async (address: string) => {
  const content = await (await nodeFetch(address)).arrayBuffer();
  return { ok: true, blob: async () => new Blob([new Uint8Array(content)]) };
}) as typeof fetch;

/** The address under which the app finds a file with this text. */
export const addressOf = (text: string) => `data:text/plain,${encodeURIComponent(text)}`;
