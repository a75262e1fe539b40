/*
 * Runs `originIn` over pictures and videos built in memory and checks what its changes leave
 * behind. The tests pass a file to `hidden`, which applies the changes to a copy, and then search
 * that copy with `told` or compare it with the expected file. The last two only ask that damaged
 * or cut-off files are worked through without an error.
 */
import { readFileSync } from 'node:fs';
import sharp from 'sharp';

import { box, film, numbers, photo, TOLD, track, XMP } from '../../../__tests__/fakes/taken';
import { originIn } from '../originIn';

/** Returns the file with all changes. */
async function hidden(file: Buffer): Promise<Buffer> {
  // The copy takes the changes, so `originIn` goes on reading the untouched file. `set` throws if
  // a change reaches past the end.
  const clean = Buffer.from(file);
  const read = async (at: number, length: number) => new Uint8Array(file.subarray(at, at + length));
  for await (const { at, bytes } of originIn({ size: file.length, read })) clean.set(bytes, at);
  return clean;
}

/** What a file still tells. */
const told = (file: Buffer) => file.toString('latin1').match(new RegExp(TOLD, 'g'));

/** An animation that begins with XMP data. */
async function animation(xmp: string): Promise<Buffer> {
  const frames = sharp({ create: { width: 9, height: 9, channels: 3, background: 'red' } });
  const gif = await frames.gif().toBuffer();
  const start = gif.indexOf('\x21\xf9', 0, 'latin1');
  // `\x0b` is 11, the length of `XMP DataXMP`, and the last `\0` ends the block. With `latin1`,
  // each of these characters becomes one byte.
  const data = Buffer.from(`\x21\xff\x0bXMP DataXMP${xmp}\0`, 'latin1');
  return Buffer.concat([gif.subarray(0, start), data, gif.subarray(start)]);
}
/** These bytes usually follow the text, and lead to the end of the data. */
const LANDING = String.fromCharCode(1, ...Array.from({ length: 256 }, (_, at) => 255 - at));

const pictures = {
  JPEG: () => photo('jpeg'),
  PNG: () => photo('png'),
  WebP: () => photo('webp'),
  HEIF: () => photo('avif'),
  // The text has no block lengths here, so a viewer takes its characters for lengths and can land
  // anywhere in `LANDING`. From the byte 254, for example, it skips 254 bytes and arrives at the
  // closing `\0`.
  GIF: () => animation(XMP + LANDING),
  'GIF in blocks': () => animation(String.fromCharCode(XMP.length) + XMP),
};
const names = Object.keys(pictures) as (keyof typeof pictures)[];

test.each(names)('a %s picture tells no place and no device, but looks the same', async (name) => {
  const taken = await pictures[name]();
  // Otherwise a picture that told nothing from the start would pass, too.
  expect(told(taken)).toContain('London');
  const clean = await hidden(taken);
  expect(told(clean)).toBeNull();
  const seen = (file: Buffer) =>
    sharp(file).autoOrient().raw().toBuffer({ resolveWithObject: true });
  expect(await seen(clean)).toEqual(await seen(taken));
});

const MORNING = readFileSync('server/media/video/morning_q_low.mp4');

const LIST = '<Container:Directory><Container:Item Item:Length="4711"/></Container:Directory>';

test.each([
  ['with', LIST],
  ['without', ''],
])(
  'a photo %s a list of its pictures keeps its date, and the second one that makes it brighter',
  async (_with, list) => {
    // One element holds both what must go, the city, and what must stay, the version and the list,
    // so it can't simply be blanked as a whole.
    const brighter = `<rdf:Description hdrgm:Version="1.0" City="London">${list}`;
    const second = await photo('jpeg', 'hdrgm:GainMapMax="2"');
    const first = await photo('jpeg', brighter.padEnd(1000));
    const clean = await hidden(Buffer.concat([first, second, film(MORNING)]));
    expect(told(clean)).toBeNull();
    const text = clean.toString('latin1');
    expect(text).toContain('2026:05:04 10:11:12');
    expect(text).toMatch(/hdrgm:Version="1.0"/);
    expect(text).toContain(`>${list}</rdf:Description>`);
    expect(text).toContain('hdrgm:GainMapMax="2"');
  },
);

