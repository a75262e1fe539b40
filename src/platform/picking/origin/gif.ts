import { type Bytes, type Change, find, textOf, zeros } from './bytes';

const XMP = 'XMP DataXMP';

/**
 * XMP data in a GIF is a chain of blocks, each with its length before it. Usually the text isn't divided into
 * blocks, and some of its letters are taken for lengths. These have to stay, because they lead viewers to the
 * end of the data.
 */
export async function* gifOrigin(file: Bytes): AsyncGenerator<Change> {
  const isXmp = (part: Uint8Array, at: number) =>
    textOf(part.subarray(at, at + XMP.length)) === XMP;
  let at = (await find(file, 0, XMP.charCodeAt(0), isXmp)) + XMP.length;
  for (let [length] = await file.read(at, 1); length; [length] = await file.read(at, 1)) {
    const end = Math.min(at + 1 + length, file.size);
    yield* zeros(at + 1, end);
    at = end;
  }
}
