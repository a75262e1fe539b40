import { type Bytes, type Change, inParts, textOf } from './bytes';
import { gifOrigin } from './gif';
import { jpegOrigin } from './jpeg';
import { movieOrigin } from './movie';
import { pngOrigin } from './png';
import { webpOrigin } from './webp';

/**
 * The beginnings of the formats. The media type of a file can be wrong. Most phones save recordings as films
 * without pictures. Sounds in other formats, such as MP3, stay as they are.
 */
const formats: [RegExp, (file: Bytes) => AsyncGenerator<Change>][] = [
  [/^\xff\xd8\xff/, jpegOrigin],
  [/^\x89PNG/, pngOrigin],
  [/^RIFF[^]{4}WEBP/, webpOrigin],
  [/^GIF8/, gifOrigin],
  [/^[^]{4}(ftyp|moov|mdat|wide|free|skip|pnot)/, movieOrigin],
];

/**
 * Finds what a photo, a video or a recording tells about its place, and about the device that made it. Returns
 * what to write there instead. Never throws: where a file is damaged, the search ends.
 */
export async function* originIn(file: Bytes): AsyncGenerator<Change> {
  let changed = 0;
  try {
    const parts = inParts(file);
    const beginning = textOf(await parts.read(0, 12));
    const [, find] = formats.find(([format]) => format.test(beginning)) ?? [];
    for await (const change of find?.(parts) ?? []) {
      // A file that was made to keep the app busy can name the same place again and again.
      changed += change.bytes.length;
      if (changed > file.size) return;
      yield change;
    }
  } catch {
    // What was found before is enough.
  }
}
