import { isConnected, unkept } from '../system/network';

/**
 * Whether a file can be loaded now. False if the server refuses it or there is no connection, which players
 * don't report everywhere. Undefined if the server doesn't answer or is out of order, or if a browser may not
 * read the answer.
 */
export async function canLoad(url: string): Promise<boolean | undefined> {
  const request = new AbortController();
  try {
    const headers = { Range: 'bytes=0-0' };
    const { status } = await fetch(url, { ...unkept, headers, signal: request.signal });
    return status < 500 ? status < 400 : undefined;
  } catch {
    return (await isConnected()) === false ? false : undefined;
  } finally {
    // A server that doesn't know ranges would send the whole file.
    request.abort();
  }
}
