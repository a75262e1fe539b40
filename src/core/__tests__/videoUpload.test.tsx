/*
 * Checks which video the upload hook keeps when several choices are open at once. The picker is
 * replaced by promises that the test settles in an order of its own.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Picked, PickedFile } from '@/platform/picking/pickMedia';

import { useVideoUpload } from '../hooks/useVideoUpload';

/**
 * Holds the function that ends each choice, in the order in which `pick` was called.
 */
const mockChoices: ((picked: Picked) => void)[] = [];
jest.mock('@/platform/picking/pickMedia', () => ({
  pickMedia: () => new Promise((done) => mockChoices.push(done)),
}));

const file = (name: string): PickedFile => ({
  uri: `file:///${name}`,
  name,
  type: 'video/mp4',
  size: 1,
});

test('the video that was chosen last stays, even if an earlier one takes longer to read', async () => {
  const { result } = await renderHook(() => useVideoUpload({ path: 'api/chunkUploadApi' }));
  const choose = (at: number, ...files: PickedFile[]) =>
    act(async () => mockChoices[at]({ files, denied: false, failed: false }));
  await act(async () => [1, 2, 3].forEach(() => void result.current.pick()));
  // The third choice ends without a file and must not invalidate the earlier ones. The second then
  // sets the video, and the first, which was opened before it, comes too late to replace it.
  await choose(2);
  expect(result.current.video).toBeUndefined();
  await choose(1, file('short.mp4'));
  await choose(0, file('long.mp4'));
  expect(result.current.video?.name).toBe('short.mp4');
});
