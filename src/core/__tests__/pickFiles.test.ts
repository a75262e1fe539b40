/*
 * Checks what `pickFiles` does with the result of a mocked `pickMedia`: which toast it shows, and
 * which files it passes on.
 */
import { pickMedia } from '@/platform/picking/pickMedia';

import { pickFiles } from '../device/pickFiles';
import { showToast } from '../device/toast';

jest.mock('@/platform/picking/pickMedia', () => ({ pickMedia: jest.fn() }));
jest.mock('../device/toast', () => ({ showToast: jest.fn() }));

const photo = { uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg', size: 9 };

// Neither a cancelled pick nor a failed one brings files, so `failed` alone decides whether there
// is a toast, and `camera` changes its text.
test.each([
  ['cancelled', {}, false, []],
  ['failed', {}, true, [['A file could not be opened.']]],
  ['failed at the camera', { camera: true }, true, [['The photo could not be taken.']]],
])('a pick that has %s', async (_name, way, failed, toasts) => {
  jest.mocked(pickMedia).mockResolvedValue({ files: [], denied: false, failed });
  await pickFiles({ types: ['image/*'], ...way });
  expect(jest.mocked(showToast).mock.calls).toEqual(toasts);
  // The mock collects calls across rows, while each row compares the complete list.
  jest.mocked(showToast).mockClear();
});

test('files that others can’t open are left out', async () => {
  // Two files are left out for different reasons, a HEIC type and a size of 0, but they share one
  // toast.
  const files = [photo, { ...photo, type: 'image/heic' }, { ...photo, size: 0 }];
  jest.mocked(pickMedia).mockResolvedValue({ files, denied: false, failed: false });
  expect((await pickFiles({ types: ['image/*'] })).files).toEqual([photo]);
  expect(showToast).toHaveBeenCalledTimes(1);
});
