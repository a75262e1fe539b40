import { bytesOf, textOf, viewOf } from './bytes';

const ORIENTATION = 0x112;
const COLOURS = [0xa001, 0x0001];
const DATES = [0x132, 0x9003, 0x9004];
/** These lead to further lists of entries. */
const LISTS = [0x8769, 0xa005];
const KEPT = new Set([ORIENTATION, ...COLOURS, ...DATES, ...LISTS]);

const DATE_LENGTH = 20;
const PREFIX = 'Exif\0\0';

/**
 * Returns EXIF data of the same length that has only the orientation, the colour space and the dates. All
 * else is gone, such as the place, the device, its owner and the small preview.
 */
export function cleanExif(exif: Uint8Array): Uint8Array<ArrayBuffer> {
  const clean = new Uint8Array(exif.length);
  const start = textOf(exif.subarray(0, PREFIX.length)) === PREFIX ? PREFIX.length : 0;
  clean.set(bytesOf(PREFIX).subarray(0, start));
  try {
    copyKept(exif.subarray(start), clean.subarray(start));
  } catch {
    // The data is damaged. What was copied before is enough.
  }
  return clean;
}

function copyKept(from: Uint8Array, to: Uint8Array) {
  const copy = (at: number, length: number, target = at) =>
    to.set(from.subarray(at, at + length), target);
  const [source, result] = [viewOf(from), viewOf(to)];
  const isLittle = from[0] === 0x49;
  copy(0, 8);
  const lists = new Set([source.getUint32(4, isLittle)]);
  for (const list of lists) {
    const count = source.getUint16(list, isLittle);
    let kept = 0;
    for (let entry = list + 2; entry < list + 2 + count * 12; entry += 12) {
      const tag = source.getUint16(entry, isLittle);
      if (!KEPT.has(tag)) continue;
      copy(entry, 12, list + 2 + kept * 12);
      result.setUint16(list, ++kept, isLittle);
      const value = source.getUint32(entry + 8, isLittle);
      if (DATES.includes(tag)) copy(value, DATE_LENGTH);
      if (LISTS.includes(tag) && lists.size <= LISTS.length) lists.add(value);
    }
  }
}
