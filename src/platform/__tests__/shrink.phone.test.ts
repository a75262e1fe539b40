import { Video } from 'react-native-compressor';

import { shrinkVideo } from '../shrink';

jest.mock('react-native-compressor', () => ({ Video: { compress: jest.fn() } }));

const recorded = { uri: 'file:///IMG_1.MOV', type: 'video/quicktime', name: 'IMG_1.MOV' };

test('a smaller video is sent as what it has become, and otherwise as it was', async () => {
  jest.mocked(Video.compress).mockResolvedValueOnce('file:///4711.mp4');
  expect(await shrinkVideo(recorded)).toEqual({
    uri: 'file:///4711.mp4',
    type: 'video/mp4',
    name: 'IMG_1.mp4',
  });
  jest.mocked(Video.compress).mockRejectedValueOnce(new Error('Compression failed'));
  expect(await shrinkVideo(recorded)).toEqual(recorded);
});
