import { type Box, boxesIn, emptied } from './boxes';
import { type Bytes, type Change, numbersOf, textOf, zeros } from './bytes';

/**
 * An iPhone's own picture has its EXIF and XMP data among its items. One box tells what each item is, and
 * another one where it is. The orientation is elsewhere.
 */
export async function* itemOrigin(file: Bytes, meta: Box): AsyncGenerator<Change> {
  const boxes = new Map<string, Box>();
  for await (const box of boxesIn(file, meta.content + 4, meta.end)) boxes.set(box.type, box);
  const [kinds, places] = [boxes.get('iinf'), boxes.get('iloc')];
  // Without items, it belongs to a film, and tells which camera has made it.
  if (!kinds && !places && meta.isWhole) yield* emptied(meta);
  if (!kinds || !places) return;

  const told = await toldBy(file, kinds);
  const next = numbersOf(await file.read(places.content, places.end - places.content));
  const version = next(4) >> 24;
  const sizes = next(2);
  const [offset, length, base, index] = [12, 8, 4, 0].map((shift) => (sizes >> shift) & 15);
  // A list without lengths names no places, but a short one can claim to have billions of them.
  if (length === 0) return;
  for (let items = next(version < 2 ? 2 : 4); items > 0; items--) {
    const id = next(version < 2 ? 2 : 4);
    const isInMeta = version > 0 && next(2) === 1;
    next(2);
    const start = next(base) + (isInMeta ? (boxes.get('idat')?.content ?? NaN) : 0);
    for (let parts = next(2); parts > 0; parts--) {
      next(version > 0 ? index : 0);
      const from = start + next(offset);
      const to = Math.min(from + next(length), file.size);
      if (told.has(id)) yield* zeros(from, to);
    }
  }
}

/** The ids of the items with EXIF or XMP data. */
async function toldBy(file: Bytes, { content, end }: Box): Promise<Set<number>> {
  const told = new Set<number>();
  const [version] = await file.read(content, 1);
  for await (const kind of boxesIn(file, content + (version === 0 ? 6 : 8), end)) {
    const isShort = (await file.read(kind.content, 1))[0] === 2;
    const entry = await file.read(kind.content + 4, isShort ? 8 : 10);
    const id = numbersOf(entry)(isShort ? 2 : 4);
    if (/^(Exif|mime)$/.test(textOf(entry.slice(-4)))) told.add(id);
  }
  return told;
}
