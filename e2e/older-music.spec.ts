/*
 * Plays through a member's playlists and the music player in a browser, signed in as anna. The
 * tests press the buttons that a member would press, and then read the screen. The first one also
 * compares the forms that the server received, so a change that only shows on the screen isn't
 * enough. The tests share no variables, and each signs in for itself.
 */
import {
  button,
  dialog,
  expect,
  expectRoute,
  field,
  heading,
  openRoute,
  radio,
  signedIn,
  test,
  text,
} from './app';

test('a member fills a playlist, empties it and deletes it', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'PlayListLibraryScreen');
  await button(page, 'Sort playlists').click();
  await radio(page, 'Alphabetical').click();
  await expect(button(page, /^Options for/).first()).toHaveAccessibleName(/Baking on Saturday$/);
  expect(await server.forms('api/getPlaylist')).toContainEqual({ ftype: '2' });

  await button(page, 'Options for For Ruth').click();
  await button(page, 'Add Songs').click();
  await field(page, 'Search').fill('weir');
  await button(page, 'Add: Above the Weir').click();
  await expect(button(page, 'Added: Above the Weir')).toBeDisabled();
  await button(page, 'Back').click();

  // A locator is looked up anew at each use, so this one button can show 1 Song, then 0 Song, and
  // be gone in the end. The pattern stops at the name, because the number behind it changes.
  const playlist = button(page, /^For Ruth/);
  await expect(playlist).toHaveText(/1 Song$/);
  await playlist.click();
  await expectRoute(page, 'PlayListSongList');
  await button(page, 'Options for Above the Weir').click();
  await button(page, 'Remove From Playlist').click();
  // The list closes when it has no songs left.
  await expectRoute(page, 'PlayListLibraryScreen');
  await expect(playlist).toHaveText(/0 Song$/);

  await button(page, 'Options for For Ruth').click();
  await button(page, 'Delete playlist').click();
  await button(page, 'Delete').click();
  await expect(playlist).toHaveCount(0);
  const [added] = await server.forms('api/addTrackPlaylist', 1);
  // The removal must carry exactly the fields of the addition, so the two forms are compared
  // whole. The deletion then has to name the same playlist.
  expect(await server.forms('api/removeTrackFromPlaylist', 1)).toEqual([added]);
  expect(await server.forms('api/deletePlaylist', 1)).toEqual([{ id: added!.playlist_id }]);
});

test('screens that are opened without a playlist, a language or songs show nothing else instead', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'LatestSongsList', { componentname: 'New Releases' });
  await button(page, 'Play').click();
  await button(dialog(page), 'Back').click();
  for (const route of ['PlayListSongList', 'LanguageSongsList', 'AddSongPlayListScreen'] as const) {
    await openRoute(page, route);
    await expect(text(page, 'No more data at the moment')).toBeVisible();
    await expect(button(page, /^Options for/)).toHaveCount(0);
  }
  await openRoute(page, 'SongPlayerScreen');
  await expect(heading(page, 'Latest')).toBeVisible();
  await expect(button(page, 'Pause')).toHaveCount(0);
});

test('the music pauses when the simple player closes, and the member can continue it', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'LatestSongsList', { componentname: 'New Releases' });
  await button(page, 'Play').click();
  const player = dialog(page);
  await expect(button(player, 'Pause')).toBeVisible();
  // The name is read while the player is open, as later steps find the song by it: first as a
  // heading, then in the label of the button that shows the player again.
  const song = await heading(player, /./).last().textContent();
  await button(player, 'Back').click();

  await openRoute(page, 'SongPlayer2Screen');
  await expect(heading(page, song!)).toBeVisible();
  await button(page, 'Back').click();
  await button(page, `Show player: ${song}`).click();
  await button(player, 'Play').click();
  await expect(button(player, 'Pause')).toBeVisible();
});
