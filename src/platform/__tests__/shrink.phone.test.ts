/*
 * Shrinks real pictures and checks the resulting files, pixels included. `sharp` makes the source
 * and reads the result, while the replaced manipulator keeps the pictures in memory in `drawn` and
 * can pretend that the storage is full. Videos are only checked for what is made of the
 * compressor's answer.
 */
import { File, Paths } from 'expo-file-system';
import { Video } from 'react-native-compressor';
import sharp from 'sharp';

import { shrinkPicture, shrinkVideo } from '../picking/shrink';
import { drawn, storage } from './fakes/pictures';

jest.mock('react-native-compressor', () => ({ Video: { compress: jest.fn() } }));
jest.mock('expo-image-manipulator', () => jest.requireActual('./fakes/pictures'));

// The flag belongs to the shared replacement, so it would make the pictures of later tests fail as
// well.
afterEach(() => void (storage.isFull = false));

/** Shrinks a picture with one colour. Returns its format and width, and the colour of its first pixel. */
async function shrunk(type: 'png' | 'webp' | 'gif', background: string, channels: 3 | 4) {
  const picture = sharp({ create: { width: 3000, height: 9, channels, background } });
  const file = new File(Paths.cache, `picture.${type}`);
  file.create({ overwrite: true });
  await file.write(await picture.toFormat(type, { lossless: true }).toBuffer());
  const small = await shrinkPicture({ uri: file.uri, type: `image/${type}`, name: file.name });
  const data = await new File(small.uri).bytes();
  const { format, width } = await sharp(data).metadata();
  // The raw data begins with red, green, blue and alpha of the first pixel. JPEG has no alpha, so
  // `ensureAlpha` adds 255, and a transparent pixel that had turned black would read 0 and 255.
  const [red, , , alpha] = await sharp(data).ensureAlpha().raw().toBuffer();
  return { type: small.type, format, width, isBlack: red === 0 && alpha === 255 };
}

test('a large picture becomes a small JPEG file, and leaves the memory', async () => {
  const small = { type: 'image/jpeg', format: 'jpeg', width: 1600, isBlack: false };
  expect(await shrunk('png', 'red', 3)).toEqual(small);
  // Pictures in memory have to be released explicitly. None may be left, here or after the failure
  // below.
  expect(drawn.size).toBe(0);
});

// JPEG can't store transparency, so these parts need a background before the conversion.
test.each(['png', 'webp', 'gif'] as const)(
  'the transparent parts of a %s picture don’t turn black',
  async (type) => {
    expect(await shrunk(type, 'transparent', 4)).toMatchObject({ isBlack: false, width: 1600 });
  },
);

test('a picture leaves the memory, and is sent as it is, if the storage is full', async () => {
  storage.isFull = true;
  expect(await shrunk('png', 'red', 3)).toMatchObject({ type: 'image/png', width: 3000 });
  expect(drawn.size).toBe(0);
});

const recorded = { uri: 'file:///IMG_1.MOV', type: 'video/quicktime', name: 'IMG_1.MOV' };

test('a video is sent with its new type and name if it became smaller, and unchanged otherwise', async () => {
  // The new file is called 4711, but the name stays that of the recording, with only its ending
  // changed to fit the new type.
  jest.mocked(Video.compress).mockResolvedValueOnce('file:///4711.mp4');
  expect(await shrinkVideo(recorded)).toEqual({
    uri: 'file:///4711.mp4',
    type: 'video/mp4',
    name: 'IMG_1.mp4',
  });
  // A failed compression isn't an error for the caller, who gets the original file back.
  jest.mocked(Video.compress).mockRejectedValueOnce(new Error('Compression failed'));
  expect(await shrinkVideo(recorded)).toEqual(recorded);
});
