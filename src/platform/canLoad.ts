import { isConnected, unkept } from './network';

/**
 * Whether a file can be loaded now. False if the server refuses it or there is no connection, which players
 * don't report everywhere. Undefined if no answer came, or one that a browser may not read.
 */
export async function canLoad(url: string): Promise<boolean | undefined> {
  const request = new AbortController();
  try {
    const headers = { Range: 'bytes=0-0' };
    const { status } = await fetch(url, { ...unkept, headers, signal: request.signal });
    return status < 400;
  } catch {
    return (await isConnected()) === false ? false : undefined;
  } finally {
    // A server that doesn't know ranges would send the whole file.
    request.abort();
  }
}
