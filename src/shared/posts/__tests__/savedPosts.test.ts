/*
 * Checks which picture stands for a saved post and for a collection of them.
 */
import type { PostFile } from '@/core/records/posts';

import { thumbnailOf } from '../media';
import { collection } from '../savedPosts';

const file = (file_type: string, image: string, thumbnail = ''): PostFile => ({
  id: 1,
  file_type,
  image,
  thumbnail,
});

// For a video, `_q_low.mp4` gives way to `.png`. Among pictures the first file counts, with its
// thumbnail before its image.
test.each([
  ['a video’s still picture', [file('mp4', 'v/choir_q_low.mp4')], 'v/choir.png'],
  [
    'a small picture',
    [file('jpg', 'p/big.jpg', 'p/small.jpg'), file('jpg', 'p/2.jpg')],
    'p/small.jpg',
  ],
  ['a picture without a small one', [file('jpg', 'p/big.jpg')], 'p/big.jpg'],
  ['the author, without files', [], 'anna.jpg'],
])('a saved post shows %s', (_what, files, shown) => {
  expect(thumbnailOf({ files, profile_image: 'anna.jpg' })).toBe(shown);
});

// `image` may be a path, a list of records or absent.
test.each([
  ['p/1.jpg', 'p/1.jpg'],
  [[{ image: 'p/1.jpg' }, { image: 'p/2.jpg' }], 'p/1.jpg'],
  [[], ''],
  [undefined, ''],
])('a collection’s picture is found in %j', (image, path) => {
  expect(collection.read({ id: 1, image })?.image).toBe(path);
});