test('a video tells no place and no device, wherever a camera app has written them', async () => {
  // `\x1c` is 28: 4 bytes for the short size, 4 for the type, 8 for this long size and 12 for the
  // text.
  const pictures = box('mdat', '\0\0\0\0\0\0\0\x1c', 'all pictures');
  // The size is so large that it comes after the type.
  pictures.writeUInt32BE(1);
  // Called with `box` for the original and with `emptied` for the expected result. What is made
  // with `box` itself, such as `uuid`, must survive.
  const video = (texts: typeof box, end: string) =>
    Buffer.concat([
      box('ftyp', 'qt  '),
      pictures,
      box(
        'moov',
        box('mvhd', 'length'),
        box('trak', box('tkhd', 'orientation'), box('uuid', 'round'), texts('udta', 'London')),
        texts('meta', 'Acme'),
      ),
      texts('meta', 'Acme'),
      texts('sefd', 'Acme'),
      Buffer.from(end, 'latin1'),
    ]);
  const clean = await hidden(video(box, 'no box, London'));
  const emptied: typeof box = (_type, { length }) => box('free', '\0'.repeat(length));
  // The 14 loose bytes become a `free` box: 8 for its header and 6 zeros. A size of 0 means that
  // it reaches to the end of the file.
  expect(clean).toEqual(video(emptied, '\0\0\0\0free\0\0\0\0\0\0'));
});

// The last two rows share the type `tx3g`, so only the text can decide.
test.each([
  ['an action camera', 'gpmd', 'London', 'Paris', true],
  ['an action camera that adds its serial number', 'fdsc', 'Acme 4', '71147', true],
  ['a drone that writes subtitles', 'tx3g', 'GPS (5', 'GPS (', true],
  ['a phone with usual subtitles', 'tx3g', 'Amen, ', 'amen!', false],
])(
  'a video of %s has no track that tells its place or its device',
  async (_camera, type, first, second, tellsPlace) => {
    // The two places in the file: 8 + 8 bytes of headers and `picture` make 23; 6 bytes of text
    // and `sound` lead to 34. So the texts must have 6 and 5 characters.
    const places = track(type, box('stco', numbers(0, 2, 23, 34)));
    const video = (one: string, other: string, last: Buffer) =>
      Buffer.concat([
        box('ftyp'),
        box('mdat', 'picture', one, 'sound', other, 'picture'),
        box('moov', last),
      ]);
    const taken = video(first, second, places);
    // Less 8 for the header, so that the box is as long as the track it replaces.
    const free = box('free', Buffer.alloc(places.length - 8));
    const clean = video('\0'.repeat(6), '\0'.repeat(5), free);
    expect(await hidden(taken)).toEqual(tellsPlace ? clean : taken);
  },
);

test('a picture that was cut off keeps the beginning of its items', async () => {
  // The size of the box now promises one byte more than there is.
  const items = box('meta', '\0\0\0\0', 'items').subarray(0, -1);
  const file = Buffer.concat([box('ftyp'), items]);
  expect(await hidden(file)).toEqual(file);
});

/** A photo whose first list of EXIF entries contains itself. */
async function circle() {
  const taken = await photo('jpeg');
  const start = taken.indexOf('II*\0');
  // This is the EXIF entry that points to a further list. Its value, 8 bytes in, gets the position
  // of the first list.
  const link = taken.indexOf('\x69\x87', start, 'latin1');
  taken.writeUInt32LE(taken.readUInt32LE(start + 4), link + 8);
  return taken;
}

/** A picture that has its data in parts without a length. They take up no space in the list. */
function endless() {
  // An entry takes 10 bytes here and claims 65535 parts, so the 300,000 bytes name almost two
  // billion.
  const places = box('iloc', '\x02\0\0\0', '\0\0', Buffer.alloc(3e5, 0xff));
  return Buffer.concat([box('ftyp'), box('meta', '\0\0\0\0', box('iinf', numbers(0, 0)), places)]);
}

test.each([
  ['a million parts', () => Buffer.concat([box('ftyp'), Buffer.alloc(8e6, box('free'))])],
  ['a list that contains itself', circle],
  ['a short list of billions of places', endless],
])('a file with %s doesn’t keep the app busy', async (_fault, file) => {
  // What counts is that `hidden` comes back at all.
  expect(await hidden(await file())).toBeDefined();
});

test('a file can end anywhere', async () => {
  const whole = await Promise.all([film(MORNING), ...names.map((name) => pictures[name]())]);
  for (const file of whole) {
    // Tries at most 50 lengths of each file, beginning with the empty one: 1020 bytes are cut at
    // 0, 21, 42 and so on.
    for (let length = 0; length < file.length; length += Math.ceil(file.length / 50)) {
      expect(await hidden(file.subarray(0, length))).toHaveLength(length);
    }
  }
});
