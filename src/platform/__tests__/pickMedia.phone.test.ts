/*
 * Runs `pickMedia` against replaced pickers and checks what it makes of their answers: the files,
 * and the flags `denied` and `failed`. Camera and gallery are mocks that each test programs, while
 * `documents` is a small state machine that stays open until a test calls `choose`. The tests
 * share these objects, and the one that sets `isMissing` leaves it set, so the order of the tests
 * matters.
 */
import { File } from 'expo-file-system';
import * as picker from 'expo-image-picker';

import { pickMedia } from '../picking/pickMedia';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
// `documents` is looked up only when a picker is opened, so it can be defined further down.
jest.mock('expo-document-picker', () => ({ getDocumentAsync: () => documents.open() }));
jest.mock('../files/pictures', () => ({ maySavePictures: async () => false }));
jest.mock('../picking/shrink', () => ({
  shrinkPicture: async (file: object) => ({ ...file, uri: '/drawn', type: 'image/jpeg' }),
}));
// The size 90 differs from the 70 in `asset`, so a result shows whether its size was read from the
// file or taken from the picker.
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ size: 90 })) }));

/** The phone's files. It refuses a second picker until the first one has closed. */
const documents = {
  isMissing: false,
  isOpen: false,
  choose: () => {},
  async open() {
    if (this.isOpen) throw fault('ERR_PICKING_IN_PROGRESS');
    this.isOpen = true;
    // `isOpen` stays true after this error, so the next call gets ERR_PICKING_IN_PROGRESS although
    // no picker is showing.
    if (this.isMissing) throw fault('ERR_UNEXPECTED');
    // Hands the promise's resolver to `choose`, so the picker stays open until a test calls that.
    await new Promise<void>((done) => (this.choose = done));
    this.isOpen = false;
    return { canceled: true, assets: null };
  },
};
const phone = jest.mocked(picker);
const asset = { uri: 'file:///cache/One.MOV', width: 9, height: 9, fileSize: 70 };

test('`denied` is true only if the camera may not be used, not if the member takes no photo', async () => {
  phone.launchCameraAsync.mockResolvedValue({ canceled: true, assets: null });
  const camera = { types: ['image/*'], camera: true };
  const answer = (granted: boolean) =>
    phone.requestCameraPermissionsAsync.mockResolvedValue({ granted } as never);
  answer(false);
  expect(await pickMedia(camera)).toMatchObject({ files: [], denied: true });
  answer(true);
  expect(await pickMedia(camera)).toMatchObject({ files: [], denied: false });
});

// The name is the last part of the address, the type follows from its ending .MOV, and 2500
// milliseconds become a length of 2.5 seconds.
test('the name, the type and the length of a file are filled in if the phone leaves them out', async () => {
  const assets = [{ ...asset, fileName: null, duration: 2500 }];
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets });
  const { files } = await pickMedia({ types: ['image/*', 'video/*'], several: true });
  const { uri, fileSize: size } = asset;
  expect(files).toEqual([{ uri, name: 'One.MOV', type: 'video/quicktime', size, length: 2.5 }]);
});

// The HEIC picture gets a new address, name, type and size (90, read from the drawn file). The GIF
// keeps its own, with the picker's 70.
test('a picture in a format that only this phone can show is converted to JPEG', async () => {
  const heic = { ...asset, uri: '/one.heic', fileName: 'One.HEIC', mimeType: 'image/heic' };
  const gif = { ...asset, uri: '/two.gif', fileName: 'Two.gif', mimeType: 'image/gif' };
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets: [heic, gif] });
  const { files } = await pickMedia({ types: ['image/*'], several: true });
  expect(files).toEqual([
    { uri: '/drawn', name: 'One.jpg', type: 'image/jpeg', size: 90 },
    { uri: '/two.gif', name: 'Two.gif', type: 'image/gif', size: 70 },
  ]);
});

const gallery = { types: ['image/*'] };
const fault = (code: string) => Object.assign(new Error(code), { code });

test('a failed pick isn’t mistaken for a cancelled one', async () => {
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: true, assets: null });
  expect(await pickMedia(gallery)).toMatchObject({ files: [], failed: false });
  phone.launchImageLibraryAsync.mockRejectedValue(fault('ERR_FAILED_TO_READ_IMAGE'));
  expect(await pickMedia(gallery)).toMatchObject({ files: [], failed: true });
});

test('the second of two quick presses opens no other picker, and isn’t a failure', async () => {
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets: [asset] });
  // Earlier tests have used the same mock, so calls are counted from here.
  const calls = phone.launchImageLibraryAsync.mock.calls.length;
  const [first, second] = await Promise.all([pickMedia(gallery), pickMedia(gallery)]);
  expect([first.files.length, second]).toEqual([1, { files: [], denied: false, failed: false }]);
  expect(phone.launchImageLibraryAsync).toHaveBeenCalledTimes(calls + 1);

  // On a slow phone, it comes later.
  jest.useFakeTimers();
  // With no types given, the document picker opens. The second press comes 1.5 seconds later,
  // while the first picker is still open, and must not count as a failure either.
  const chosen = pickMedia({});
  await jest.advanceTimersByTimeAsync(1500);
  expect(await pickMedia({})).toMatchObject({ failed: false });
  documents.choose();
  expect(await chosen).toMatchObject({ failed: false });
  jest.useRealTimers();
});

// The second pick meets the same error code as a double press does. It must still be reported as
// failed, because no earlier pick is pending.
test('each pick is reported as failed if the phone has no app that shows its files', async () => {
  documents.isMissing = true;
  expect(await pickMedia({})).toMatchObject({ failed: true });
  expect(await pickMedia({})).toMatchObject({ failed: true });
});

test('if one file can’t be read, the others are still picked', async () => {
  jest.mocked(File).mockImplementationOnce(() => {
    throw new Error('No such file');
  });
  // Without a `fileSize`, the size has to be read from the file, which throws this once. `asset`
  // brings its size along, so it is kept, and `failed` tells of the other.
  const gone = { ...asset, uri: 'file:///gone.jpg', fileSize: undefined };
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets: [gone, asset] });
  const { files, failed } = await pickMedia({ ...gallery, several: true });
  expect([files.map(({ uri }) => uri), failed]).toEqual([[asset.uri], true]);
});
