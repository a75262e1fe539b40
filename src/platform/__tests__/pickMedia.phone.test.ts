import * as picker from 'expo-image-picker';

import { pickMedia } from '../pickMedia';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('../pictures', () => ({ maySavePictures: async () => false }));
jest.mock('../shrink', () => ({
  shrinkPicture: async (file: object) => ({ ...file, uri: '/drawn', type: 'image/jpeg' }),
}));
jest.mock('expo-file-system', () => ({
  File: class {
    size = 90;
  },
}));

const phone = jest.mocked(picker);
const asset = { uri: 'file:///cache/One.MOV', width: 9, height: 9, fileSize: 70 };

test('`denied` is true only if the camera may not be used, not if the member takes no photo', async () => {
  phone.launchCameraAsync.mockResolvedValue({ canceled: true, assets: null });
  const camera = { types: ['image/*'], camera: true };
  const answer = (granted: boolean) =>
    phone.requestCameraPermissionsAsync.mockResolvedValue({ granted } as never);
  answer(false);
  expect(await pickMedia(camera)).toEqual({ files: [], denied: true });
  answer(true);
  expect(await pickMedia(camera)).toEqual({ files: [], denied: false });
});

test('the name, the type and the length of a file are filled in if the phone leaves them out', async () => {
  const assets = [{ ...asset, fileName: null, duration: 2500 }];
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets });
  const { files } = await pickMedia({ types: ['image/*', 'video/*'], several: true });
  const { uri, fileSize: size } = asset;
  expect(files).toEqual([{ uri, name: 'One.MOV', type: 'video/quicktime', size, length: 2.5 }]);
});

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

test('if another picker is already open, no files are chosen', async () => {
  phone.launchImageLibraryAsync.mockRejectedValue(new Error('Another one is open'));
  expect(await pickMedia({ types: ['image/*'] })).toEqual({ files: [], denied: false });
});
