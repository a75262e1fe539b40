/*
 * Takes members through their playlists, likes, history, search, albums and sharing in the music
 * area. The steps are carried out on the page, and at the end the forms sent to the server are
 * compared with them, often by taking an id from one form and expecting it in another. Lists and
 * the player lie on top of each other, so each one that is opened has to be closed in reverse
 * order before the test can go on below it.
 */
import type { Locator, Page } from '@playwright/test';

import {
  button,
  dialog,
  expect,
  field,
  heading,
  openClipboard,
  openRoute,
  radio,
  scrollTo,
  signedIn,
  test,
} from './app';

/**
 * Matches only names that begin with the title, which leaves out the song's other buttons, such as
 * "Options for …" and "Unlike …".
 */
const row = (page: Page, song: string) => button(page, new RegExp(`^${song}`));
const options = (page: Page, song: string) => button(page, `Options for ${song}`);
/** The first button with this name. The player's bar below a list can contain a second one. */
const unlike = (place: Page | Locator, song: string) => button(place, `Unlike ${song}`).first();

type Form = Record<string, string>;

/** Closes the player or the list, whichever is on top. */
const back = (page: Page) => button(page, 'Back').click();

test('a member creates a playlist, adds songs to it and removes one', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'Your Library').click();
  await button(page, 'New playlist').click();
  // The spaces around the name are there on purpose: the form sent to the server has to contain
  // just "Washing up".
  await field(page, 'Name your playlist').fill('  Washing up ');
  await button(page, 'Create').click();
  const playlist = button(page, /^Washing up/);
  await expect(playlist).toHaveText(/0 Song$/);
  await playlist.click();
  await expect(page.getByText('There are no songs added.')).toBeVisible();
  await back(page);

  await button(page, 'View all: New Releases').click();
  for (const song of ['Siete Panes', 'Still Small Sunday']) {
    await options(page, song).click();
    await button(page, 'Add to Playlist').click();
    await button(page, 'Add: Washing up').click();
    // A song that has been added can't be added to the same playlist again, while the other
    // playlist stays available.
    await expect(button(page, 'Added: Washing up')).toBeDisabled();
    await expect(button(page, 'Add: Long drives')).toBeEnabled();
    // Limited to the dialog, because the list of new releases underneath has to stay open for the
    // next song.
    await button(dialog(page), 'Back').click();
  }
  await back(page);

  await button(page, 'Your Library').click();
  await expect(playlist).toHaveText(/2 Songs$/);
  await playlist.click();
  const remove = async (song: string) => {
    await options(page, song).click();
    await button(page, 'Remove From Playlist').click();
  };
  const path = 'api/removeTrackFromPlaylist';
  // Refuses one removal. The song has to stay in the list after that, and the second attempt,
  // which is no longer refused, takes it out.
  await server.rule({ path, reply: { status: 400, message: 'Not now.' } });
  await remove('Siete Panes');
  await expect(page.getByText('Not now.')).toBeVisible();
  await expect(row(page, 'Siete Panes')).toBeVisible();
  await remove('Siete Panes');
  await expect(row(page, 'Siete Panes')).toHaveCount(0);
  // Loads the playlist from the server again, to show that the song is gone there and not just
  // hidden on the screen.
  await button(page, 'Refresh').press('Enter');
  await expect(row(page, 'Still Small Sunday')).toBeVisible();
  await expect(row(page, 'Siete Panes')).toHaveCount(0);
  await back(page);
  await expect(playlist).toHaveText(/1 Song$/);

  expect(await server.forms('api/createPlaylist')).toEqual([{ playlist: 'Washing up' }]);
  const [added] = await server.forms('api/addTrackPlaylist', 1);
  expect(Object.keys(added!)).toEqual(['track_id', 'playlist_id']);
  // The first song added is also the one removed, so the last removal must carry the same track
  // and playlist as the first addition.
  expect((await server.forms(path)).at(-1)).toEqual(added);
});

