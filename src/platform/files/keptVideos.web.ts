/*
 * Stores videos in the browser's Cache Storage, each under a path made from its name. A download
 * streams through a byte counter straight into the cache, and the other functions find it again by
 * the same path.
 */
import { awakeDuring } from '../screen/awake';

const open = () => caches.open('velloras');
const FOLDER = '/downloads/';
const keyOf = (name: string) => FOLDER + encodeURIComponent(name);

/** Passes on all data unchanged, and reports the number of bytes so far. */
const counter = (onCount: (bytes: number) => void) => {
  let count = 0;
  return new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(part, next) {
      count += part.length;
      onCount(count);
      next.enqueue(part);
    },
  });
};

export const keepVideo = (url: string, name: string, onPart: (part: number) => void) =>
  awakeDuring(async () => {
    const reply = await fetch(url);
    if (!reply.ok || !reply.body) throw new Error(`${url}: ${reply.status}`);
    // Without this header the result is 0, and the progress then stays at 0 until the end.
    const length = Number(reply.headers.get('content-length'));
    const counted = reply.body.pipeThrough(counter((count) => onPart(length ? count / length : 0)));
    const headers = { 'content-type': reply.headers.get('content-type') ?? 'video/mp4' };
    // If the download breaks off, this rejects and stores nothing.
    await (await open()).put(keyOf(name), new Response(counted, { headers }));
  });

export async function keptVideos(): Promise<string[]> {
  const kept = await (await open()).keys();
  // The cache returns full addresses. For "a b", the path /downloads/a%20b loses its first 11
  // characters and is decoded to "a b" again.
  return kept.map(({ url }) => decodeURIComponent(new URL(url).pathname.slice(FOLDER.length)));
}

/**
 * Each call makes a new address, which holds on to the video until it is revoked.
 */
export async function keptAddress(name: string): Promise<string> {
  const kept = await (await open()).match(keyOf(name));
  if (!kept) throw new Error(`${name} is gone`);
  // This doesn't read the video into memory.
  return URL.createObjectURL(await kept.blob());
}

export async function deleteKept(name: string) {
  await (await open()).delete(keyOf(name));
}
