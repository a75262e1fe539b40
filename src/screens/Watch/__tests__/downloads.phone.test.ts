/*
 * Checks how videos are downloaded, named, deleted and assigned to members. The network is
 * replaced by a mock that writes a short text into the file, so the tests can look at the files
 * that result. `titles` lists what is stored, `ownTitles` what the signed-in member finds, and
 * several tests depend on the difference. The stored videos are deleted before each test.
 */
import { Directory, File, Paths } from 'expo-file-system';

import { ManageData } from '@/core/connection/ManageData';
import { endLogin } from '@/core/connection/session';
import { allDownloads, DOWNLOADED, isOwn } from '@/core/device/downloads';
import { storage } from '@/core/device/storage';
import { watchContent } from '@/core/records/watch';
import { keptVideos } from '@/platform/files/keptVideos';

import { deleteVideo, download, shownName } from '../downloads';

jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: () => true }));

/**
 * `read` may give null for a record that it can't use, hence the `!`; these records are complete.
 */
const movie = (media_id: number, main_title: string) =>
  watchContent.read({ media_id, content_type: '1', main_title, file_path: `watch/${media_id}/` })!;
/**
 * The type has to follow the spread, which brings the '1' of a movie with it.
 */
const episode = (media_id: number, series: string, episode_title: string) => ({
  ...movie(media_id, series),
  content_type: '2',
  episode_title,
});
/**
 * Sorted, so that the tests don't depend on the order in which the files are listed.
 */
const titles = async () => (await keptVideos()).map(shownName).sort();
/** The titles that the signed-in member finds. */
const ownTitles = async () =>
  (await allDownloads())
    .filter((kept) => isOwn(kept, ManageData.LoginUserID))
    .map(({ name }) => shownName(name))
    .sort();

/** Whether the connection is lost after half of each file. */
let breaksOff = false;
beforeEach(async () => {
  breaksOff = false;
  jest.spyOn(console, 'log').mockImplementation();
  // Writes before it throws, so that a lost connection really leaves half a file behind for
  // `download` to clear away.
  jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (url, place) => {
    const file = new File(place as File);
    file.create();
    await file.write(breaksOff ? 'half' : `all of ${String(url)}`);
    if (breaksOff) throw new Error('The connection was lost');
    return file;
  });
  // Goes through `deleteVideo` instead of removing the files directly, so that the app's own steps
  // for a deletion run as well.
  for (const name of await keptVideos()) await deleteVideo(name);
});

test('an interrupted download leaves no file, and can be started again', async () => {
  const film = movie(1, 'The Ferry');
  breaksOff = true;
  expect(await download(film)).toBe(false);
  expect(await titles()).toEqual([]);
  // Half a file must not remain in the cache either, where its name would end in '.part'.
  expect(new Directory(Paths.cache).list().filter(({ name }) => name.endsWith('.part'))).toEqual(
    [],
  );
  breaksOff = false;
  expect(await download(film)).toBe(true);
  // Here false doesn't mean a failure: the film is already stored, and the list still has one
  // entry.
  expect(await download(film)).toBe(false);
  expect(await titles()).toEqual(['The Ferry']);
});

test('videos with the same title get different names, even if they are downloaded at once', async () => {
  const firsts = [episode(1, 'Harvest', 'Episode 1'), episode(2, 'On Foot', 'Episode 1')];
  // All three downloads start before the first one ends. The last is the same video as the first,
  // so it gives false instead of storing a second file.
  expect(await Promise.all([...firsts, firsts[0]].map(download))).toEqual([true, true, false]);
  await download(movie(3, 'Episode 1'));
  // The first episode gets the plain title, the second adds its series, and the movie, which has
  // no series to add, gets a number.
  expect(await titles()).toEqual(['Episode 1', 'Episode 1 (2)', 'Episode 1 (On Foot)']);

  // The app still knows which videos the other files contain.
  await deleteVideo('Episode 1.mp4');
  // Video 2 is still stored as 'Episode 1 (On Foot)', so it isn't downloaded again, although the
  // file with the plain name is gone. Video 1 was deleted and can be downloaded anew.
  expect(await download(firsts[1])).toBe(false);
  expect(await download(firsts[0])).toBe(true);
});

