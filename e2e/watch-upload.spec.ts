/*
 * Takes videos through the upload forms as a film, as a series and as a testimony on a single
 * page. Helpers open the form, upload a file and submit, and the tests then compare what the
 * server received with the file and the details entered. A video is sent in numbered pieces, and
 * the form refers to it by a media_id, so the upload must finish before the form can be submitted.
 * Rules on the local server interrupt pieces or answers to check that nothing is counted too early
 * or sent twice.
 */
import type { Page } from '@playwright/test';
import { copyFileSync, readFileSync } from 'node:fs';

import type { LocalServer } from '../server/client.ts';
import { HOUR } from '../server/times.ts';
import {
  button,
  chooseFiles,
  expect,
  expectRoute,
  field,
  fill,
  heading,
  openRoute,
  radio,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

const PIECE = 'api/chunkUploadApi';
const video = (name: string) => `server/media/video/${name}_q_low.mp4`;

/**
 * The keys are the labels of the fields. The line break and the spaces around Comedy must reach
 * the server unchanged, as sentDetails repeats them under the names used in the request.
 */
const DETAILS = {
  'Description *': 'I sang out loud by mistake.\nNobody minded.',
  'Creator *': 'Anna Berg',
  'Genre *': ' Comedy ',
  'Cast *': 'Anna',
  'Content Advisory *': 'None',
};
const sentDetails = {
  description: 'I sang out loud by mistake.\nNobody minded.',
  creator: 'Anna Berg',
  genre: ' Comedy ',
  cast: 'Anna',
  content_advisory: 'None',
};

/** Opens the form to upload a film or a series, and enters its title. */
async function begin(page: Page, type: string, title: string) {
  await signedIn(page, 'anna');
  await openRoute(page, 'WatchMain');
  await button(page, 'Upload testimonial').click();
  // Pressed before a type is chosen, to check that the form refuses to go on.
  await button(page, 'Next').click();
  await expect(toast(page)).toContainText('Please Select Content type.');
  await radio(page, type).click();
  // The label of the title depends on the type, and a series is titled before its episodes.
  await field(page, type === 'Movie' ? 'Title*' : 'Main Title*').fill(title);
  await button(page, 'Next').click();
}

/**
 * Needs a form without a chosen video. It returns after the upload is confirmed, so callers can
 * submit right away.
 */
async function upload(page: Page, file: string) {
  await chooseFiles(button(page, 'Upload'), file);
  await button(page, 'Upload Video').click();
  await expect(text(page, 'Video uploaded succesfully.')).toBeVisible();
  await expect(text(page, '100 %')).toBeVisible();
}

/** Submits the form. The page that confirms this closes by itself. */
async function submit(page: Page) {
  // The wait starts before the click because the page closes by itself, and a later look might
  // find it gone.
  const success = text(page, 'Testimony uploaded successfully').waitFor();
  await button(page, 'Submit').click();
  await success;
  await expectRoute(page, 'WatchMain');
}

const piecesSent = async (server: LocalServer) =>
  (await server.forms(PIECE)).map((piece) => piece as Record<string, string>);

test('a member uploads a film', async ({ page, server }) => {
  await begin(page, 'Movie', 'A Song at the Station');
  await fill(page, DETAILS);
  await upload(page, video('morning'));

  const pieces = await piecesSent(server);
  // The pieces are cut from this text and not from the bytes of the file, so joining them in order
  // must give exactly the same string.
  const whole = `data:video;base64,${readFileSync(video('morning')).toString('base64')}`;
  // The numbers start at 1 and have no gap or repetition: index 0 belongs to chunkid 1, and index
  // 99 to chunkid 100.
  expect(pieces.map(({ chunkid }) => Number(chunkid))).toEqual(pieces.map((_, at) => at + 1));
  expect(pieces.map(({ chunk }) => chunk).join('')).toBe(whole);
  // The long text of the last piece is left out, since it was compared above. The size is the
  // length of the whole data URL, which is greater than the size of the file.
  const { chunk: _chunk, ...last } = pieces[99];
  expect(last).toEqual({
    chunkid: '100',
    totalchunk: '100',
    size: String(whole.length),
    file_ext: 'video/mp4',
    file_name: 'morning_q_low.mp4',
  });

  // After a refusal the form must keep what was entered, so that the member can submit again.
  await server.rule({ path: 'api/AddContent', reply: { status: 400, message: 'Not now.' } });
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Not now.');
  await expect(field(page, 'Creator *')).toHaveValue('Anna Berg');

  // Now the server accepts the form, but its answer is lost. Asking for the uploads fails too.
  await server.rule({ path: 'api/AddContent', lose: true });
  await server.rule({ path: 'api/getUploadedVideo', lose: true });
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Something went wrong please try again.');
  // This rule lets one request through, and the next one loses its answer. The app still can't be
  // sure, so it must report a failure and not send the form again.
  await server.rule({ path: 'api/getUploadedVideo' });
  await server.rule({ path: 'api/getUploadedVideo', lose: true });
  await button(page, 'Submit').click();
  await expect.poll(() => server.forms('api/AddContent')).toHaveLength(2);
  await expect(toast(page)).toContainText('Something went wrong please try again.');
  // The server already has the first version, so a changed creator comes too late and the member
  // is told so.
  await fill(page, { 'Creator *': 'Anna B.' });
  await submit(page);
  await expect(toast(page)).toContainText('the details that you entered first');
  const form = { title: 'A Song at the Station', ...sentDetails, media_id: '1', content_type: '1' };
  // One form was refused and one was accepted. Both name Anna Berg, and a third with "Anna B."
  // would mean that the film was sent again.
  expect(await server.forms('api/AddContent')).toEqual([form, form]);
});

test('a film of which a part is missing never counts as uploaded', async ({ page, server }) => {
  await begin(page, 'Movie', 'Cut Short');
  await fill(page, DETAILS);
  await chooseFiles(button(page, 'Upload'), video('morning'));
  // Lets 56 of the 100 pieces pass, so the hold below catches the 57th, and the progress shows 57
  // %.
  await server.rule({ path: PIECE, times: 56 });
  const cut = await server.hold(PIECE, { lose: true });
  // The second click must not start another upload, which would send more than the 57 pieces
  // counted below.
  await button(page, 'Upload Video').dblclick();
  await cut.arrived();
  await expect(text(page, '57 %')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please wait until the video uploads.');
  // The hold was made with lose, so releasing it fails the piece instead of answering it.
  await cut.release();

  await expect(text(page, 'Something went wrong please try again.')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please upload Video.');
  expect(await piecesSent(server)).toHaveLength(57);

  // The answer to the last part is needed too.
  await server.rule({ path: PIECE, times: 99 });
  // After 99 answered pieces this holds the hundredth. Although everything has been sent, the page
  // must still say that it is uploading.
  const last = await server.hold(PIECE, { lose: true });
  await button(page, 'Upload Video').click();
  await last.arrived();
  await expect(text(page, 'Uploading ...')).toBeVisible();
  await last.release();
  await expect(text(page, 'Something went wrong please try again.')).toBeVisible();

  await button(page, 'Remove video').click();
  await upload(page, video('evening-sea'));
  // Submit was pressed twice before, during the upload and after its failure, and neither press
  // may have sent the form.
  expect(await server.requests('api/AddContent')).toEqual([]);
  await submit(page);
});

test('a video that was saved anew after it was chosen has to be chosen again', async ({
  page,
  errors,
}, testInfo) => {
  await begin(page, 'Movie', 'Second Cut');
  // Works on a copy in the test's own output folder, because the file is overwritten below.
  const file = testInfo.outputPath('cut.mp4');
  copyFileSync(video('morning'), file);
  await chooseFiles(button(page, 'Upload'), file);
  await expect(text(page, 'Press upload video button.')).toBeVisible();
  // Replaces the content under the same path after the choice. Pieces of the new file must not be
  // sent as the video that was chosen.
  copyFileSync(video('evening-sea'), file);
  await button(page, 'Upload Video').click();
  await expect(toast(page)).toContainText('Please choose it again.');
  // Takes the expected error out of the recorded ones, so that it doesn't stay in the list. The
  // set lets it occur more than once.
  expect(new Set(errors.splice(0))).toEqual(
    new Set([expect.stringContaining('ERR_UPLOAD_FILE_CHANGED')]),
  );
  await upload(page, file);
});

test('a member uploads a series, episode by episode', async ({ page, server }) => {
  await begin(page, 'Episodes', 'Stations');
  await expectRoute(page, 'WatchUploadEpisodeNew');
  for (const [title, file] of [
    ['Platform One', 'morning'],
    ['Platform Two', 'evening-sea'],
  ]) {
    await fill(page, { 'Title *': title, ...DETAILS });
    await upload(page, video(file));
    // The last episode stays in the form, because submit sends it together with the end of the
    // series.
    if (file === 'evening-sea') break;
    await button(page, 'Add Next Video').click();
    await expect(toast(page)).toContainText('Episode uploaded successfully.');
    // Waits until the form is empty again, or its reset could wipe out the title of the next
    // episode.
    await expect(field(page, 'Title *')).toHaveValue('');
    await expect(button(page, 'Upload')).toBeVisible();
  }
  await submit(page);

  expect(await server.forms('api/AddEpisodeMainContent')).toEqual([{ title: 'Stations' }]);
  const episodes = await server.forms('api/AddEpisodeContent');
  // The id comes from the server, so the first episode supplies it. Both episodes must carry the
  // same one to belong to one series.
  const { content_id } = episodes[0] as Record<string, string>;
  expect(episodes).toEqual([
    { title: 'Platform One', media_id: '1', ...sentDetails, content_id, content_type: '2' },
    { title: 'Platform Two', media_id: '2', ...sentDetails, content_id, content_type: '2' },
  ]);

  const rows = button(page, /^Stations/);
  await button(page, 'My Uploads').click();
  await expect(heading(page, 'My Uploaded Videos')).toBeVisible();
  await expect(rows).toHaveCount(2);
  // Lets an hour pass on the server, after which both episodes are listed as approved. Leaving the
  // page and opening it again makes it load the new state.
  await server.pass(HOUR);
  await button(page, 'Back').click();
  await button(page, 'My Uploads').click();
  await tab(page, 'Approved').click();
  await expect(rows).toHaveCount(2);
});

test('a member uploads a testimony and its video on one page', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'WatchMyTestimony');
  await field(page, 'Title').fill('How I Found My Seat');
  // Submit is pressed after each step to see the checks in their order: first the description,
  // then the type, and at last the video.
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please Enter valid Description.');
  await expect(field(page, 'Description')).toBeFocused();
  await fill(page, {
    Description: 'It was the last free one.',
    Creator: 'Anna Berg',
    General: 'Comedy',
    Cast: 'Anna',
    'Content Advisory': 'None',
  });
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please Choose Valid Type.');
  await button(page, 'Type: none chosen').click();
  await radio(page, 'Movie').click();
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('Please Enter upload Video.');
  // On this page the upload starts with the choice of the file, so the helper that presses "Upload
  // Video" doesn't fit.
  await chooseFiles(button(page, 'Upload'), video('morning'));
  await expect(text(page, 'Video uploaded succesfully.')).toBeVisible();
  await submit(page);
  // The field labelled General is sent as genre, and a film has content_type 1, where the episodes
  // above have 2.
  expect(await server.forms('api/AddContent')).toEqual([
    {
      title: 'How I Found My Seat',
      media_id: '1',
      content_type: '1',
      cast: 'Anna',
      description: 'It was the last free one.',
      creator: 'Anna Berg',
      genre: 'Comedy',
      content_advisory: 'None',
    },
  ]);
});
