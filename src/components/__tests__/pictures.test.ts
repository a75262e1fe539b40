/*
 * Reads the picture files named in `ImageAssets` and `Pictures` from the disk and checks their
 * names, their formats and, for some, their pixels. `fileOf` finds the path of a picture and
 * `read` loads it, relative to the folder in which the tests are started. The lists `rows` and
 * `files` are built once and used by the checks of names and formats.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

import { ImageAssets, Pictures, type PictureSource } from '../picture/ImageAssets';
import { Colors } from '../theme/Colors';
import { contrast } from './contrast';

/**
 * Subfolders belong to the result. A name with a hyphen or an @ doesn't match the pattern and
 * gives `no picture`, which can't be read as a file later.
 */
const fileOf = (picture: PictureSource) =>
  /assets\/images\/([\w/]+\.\w+)/.exec(JSON.stringify(picture))?.[1] ?? 'no picture';

const read = (file: string) => readFileSync(join(process.cwd(), 'assets/images', file));

/**
 * The entries are joined as a list, because merging the two objects would hide a name that is in
 * both.
 */
const rows = [...Object.entries(ImageAssets), ...Object.entries(Pictures)];
const files = rows.map(([, picture]) => fileOf(picture));

it('has each name and each picture only once', () => {
  expect(new Set(rows.map(([name]) => name)).size).toBe(rows.length);
  expect(new Set(files).size).toBe(files.length);

  const namesake = new Map<string, string>();
  // The filter returns the earlier file with the same content, if there is one, so only the later
  // copies are listed.
  const repeated = files.filter((file) => {
    const drawing = read(file).toString('base64');
    const first = namesake.get(drawing);
    namesake.set(drawing, file);
    return first;
  });
  expect(repeated).toEqual([]);
});

it('has valid file names for all platforms', () => {
  const starts = { png: '\x89PNG', jpg: '\xff\xd8\xff', gif: 'GIF89a' };
  const wrong = files.filter((file) => {
    // An ending that isn't in `starts`, also one in capitals, gives undefined, and the file is
    // then listed as wrong.
    const start = starts[file.split('.')[1] as keyof typeof starts];
    // In latin1 each byte becomes one character, which keeps bytes such as 0x89 comparable.
    return !read(file).toString('latin1').startsWith(start);
  });
  expect(wrong).toEqual([]);
  // Some systems treat upper and lower case letters in file names as the same.
  expect(new Set(files.map((file) => file.toLowerCase())).size).toBe(files.length);
});

it.each([
  'back',
  'search',
  'cancel',
  'dropDown',
  'dropdownWhite',
  'yourFriends',
  'churchIcon',
  'quizShare',
  'comment',
  'close',
  'amen',
  'iwillred',
  'likeactive',
  'fillprayer',
] as const)('draws %s in a single colour, so that it can be tinted', async (name) => {
  const { data, info } = await sharp(read(fileOf({ ...ImageAssets, ...Pictures }[name])))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const colours = new Set<string>();
  for (let pixel = 0; pixel < data.length; pixel += info.channels) {
    // Only opaque pixels count, since half-transparent ones at the edges may have blended colours.
    if (data[pixel + 3] === 255) colours.add(data.subarray(pixel, pixel + 3).toString('hex'));
  }
  // The fourth byte is the opacity of the pixel in the upper left corner. If it were opaque, a
  // tint would fill the background too.
  expect(data[3]).toBe(0);
  expect(colours.size).toBe(1);
});

it.each(['on_boarding1', 'on_boarding2', 'on_boarding3', 'wrapperImg'] as const)(
  'draws %s so dark that small texts on its upper part can be read',
  async (name) => {
    const picture = sharp(read(fileOf({ ...ImageAssets, ...Pictures }[name])));
    const { width, height } = await picture.metadata();
    // The upper 38 percent are examined, for example 380 rows of a picture that is 1000 high.
    // Shrinking them evens out single bright dots.
    const { data, info } = await picture
      .extract({ left: 0, top: 0, width, height: Math.round(height * 0.38) })
      .resize(40, 40)
      .removeAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    const contrasts: number[] = [];
    for (let pixel = 0; pixel < data.length; pixel += info.channels) {
      const ground = `rgb(${data.subarray(pixel, pixel + 3).join()})`;
      contrasts.push(contrast(Colors.White_Opacity_68, ground));
    }
    // The place with the least contrast decides, not the average.
    expect(Math.min(...contrasts)).toBeGreaterThan(4.5);
  },
);