test('a member finds a playlist by name, renames it and deletes it', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'Your Library').click();
  // Capital letters, although the name found is written with small ones. The search stays filled
  // in until "Clear search", so the playlist's final name, "Choir practices", must still contain
  // it for the row to remain visible.
  await field(page, 'Find playlist').fill('PRAC');
  await expect(button(page, /^Options for/)).toHaveCount(1);
  // Expects exactly one playlist on the screen, since it opens the options without giving a name.
  // The search above makes sure of that.
  const rename = async (name: string) => {
    await button(page, /^Options for/).click();
    await button(page, 'Edit playlist').click();
    await field(page, 'Name your playlist').fill(name);
    await button(page, 'Update').click();
  };
  // A name that another playlist already has is refused with a message, and the playlist keeps its
  // old name. The next call therefore opens the options from the beginning.
  await rename('Long drives');
  await expect(page.getByText('You already have a playlist "Long drives".')).toBeVisible();
  const name = field(page, 'Name your playlist');
  // The name has 28 characters without the exclamation mark and 29 with it. Update doesn't close
  // the field in that case, so the following lines go on typing in it.
  await rename('A name of exactly 28 letters!');
  await name.fill('A name of exactly 28 letters');
  await name.press('End');
  // A real key press at the end of a full field: the 29th character is rejected, the message
  // appears and the value stays at 28.
  await name.press('!');
  await expect(page.getByText('Only 28 letters fit here.')).toBeVisible();
  await expect(name).toHaveValue('A name of exactly 28 letters');
  await name.fill('Choir practices');
  await button(page, 'Update').click();
  await options(page, 'Choir practices').click();
  await button(page, 'Delete playlist').click();
  await expect(page.getByText('delete playlist "Choir practices" ?')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(options(page, 'Choir practices')).toHaveCount(0);
  await button(page, 'Clear search').click();
  await expect(button(page, /^Options for/)).toHaveCount(3);

  await button(page, 'Sort playlists').click();
  await radio(page, 'Alphabetical').click();
  await expect(button(page, /^Options for/).first()).toHaveAccessibleName(/Baking on Saturday$/);
  // Choosing the same order again loads the playlists anew.
  const count = async () => (await server.forms('api/getPlaylist')).length;
  // The number of requests so far depends on the steps above, so it is counted first and then has
  // to grow by exactly one.
  const before = await count();
  await button(page, 'Sort playlists').click();
  await radio(page, 'Alphabetical').click();
  await expect.poll(count).toBe(before + 1);
  const [{ playlist_id }] = (await server.forms('api/updatePlaylist', 1)) as [Form];
  // Deleting has to name the same playlist as the renaming did, though the field is called `id`
  // here and `playlist_id` there.
  expect(await server.forms('api/deletePlaylist', 1)).toEqual([{ id: playlist_id }]);
});

test('a member removes a song from the history, which closes when it is empty', async ({
  page,
  server,
}) => {
  // Ruth hasn't played anything, so her history starts empty and holds exactly one song after the
  // test has played one.
  await signedIn(page, 'ruth');
  await openRoute(page, 'MusicMain');
  await button(page, 'Recently Played').click();
  await expect(page.getByText("You haven't played any song yet.")).toBeVisible();
  await page.goBack();
  await button(page, 'English').click();
  await row(page, 'Coats for the Morning').click();
  await expect(heading(dialog(page), 'Coats for the Morning')).toBeVisible();
  // First the player closes, then the list.
  await page.goBack();
  await expect(dialog(page)).toHaveCount(0);
  await page.goBack();

  await button(page, 'Recently Played').click();
  await options(page, 'Coats for the Morning').click();
  await button(page, 'Remove From History').click();
  // The only song is gone, and the list closes by itself without a step back.
  await expect(heading(page, 'Recently Played')).toHaveCount(0);
  const [play] = await server.forms('api/addRecentPlay', 1);
  // The removal has to send the same form as the recording of the play, so both name the same
  // song.
  expect(await server.forms('api/deletePlayedHistory', 1)).toEqual([play]);
});