// Each row holds a title and the name that is listed for it. Slashes become dashes, so a title
// such as '../../SQLite/chats' can't lead to another folder. Half of a surrogate pair is replaced
// too, and an empty title gets a name.
test.each([
  ['50 % off? #1', '50 % off? #1'],
  ['Yes/No', 'Yes-No'],
  ['Joy \ud83c', 'Joy -'],
  ['../../SQLite/chats', '..-..-SQLite-chats'],
  ['Trailer.mp4 (old)', 'Trailer (old).mp4'],
  ['', 'Video'],
  ['é'.repeat(300), 'é'.repeat(90)],
])(
  'a video called %j is stored in the folder for downloads, and listed as %j',
  async (title, shown) => {
    await download(movie(1, title));
    expect(await titles()).toEqual([shown]);
    // Another video with the same title has to get a file of its own, even where the title was
    // changed or cut.
    expect(await download(movie(2, title))).toBe(true);
    expect(await titles()).toHaveLength(2);
  },
);

test('a very long title is cut at once, between two characters', async () => {
  const start = performance.now();
  await download(movie(1, `Joy ${'🎉'.repeat(20_000)}`));
  expect(performance.now() - start).toBeLessThan(1000);
  // 'Joy ' takes 4 bytes in UTF-8 and each emoji 4 more, so 4 + 44 × 4 = 180. The 90 letters 'é'
  // in the table above, with 2 bytes each, come to 180 as well.
  expect(await titles()).toEqual([`Joy ${'🎉'.repeat(44)}`]);
});

test('each member finds only their own downloads, and a video that several have is stored once', async () => {
  const [ANNA, DANIEL] = [1, 2];
  // Setting the id is enough to act as another member in this test.
  ManageData.LoginUserID = DANIEL;
  await download(movie(1, 'The Ferry'));
  await download(movie(2, 'Not Yet Public'));
  // Earlier versions stored no owner, and the first one not even the id of the video.
  await storage.write(`${DOWNLOADED}The Ferry.mp4`, '1');
  await storage.remove([`${DOWNLOADED}Not Yet Public.mp4`]);
  // Files without an owner, or without any record, still count as the signed-in member's.
  expect(await ownTitles()).toEqual(['Not Yet Public', 'The Ferry']);
  // After a logout the login screen opens, which ends the login a second time.
  await Promise.all([endLogin(), endLogin()]);

  ManageData.LoginUserID = ANNA;
  // The logout has to settle whose files these are, or the next member would find them.
  expect(await ownTitles()).toEqual([]);
  const fetched = jest.mocked(File.downloadFileAsync).mock.calls;
  // `calls` is a live array that grows with each download, so its length is noted beforehand.
  const before = fetched.length;
  // The film is stored with its id already, so Anna gets it without another download; the result
  // is true, since it is new to her.
  expect(await download(movie(1, 'The Ferry'))).toBe(true);
  expect(fetched).toHaveLength(before);
  // The app can't know whether this is the same film, so it downloads another file.
  expect(await download(movie(3, 'Not Yet Public'))).toBe(true);
  // The plain name is taken by Daniel's file, which is why hers ends in ' (2)'.
  expect(await ownTitles()).toEqual(['Not Yet Public (2)', 'The Ferry']);
  // Runs over all stored files, also those of Daniel, but may end only Anna's share in them.
  for (const name of await keptVideos()) await deleteVideo(name);
  expect(await ownTitles()).toEqual([]);

  ManageData.LoginUserID = DANIEL;
  expect(await ownTitles()).toEqual(['Not Yet Public', 'The Ferry']);
  // Now nobody has the files any more, so they must be gone from the folder as well.
  for (const name of await keptVideos()) await deleteVideo(name);
  expect(await titles()).toEqual([]);
});
