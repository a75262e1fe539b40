import { Directory, File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';
import { type HostInstance, Platform } from 'react-native';
import sheet from 'react-native-share';
import { captureRef } from 'react-native-view-shot';

import { savePicture, takePicture } from '../files/pictures';
import { sharePicture } from '../files/share';

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));
jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn() } }));
jest.mock('expo-media-library', () => ({ Asset: { create: jest.fn() } }));

/**
 * Where each system stores a captured picture, and how the address that it returns begins. Android's folder
 * isn't deleted when the login ends.
 */
const captured = {
  ios: { folder: '/private/var/mobile/tmp/ReactNative', prefix: '' },
  android: { folder: '/storage/emulated/0/Android/data/vellora/cache', prefix: 'file://' },
};

const { folder, prefix } = captured[Platform.OS as 'ios' | 'android'];

beforeEach(() => {
  jest.mocked(captureRef).mockImplementation(async () => {
    const file = new File(`file://${folder}/4711.jpg`);
    file.create({ intermediates: true, overwrite: true });
    await file.write('a ticket');
    return `${prefix}${folder}/4711.jpg`;
  });
});

/** Reads a file as another app would, which can only open files in the app's cache. */
async function seenByOthers(address: unknown) {
  expect(address).toMatch(new RegExp(`^${Paths.cache.uri}[^/]+\\.jpg$`));
  return new File(String(address)).text();
}

test('a picture of a part of the screen can be shared and saved', async () => {
  const address = await takePicture({} as HostInstance);
  expect(new Directory(`file://${folder}`).list()).toEqual([]);
  await sharePicture({ address, title: 'Ticket', message: 'See you there', subject: 'Ticket' });
  const [[{ url }]] = jest.mocked(sheet.open).mock.calls;
  expect(await seenByOthers(url)).toBe('a ticket');

  await savePicture(address, 'Ticket 12.jpg');
  const [[saved]] = jest.mocked(Asset.create).mock.calls;
  expect(await seenByOthers(saved)).toBe('a ticket');
});
