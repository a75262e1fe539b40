/*
 * Checks what clearCaches removes and what it spares, with a fake file system and a replaced
 * native function for cookies. The caller names the files to keep by their uri.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { NativeModules } from 'react-native';

import { clearCaches } from '../files/caches';

jest.mock('expo-file-system', () => jest.requireActual('./fakes/fileSystem'));
jest.mock('expo-image', () => ({
  Image: { clearMemoryCache: async () => true, clearDiskCache: async () => true },
}));

let cookies: string[] = [];
NativeModules.Networking.clearCookies = () => (cookies = []);

test('clearing the caches deletes all files except those that are still to be sent', async () => {
  const files = [
    ['ImagePicker', 'waiting.jpg'],
    ['ImagePicker', 'sent.jpg'],
    ['ImageManipulator', 'smaller.jpg'],
    ['opened.pdf'],
    ['../../tmp/ReactNative', 'captured.jpg'],
  ].map((place) => new File(Paths.cache, ...place));
  files.forEach((file) => file.create({ intermediates: true }));
  // Only the first file is kept. Its neighbour "sent.jpg" must go, so a folder can't be spared as
  // a whole because of one file in it.
  const [waiting] = files;
  await clearCaches([waiting.uri]);
  expect(files.filter(({ exists }) => exists)).toEqual([waiting]);
  expect(new Directory(Paths.cache, 'ImageManipulator').exists).toBe(false);
});

test('the next member’s requests don’t contain the cookies of the last one', async () => {
  cookies = ['session=of-the-last-member'];
  await clearCaches([]);
  expect(cookies).toEqual([]);
});
