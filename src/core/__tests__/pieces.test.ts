/*
 * Checks that `piecesOf` cuts the data URL of a file into numbered pieces that join up to exactly
 * the same text, and that it reads a large file bit by bit. Both tests put a fake file into
 * `mockFile`, which the mocked `openFile` returns.
 */
import type { OpenFile } from '@/platform/files/openFile';

import { piecesOf } from '../connection/pieces';

let mockFile: OpenFile;
jest.mock('@/platform/files/openFile', () => ({ openFile: async () => mockFile }));

async function cut() {
  const pieces = [];
  for await (const piece of piecesOf('file:///video', 'video')) pieces.push(piece);
  return pieces;
}

// The prefix `data:video;base64,` has 18 letters, which explains the 18 pieces of an empty file.
// With 98 bytes there are 132 more letters, 150 in all, so pieces of 2 letters give 75.
test.each([
  // The text of a very small file has fewer letters than the usual 100 pieces.
  { bytes: 0, count: 18 },
  { bytes: 1, count: 22 },
  { bytes: 98, count: 75 },
  { bytes: 735, count: 100 },
  { bytes: 7352, count: 100 },
])('the pieces of a file with $bytes bytes make up the whole file', async ({ bytes, count }) => {
  // The values repeat only after 256 bytes, so a part that is read from a wrong position usually
  // changes the text.
  const content = Buffer.from(Array.from({ length: bytes }, (_, at) => (at * 7) % 256));
  mockFile = {
    size: bytes,
    read: async (from, length) => content.subarray(from, from + length).toString('base64'),
  };
  const text = `data:video;base64,${content.toString('base64')}`;
  const pieces = await cut();
  expect(pieces.map(({ chunk }) => chunk).join('')).toBe(text);
  expect(pieces.map(({ chunkid }) => chunkid)).toEqual(pieces.map((_, at) => at + 1));
  expect(new Set(pieces.map(({ size, totalchunk }) => `${size} ${totalchunk}`))).toEqual(
    new Set([`${text.length} ${count}`]),
  );
});

test('only about a hundredth of a large file is read at a time', async () => {
  const size = 200 * 1024 * 1024;
  let largest = 0;
  mockFile = {
    size,
    read: async (from, length) => {
      largest = Math.max(largest, length);
      // Each read is rounded up to whole groups of 4 letters, as base64 does. A length that isn't
      // a multiple of 3 before the end of the file would therefore make the total below too large.
      return 'A'.repeat(4 * Math.ceil(Math.min(length, size - from) / 3));
    },
  };
  let letters = 0;
  for await (const { chunk } of piecesOf('file:///video', 'video')) letters += chunk.length;
  expect(letters).toBe('data:video;base64,'.length + 4 * Math.ceil(size / 3));
  expect(largest).toBeLessThan(size / 100 + 10);
});
