/*
 * Walks the chunks of a WebP file and yields replacements of equal length, with EXIF filtered by
 * `cleanExif` and XMP zeroed.
 */
import { type Bytes, type Change, textOf, viewOf, zeros } from './bytes';
import { cleanExif } from './exif';

export async function* webpOrigin(file: Bytes): AsyncGenerator<Change> {
  // Chunks follow the 12 bytes of `RIFF`, size and `WEBP`.
  for (let at = 12; at + 8 <= file.size;) {
    const header = await file.read(at, 8);
    const type = textOf(header.subarray(0, 4));
    const length = viewOf(header).getUint32(4, true);
    const start = at + 8;
    // A length that points past the file is cut, which also ends the loop.
    const end = Math.min(start + length, file.size);
    if (type === 'EXIF') yield { at: start, bytes: cleanExif(await file.read(start, end - start)) };
    if (type === 'XMP ') yield* zeros(start, end);
    // Each chunk begins at an even place.
    at = end + (length % 2);
  }
}
