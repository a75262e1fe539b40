/**
 * Keeps videos in the browser's cache storage, each under a path made from its encoded name. A
 * download streams into the cache while its bytes are counted, and later calls find the entry by
 * the same path.
 */
const open = () => caches.open('velloras');
const FOLDER = '/downloads/';
const keyOf = (name: string) => FOLDER + encodeURIComponent(name);

/** Counts what comes through. */
const counter = (onCount: (bytes: number) => void) => {
  let come = 0;
  return new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(part, next) {
      onCount((come += part.length));
      next.enqueue(part);
    },
  });
};

export async function keepVideo(url: string, name: string, onPart: (part: number) => void) {
  const reply = await fetch(url);
  if (!reply.ok || !reply.body) throw new Error(`${url}: ${reply.status}`);
  const length = Number(reply.headers.get('content-length'));
  // After 5 of 20 MB this reports 0.25. Without a length it reports 0 throughout.
  const counted = reply.body.pipeThrough(counter((come) => onPart(length ? come / length : 0)));
  const headers = { 'content-type': reply.headers.get('content-type') ?? 'video/mp4' };
  // An answer that breaks off isn't kept.
  await (await open()).put(keyOf(name), new Response(counted, { headers }));
}

export async function keptVideos(): Promise<string[]> {
  const kept = await (await open()).keys();
  // Must undo `keyOf`: `/downloads/a%20b.mp4` becomes `a b.mp4` again.
  return kept.map(({ url }) => decodeURIComponent(new URL(url).pathname.slice(FOLDER.length)));
}

/**
 * Each call creates a new object address, which holds until it is revoked or the page closes.
 */
export async function keptAddress(name: string): Promise<string> {
  const kept = await (await open()).match(keyOf(name));
  if (!kept) throw new Error(`${name} is gone`);
  // Its content stays on the disk.
  return URL.createObjectURL(await kept.blob());
}

export async function deleteKept(name: string) {
  await (await open()).delete(keyOf(name));
}
