import type { FilePart } from '@/platform/files';

let latest = 0;

/** A picture under a name that no other has: a server may file them all in one folder. */
export function numbered({ uri, type }: FilePart): FilePart {
  latest = Math.max(Date.now(), latest + 1);
  return { uri, type, name: `filename${latest}.jpg` };
}
