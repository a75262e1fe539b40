import { isConnected, unkept } from './network';

/**
 * The status with which a server answers for a file, for example 404. Players don't report it everywhere.
 * Undefined if no answer came, or one that a browser may not read.
 */
export async function fileStatus(url: string): Promise<number | undefined> {
  const request = new AbortController();
  try {
    const headers = { Range: 'bytes=0-0' };
    return (await fetch(url, { ...unkept, headers, signal: request.signal })).status;
  } catch {
    return undefined;
  } finally {
    // A server that doesn't know ranges would send the whole file.
    request.abort();
  }
}

/** Whether a file can't be loaded now, because the server refuses it or there is no connection. */
export async function isOutOfReach(url: string): Promise<boolean> {
  const status = await fileStatus(url);
  return status === undefined ? (await isConnected()) === false : status >= 400;
}
