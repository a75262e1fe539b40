/*
 * Each picture is described by a recipe, whose hash is compared with the one noted when its file
 * was last drawn. Only pictures with a new hash or a missing file are drawn, and files whose
 * recipes are gone get deleted. The record is written after all this, so an interrupted run
 * repeats its work.
 */
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';

import sharp from 'sharp';

import type { Drawing } from '../assets/pictures/drawing.mts';
import { pictures } from '../assets/pictures/pictures.mts';

// Draws the app's pictures into assets/images, except those whose recipes haven't changed.

const folder = join(import.meta.dirname, '../assets/images');
const record = join(folder, 'drawn.json');

async function render({ width, height, frames, ending }: Drawing) {
  const drawn = frames.map((frame) => sharp(Buffer.from(frame)).resize(width, height).png());
  if (ending === 'gif') {
    // Each frame becomes one layer, shown for 80 milliseconds, and the animation repeats
    // endlessly.
    const layers = await Promise.all(drawn.map((frame) => frame.toBuffer()));
    const delay = layers.map(() => 80);
    return sharp(layers, { join: { animated: true } })
      .gif({ delay, loop: 0 })
      .toBuffer();
  }
  if (ending === 'jpg') return drawn[0]!.jpeg({ quality: 85, mozjpeg: true }).toBuffer();
  return drawn[0]!.png({ palette: true, effort: 7 }).toBuffer();
}

/** The files that an earlier run has drawn and that still exist, with the hashes of their recipes. */
async function earlier(): Promise<Record<string, string>> {
  const files = new Set(await readdir(folder, { recursive: true }).catch(() => []));
  const drawn: Record<string, string> = await readFile(record, 'utf8').then(JSON.parse, () => ({}));
  // A picture that was deleted by hand loses its entry here, and is therefore drawn again.
  return Object.fromEntries(Object.entries(drawn).filter(([file]) => files.has(file)));
}

const before = await earlier();
const now: Record<string, string> = {};
/**
 * The script is part of each hash, so a change to `render` draws all pictures again.
 */
const script = await readFile(import.meta.filename);

const work = Object.entries(pictures).map(async ([name, drawing]) => {
  const file = `${name}.${drawing.ending}`;
  now[file] = createHash('sha1').update(script).update(JSON.stringify(drawing)).digest('hex');
  if (before[file] === now[file]) return 0;
  await mkdir(dirname(join(folder, file)), { recursive: true });
  await writeFile(join(folder, file), await render(drawing));
  return 1;
});
const count = (await Promise.all(work)).reduce<number>((sum, drawn) => sum + drawn, 0);

/**
 * Only files from the record can be dropped, so other images in the folder stay.
 */
const dropped = Object.keys(before).filter((file) => !(file in now));
await Promise.all(dropped.map((file) => rm(join(folder, file), { force: true })));

if (count || dropped.length) await writeFile(record, JSON.stringify(now));
if (count) console.log(`${count} of ${work.length} pictures drawn`);
