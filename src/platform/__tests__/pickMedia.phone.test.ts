import * as picker from 'expo-image-picker';

import { pickMedia } from '../pickMedia';

jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('../pictures', () => ({ maySavePictures: async () => false }));

const phone = jest.mocked(picker);
const asset = { uri: 'file:///cache/One.MOV', width: 9, height: 9, fileSize: 70 };

test('a camera that may not be used is told apart from a photo that was not taken', async () => {
  phone.launchCameraAsync.mockResolvedValue({ canceled: true, assets: null });
  const camera = { types: ['image/*'], camera: true };
  const answer = (granted: boolean) =>
    phone.requestCameraPermissionsAsync.mockResolvedValue({ granted } as never);
  answer(false);
  expect(await pickMedia(camera)).toEqual({ files: [], denied: true });
  answer(true);
  expect(await pickMedia(camera)).toEqual({ files: [], denied: false });
});

test('a file has the name, the type and the length that the phone left out', async () => {
  const assets = [{ ...asset, fileName: null, duration: 2500 }];
  phone.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets });
  const { files } = await pickMedia({ types: ['image/*', 'video/*'], several: true });
  const { uri, fileSize: size } = asset;
  expect(files).toEqual([{ uri, name: 'One.MOV', type: 'video/quicktime', size, length: 2.5 }]);
});

test('a picker that is open already counts as nothing picked', async () => {
  phone.launchImageLibraryAsync.mockRejectedValue(new Error('Another one is open'));
  expect(await pickMedia({ types: ['image/*'] })).toEqual({ files: [], denied: false });
});
