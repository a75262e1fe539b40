/*
 * Checks which traces of place and device are left in a file after `pickMedia`, and in what
 * `keepPhoto` hands to the gallery. The mocked pickers return addresses of files that the tests
 * have written to the cache beforehand. `toldBy` then searches the bytes of the resulting file, so
 * `undefined` means that nothing was found.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import * as picker from 'expo-image-picker';
import { readFileSync } from 'node:fs';

import { savePicture } from '../files/pictures';
import { keepPhoto, pickMedia } from '../picking/pickMedia';
import { box, film, numbers, photo, TOLD, track } from './fakes/taken';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-file-system', () => jest.requireActual('./fakes/fileSystem'));
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: async () => ({ granted: true }),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('../files/pictures', () => ({
  maySavePictures: async () => true,
  savePicture: jest.fn(),
}));
jest.mock('../media/clipPlayer', () => ({ lengthOf: async () => 7 }));

/** Pickers copy each chosen file into the app's cache. */
async function copied(name: string, content: Uint8Array): Promise<string> {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  await file.write(content);
  return file.uri;
}

async function toldBy(uri: string): Promise<string | undefined> {
  const content = Buffer.from(await new File(uri).bytes());
  // Latin-1 turns each byte into one character, so text is found even between binary data. Only
  // the first match is returned.
  return TOLD.exec(content.toString('latin1'))?.[0];
}

const size = { width: 9, height: 9 };

test('a new photo tells its place only in the phone’s own gallery', async () => {
  const uri = await copied('new.jpg', await photo('jpeg'));
  const assets = [{ uri, mimeType: 'image/jpeg', ...size }];
  jest.mocked(picker.launchCameraAsync).mockResolvedValue({ canceled: false, assets });
  const { files } = await pickMedia({ types: ['image/*'], camera: true });
  expect(await toldBy(files[0].uri)).toBeUndefined();

  const kept: (string | undefined)[] = [];
  jest.mocked(savePicture).mockImplementation(async (address) => {
    // Reads the file during the call, because it may be gone afterwards.
    kept.push(await toldBy(address));
    return address;
  });
  await keepPhoto(files[0]);
  expect(kept).toEqual(['Acme']);
  // A further copy left in the cache would fail here. This relies on no earlier test having left a
  // file there.
  expect(new File(uri).parentDirectory.list()).toHaveLength(1);
});

/** Picks a file from the folders. Returns what it tells then. */
async function picked(content: Uint8Array, mimeType: string, types?: string[]) {
  // Writes the whole film anew, so a second pick doesn't depend on what the first did to the file.
  const uri = await copied('film.mp4', content);
  const asset = { uri, name: 'film.mp4', mimeType, lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  const { files } = await pickMedia({ types, inFolders: true });
  return toldBy(files[0].uri);
}

test.each(['video/mp4', 'audio/mp4'])(
  'a chosen file of the type %s doesn’t tell its place, unless it is sent as a document',
  async (type) => {
    const video = film(readFileSync('server/media/video/morning_q_low.mp4'));
    expect(await picked(video, type)).toBe('+51.5007');
    expect(await picked(video, type, [type.replace('mp4', '*')])).toBeUndefined();
  },
);

test('a damaged video whose subtitles seem to be far behind its end can be chosen, too', async () => {
  // The two places have eight bytes each: -1, -1 gives 2^64 - 1, and 0, 0 gives 0. The simulated
  // file refuses to move to the first, as it is beyond 2^63.
  const subtitles = track('tx3g', box('co64', numbers(0, 2, -1, -1, 0, 0)));
  const pictures = box('mdat', Buffer.alloc(300_000));
  const video = [box('ftyp'), box('moov', subtitles), pictures, box('sefd', 'London')];
  expect(await picked(Buffer.concat(video), 'video/mp4', ['video/*'])).toBeUndefined();
});
