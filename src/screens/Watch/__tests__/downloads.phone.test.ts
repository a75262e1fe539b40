import { Directory, File, Paths } from 'expo-file-system';

import { watchContent } from '@/core/records/watch';
import { keptVideos } from '@/platform/keptVideos';

import { deleteDownload, download, shownName } from '../downloads';

jest.mock('@/platform/nativeToast', () => ({ showNativeToast: () => true }));

const movie = (media_id: number, main_title: string) =>
  watchContent.read({ media_id, content_type: '1', main_title, file_path: `watch/${media_id}/` })!;
const episode = (media_id: number, series: string, episode_title: string) => ({
  ...movie(media_id, series),
  content_type: '2',
  episode_title,
});
const titles = async () => (await keptVideos()).map(shownName).sort();

/** Whether the connection is lost after half of each file. */
let breaksOff = false;
beforeEach(async () => {
  breaksOff = false;
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (url, place) => {
    const file = new File(place as File);
    file.create();
    await file.write(breaksOff ? 'half' : `all of ${String(url)}`);
    if (breaksOff) throw new Error('The connection was lost');
    return file;
  });
  for (const name of await keptVideos()) await deleteDownload(name);
});

test('an interrupted download leaves no file, and can be started again', async () => {
  const film = movie(1, 'The Ferry');
  breaksOff = true;
  expect(await download(film)).toBe(false);
  expect(await titles()).toEqual([]);
  expect(new Directory(Paths.cache).list().filter(({ name }) => name.endsWith('.part'))).toEqual(
    [],
  );
  breaksOff = false;
  expect(await download(film)).toBe(true);
  expect(await download(film)).toBe(false);
  expect(await titles()).toEqual(['The Ferry']);
});

test('videos with the same title get different names, even if they are downloaded at once', async () => {
  const firsts = [episode(1, 'Harvest', 'Episode 1'), episode(2, 'On Foot', 'Episode 1')];
  expect(await Promise.all([...firsts, firsts[0]].map(download))).toEqual([true, true, false]);
  await download(movie(3, 'Episode 1'));
  expect(await titles()).toEqual(['Episode 1', 'Episode 1 (2)', 'Episode 1 (On Foot)']);

  // The app still knows which videos the other files contain.
  await deleteDownload('Episode 1.mp4');
  expect(await download(firsts[1])).toBe(false);
  expect(await download(firsts[0])).toBe(true);
});

test.each([
  ['50 % off? #1', '50 % off? #1'],
  ['Yes/No', 'Yes-No'],
  ['../../SQLite/chats', '..-..-SQLite-chats'],
  ['Trailer.mp4 (old)', 'Trailer (old).mp4'],
  ['', 'Video'],
  ['é'.repeat(300), 'é'.repeat(90)],
])(
  'a video called %j is stored in the folder for downloads, and listed as %j',
  async (title, shown) => {
    await download(movie(1, title));
    expect(await titles()).toEqual([shown]);
    expect(await download(movie(2, title))).toBe(true);
    expect(await titles()).toHaveLength(2);
  },
);
