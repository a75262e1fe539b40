import { type Bytes, bytesOf, type Change, find, textOf, zeros } from './bytes';
import { cleanExif } from './exif';
import { cleanXmp } from './xmp';

const START = 0xd8;
const END = 0xd9;
const COMMENT = 0xfe;
const isForApps = (marker: number) => marker >= 0xe0 && marker <= 0xef;
/** These segments are for the colours, and for further pictures in the file. */
const NEEDED = [0xe0, 0xe2, 0xea, 0xee];

export async function* jpegOrigin(file: Bytes): AsyncGenerator<Change> {
  let isFirst = true;
  let at = await markerFrom(file, 0);
  while (at < file.size) {
    const [, marker, high, low] = await file.read(at, 4);
    at += 2;
    if (marker === END) {
      // What follows the pictures, such as the short film of a motion photo, is for the phone's own gallery.
      if (!(await isJpegNext(file, at))) return yield* zeros(at, file.size);
      isFirst = false;
    } else if (marker !== START) {
      const length = high * 256 + low;
      if (marker === COMMENT || (isForApps(marker) && !NEEDED.includes(marker))) {
        const content = await file.read(at + 2, length - 2);
        const bytes = cleanSegment(content, isFirst);
        if (bytes) yield { at: at + 2, bytes };
      }
      at += length;
    }
    at = await markerFrom(file, at);
  }
}

/** Finds the next marker. The compressed picture contains none. */
const markerFrom = (file: Bytes, from: number) =>
  find(file, from, 0xff, (part, at) => {
    const marker = part[at + 1];
    const isPicture = !marker || marker === 0xff || (marker >= 0xd0 && marker <= 0xd7);
    return !isPicture;
  });

/** Whether another picture follows. There may be zeros before it. */
async function isJpegNext(file: Bytes, at: number): Promise<boolean> {
  const part = await file.read(at, 4096);
  const start = part.findIndex((byte) => byte !== 0);
  return part[start] === 0xff && part[start + 1] === START;
}

const XMP = 'http://ns.adobe.com/xap/1.0/\0';

/** Returns new content for a segment, or undefined if it has to stay as it is. */
function cleanSegment(content: Uint8Array, isFirst: boolean): Uint8Array<ArrayBuffer> | undefined {
  const start = textOf(content.subarray(0, XMP.length));
  if (start.startsWith('Exif')) return cleanExif(content);
  const clean = new Uint8Array(content.length);
  if (start === XMP) {
    // That of a further picture only tells how to combine it with the first one.
    if (!isFirst) return undefined;
    const xmp = cleanXmp(textOf(content.subarray(XMP.length)));
    if (xmp) clean.set(bytesOf(XMP + xmp));
  }
  return clean;
}
