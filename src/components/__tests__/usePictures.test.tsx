/*
 * Checks which picture files are released, and when, while `shrinkPicture` is replaced by a
 * conversion that the test controls. A picked file is released once its converted copy exists, and
 * the copy when the screen closes.
 */
import { act, renderHook } from '@testing-library/react-native';

import { releaseFile } from '@/platform/files/files';
import { shrinkPicture } from '@/platform/picking/shrink';

import { usePictures } from '../form/usePictures';

jest.mock('@/platform/files/files', () => ({ releaseFile: jest.fn() }));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));
jest.mock('@/platform/picking/shrink', () => ({ shrinkPicture: jest.fn() }));

const file = (uri: string) => ({ uri, type: 'image/jpeg', name: uri });
const released = () => jest.mocked(releaseFile).mock.calls.map(([uri]) => uri);

test('pictures are released when the screen closes, even those that are converted only afterwards', async () => {
  let convert = (_picture: ReturnType<typeof file>) => {};
  // Each call replaces `convert` with the function that ends the newest conversion, so one has to
  // be finished before the next begins.
  jest.mocked(shrinkPicture).mockImplementation(() => new Promise((done) => (convert = done)));
  const { result, unmount } = await renderHook(() => usePictures({}));
  // `add` isn't awaited, because it can't finish before `convert` is called and the test would
  // hang.
  await act(async () => void result.current.add([file('picked 1')]));
  await act(async () => convert(file('converted 1')));
  await act(async () => void result.current.add([file('picked 2')]));
  expect(released()).toEqual(['picked 1']);

  await unmount();
  // The second picked file is still being converted, so it must not be released yet.
  expect(released()).toEqual(['picked 1', 'converted 1']);
  await act(async () => convert(file('converted 2')));
  expect(released().slice(2)).toEqual(['picked 2', 'converted 2']);
});

test('a picture that can’t be read is left out, and the present ones stay', async () => {
  // A picture that can't be read comes back unconverted, as the same object, and this is what
  // marks it as broken.
  jest
    .mocked(shrinkPicture)
    .mockImplementation(async (picked) =>
      picked.uri === 'broken' ? picked : file(`converted ${picked.uri}`),
    );
  const { result } = await renderHook(() => usePictures({}));
  await act(() => result.current.add([file('broken'), file('whole')]));
  await act(() => result.current.add([file('broken')]));
  expect(result.current.pictures.map(({ uri }) => uri)).toEqual(['converted whole']);
});
