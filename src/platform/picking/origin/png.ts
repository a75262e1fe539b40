import { type Bytes, bytesOf, type Change, textOf, viewOf } from './bytes';
import { cleanExif } from './exif';

/** Chunks of texts, and of the signed history of a picture. */
const TOLD = /^(tEXt|zTXt|iTXt|caBX)$/;
/** Viewers ignore chunks whose type they don't know. */
const UNKNOWN = 'noNe';

export async function* pngOrigin(file: Bytes): AsyncGenerator<Change> {
  for (let at = 8; at + 12 <= file.size;) {
    const header = await file.read(at, 8);
    const length = viewOf(header).getUint32(0);
    const type = textOf(header.subarray(4));
    const next = at + 12 + length;
    if (next > file.size) return;
    if (type === 'eXIf' || TOLD.test(type)) {
      const content = await file.read(at + 8, length);
      const bytes =
        type === 'eXIf' ? chunk(type, cleanExif(content)) : chunk(UNKNOWN, new Uint8Array(length));
      yield { at: at + 4, bytes };
    }
    at = next;
  }
}

/** A chunk without its length. It ends with a checksum. */
function chunk(type: string, content: Uint8Array): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(content.length + 8);
  bytes.set(bytesOf(type));
  bytes.set(content, 4);
  const end = bytes.length - 4;
  viewOf(bytes).setUint32(end, checksum(bytes.subarray(0, end)));
  return bytes;
}

function checksum(bytes: Uint8Array): number {
  let sum = -1;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0);
  }
  return ~sum;
}
