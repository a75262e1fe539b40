import { type Bytes, type Change, find, textOf } from './bytes';

const XMP = 'XMP DataXMP';
/** These bytes follow the text, and lead viewers to the end of the block from wherever they come. */
const LANDING = 257;

export async function* gifOrigin(file: Bytes): AsyncGenerator<Change> {
  const isXmp = (part: Uint8Array, at: number) =>
    textOf(part.subarray(at, at + XMP.length)) === XMP;
  const start = (await find(file, 0, XMP.charCodeAt(0), isXmp)) + XMP.length;
  let end = start;
  for (let [length] = await file.read(end, 1); length; [length] = await file.read(end, 1)) {
    end += length + 1;
  }
  const text = end - LANDING - start;
  // The text can't become zeros, because these would end the block.
  if (text > 0) yield { at: start, bytes: new Uint8Array(text).fill(32) };
}
