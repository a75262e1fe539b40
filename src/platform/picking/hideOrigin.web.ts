import { addressOf, contentOf, releaseFile } from '../files/files.web';
import type { Change } from './origin/bytes';
import { originIn } from './origin/originIn';

export async function hideOrigin(uri: string): Promise<string> {
  const file = await contentOf(uri);
  const read = async (at: number, length: number) =>
    new Uint8Array(await file.slice(at, at + length).arrayBuffer());
  const changes: Change[] = [];
  for await (const change of originIn({ size: file.size, read })) changes.push(change);
  if (changes.length === 0) return uri;

  // The browser doesn't copy the slices of a file, so even a long film takes up no memory.
  const parts: BlobPart[] = [];
  let end = 0;
  for (const { at, bytes } of changes.sort((one, other) => one.at - other.at)) {
    if (at < end) continue;
    parts.push(file.slice(end, at), bytes);
    end = at + bytes.length;
  }
  parts.push(file.slice(end));
  releaseFile(uri);
  return addressOf(new Blob(parts, { type: file.type }));
}
