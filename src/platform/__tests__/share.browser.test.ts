/*
 * Checks what reaches the browser's share dialog: a picture under a readable file name, or nothing
 * if its download failed.
 */
import { sharePicture } from '../files/share';

const share = jest.fn(async (_data: ShareData) => undefined);
Object.assign(navigator, { share, canShare: () => true });

const answerWith = (ok: boolean) => {
  globalThis.fetch = async () => ({ ok, blob: async () => new Blob(['picture']) }) as Response;
};
const song = { address: '/song.jpg', title: 'Слава Богу!', message: 'Listen', subject: '' };

test('the file of a shared picture is named after its title, in any language', async () => {
  answerWith(true);
  await sharePicture(song);
  // The exclamation mark is dropped, while Cyrillic letters and the space stay.
  expect(share.mock.lastCall?.[0].files?.[0].name).toBe('Слава Богу.jpg');
});

test('an error page isn’t shared as a picture', async () => {
  // `fetch` resolves for an error page too, so only `ok` tells it from a picture.
  answerWith(false);
  share.mockClear();
  await expect(sharePicture(song)).rejects.toThrow();
  expect(share).not.toHaveBeenCalled();
});