test('a song that is liked in one list appears as liked in all lists', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'English').click();
  await options(page, 'Above the Weir').click();
  await button(page, 'Like').click();
  await expect(unlike(page, 'Above the Weir')).toBeVisible();
  // The id is set aside, since its value isn't fixed here. It is needed again below, where taking
  // back the like must name the same song with status 0.
  const [{ id, ...form }] = (await server.forms('api/likeAlbumTrack', 1)) as [Form];
  expect(form).toEqual({ status: '1', type: 'track' });
  // The like makes the app load the first page of the liked songs again. The test waits for this,
  // as the song is looked for in that list later.
  await expect.poll(() => server.forms('api/getlikedTrack')).toContainEqual({ page: '1' });

  await row(page, 'Above the Weir').click();
  await expect(unlike(dialog(page), 'Above the Weir')).toBeVisible();
  // Closes the player first and then the list of English songs.
  await back(page);
  await back(page);
  await button(page, 'View All: Your Liked Songs').click();
  await expect(row(page, 'Above the Weir')).toBeVisible();

  // The member may have pressed the heart by mistake, so the song stays until the list is opened again.
  await unlike(page, 'Above the Weir').click();
  await expect(unlike(page, 'Above the Weir')).toHaveCount(0);
  await expect
    .poll(() => server.forms('api/likeAlbumTrack'))
    .toContainEqual({ id, status: '0', type: 'track' });
  await expect(row(page, 'Above the Weir')).toBeVisible();
  await back(page);
  await button(page, 'View All: Your Liked Songs').click();
  await expect(row(page, 'Above the Weir')).toHaveCount(0);
});

test('the songs in a language are loaded page by page, each page once', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'English').click();
  await expect(heading(page, 'English')).toBeVisible();
  await scrollTo(page, page.getByText('No more data at the moment'));
  const language = 'English';
  // The whole list of requests is compared, so a page that is requested twice, left out or taken
  // out of order makes the test fail.
  expect(await server.forms('api/getAllTrack')).toEqual(
    ['1', '2', '3'].map((number) => ({ language, page: number })),
  );
});

test('a member finds a song by two letters, scrolls through the new songs and plays an album', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'Search').click();
  // Types letter by letter, as a person would. Only "ab" may reach the server, so the expected
  // list below would also reveal a search for "a" alone.
  await field(page, 'Search').pressSequentially('ab');
  await row(page, 'Seven Loaves and a Song').click();
  await expect(heading(dialog(page), 'Seven Loaves and a Song')).toBeVisible();
  const searches = (await server.forms('api/getAllTrack')).filter((form) => form?.search);
  expect(searches).toEqual([{ search: 'ab', page: '1' }]);
  await back(page);
  await back(page);

  await button(page, 'View all: New Releases').click();
  // This song is far enough down to need the second page, whose request is checked next.
  await scrollTo(page, row(page, 'Mercy at the Mill'));
  expect(await server.forms('api/orvolatest')).toContainEqual({ page: '2' });
  await back(page);

  await button(page, 'View All: Albums').click();
  await field(page, 'Find Albums').fill('barley');
  await button(page, /^The Barley Road/).click();
  // Only this album's own songs play.
  await button(page, 'Play All').click();
  await expect(heading(dialog(page), 'Bells Beyond the Barley')).toBeVisible();
  await button(page, 'Upcoming songs').click();
  const queue = page.getByRole('dialog', { name: 'Upcoming Songs' });
  await expect(button(queue, /^Options for/)).toHaveCount(3);
  const [{ album_id, page: number }] = (await server.forms('api/getTrackByAlbum', 1)) as [Form];
  // Only the form of the album's id can be checked, as its value isn't fixed here: it has to be a
  // number above zero.
  expect([Number(album_id) > 0, number]).toEqual([true, '1']);
});

test('a member shares a song with its cover, and one without a cover as a link', async ({
  page,
}) => {
  // Prepared before the page is used, and returns a function that reads what was copied last.
  const copied = await openClipboard(page);
  await signedIn(page, 'anna');
  await openRoute(page, 'MusicMain');
  await button(page, 'English').click();
  for (const [song, sign] of [
    ['Above the Weir', 'Picture downloaded, text copied'],
    ['Coats for the Morning', 'Link copied'],
  ]) {
    await options(page, song).click();
    await button(page, 'Share').click();
    await expect(page.getByText(sign)).toBeVisible();
  }
  // The loop ends with the song without a cover, so the clipboard now holds its link. Opening it
  // has to lead to a sound file.
  const shared = await copied();
  expect((await page.request.get(shared)).headers()['content-type']).toMatch(/^audio/);
});
