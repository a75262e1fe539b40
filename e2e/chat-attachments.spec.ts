/*
 * Sends pictures, documents, a location, a contact and voice messages in a conversation, and opens
 * them as the other member. A file takes two steps, an upload to `api/chatImage` and then a
 * `sendMessage` that refers to it, so `uploads` and `letters` check the steps separately. A
 * location and a contact need only the second step. The last test goes the other way and gives the
 * app a conversation with odd contents. Unexpected errors in the page fail a test too, through the
 * `errors` fixture in `app`.
 */
import type { Page } from '@playwright/test';
import { truncateSync, writeFileSync } from 'node:fs';

import type { LocalServer } from '../server/client.ts';
import { packingList } from '../server/media/index.ts';
import {
  button,
  chooseFiles,
  dialog,
  expect,
  icon,
  openChat,
  openRoute,
  scene,
  signedIn,
  speaking,
  test,
  toast,
} from './app';

// Applies to all tests here. The accuracy of 12.9 meters must appear as "Accurate to 12 meters",
// so it is rounded down.
test.use({
  ...speaking,
  permissions: ['microphone', 'geolocation'],
  geolocation: { latitude: 12.5, longitude: 77.25, accuracy: 12.9 },
});

const UPLOAD = 'api/chatImage';
const PICTURES = [scene('kite'), scene('dove'), scene('choir')];

const messages = (page: Page) => page.getByRole('article');
const link = (page: Page, name: string | RegExp) => messages(page).getByRole('link', { name });

/** Opens the sheet with the kinds of attachments, and chooses one. */
async function attach(page: Page, way: string) {
  await button(page, 'Attach').click();
  await button(page, way).click();
}

/** The names and types of the files in each upload. */
async function uploads(server: LocalServer) {
  // Keeps one list for each request, which shows the files that went together: three pictures
  // chosen at once must give one list of three.
  const requests = await server.requests(UPLOAD);
  return requests.map(({ files }) =>
    files?.map(({ field, name, type }) => `${field} ${name} ${type}`),
  );
}

async function letters(server: LocalServer) {
  // Documents, locations and contacts are sent as JSON text, which is parsed here, while a picture
  // or a voice message is a bare path. The types stay as they were sent, some as numbers and some
  // as strings, so 10 and '10' would not be equal in the comparisons below.
  const all = (await server.sent('sendMessage')) as { message: string; message_type: unknown }[];
  return all.map(({ message, message_type }) => ({
    message_type,
    message: message.startsWith('{') ? JSON.parse(message) : message,
  }));
}

test('a member sends attachments of every kind, and the other one can open them', async ({
  page: anna,
  anotherPhone,
  server,
}) => {
  await signedIn(anna, 'anna');
  await openChat(anna, 'ruth');
  await chooseFiles(button(anna, 'Gallery'), PICTURES);
  await expect(anna.getByText('1 of 3')).toBeVisible();
  await button(anna, 'Send').dblclick();
  await expect(icon(anna, 'Sent')).toHaveCount(3);

  const recording = test.info().outputPath('concert.zip');
  // `truncateSync` needs an existing file and extends it with zeros, so no large content has to be
  // written. The result has 209,715,201 bytes, one more than 200 * 1024 * 1024.
  writeFileSync(recording, '');
  truncateSync(recording, 200 * 1024 * 1024 + 1);
  await button(anna, 'Attach').click();
  await chooseFiles(button(anna, 'Document'), recording);
  await expect(toast(anna)).toHaveText("Files larger than 200 MB can't be sent: concert.zip");

  await button(anna, 'Attach').click();
  const list = `server/${packingList.uri}`;
  // These 1,500,000 bytes must appear as 1.50 MB, so the display divides by 1,000,000, unlike the
  // limit above, which counts in steps of 1024.
  const plan = { name: 'plan.txt', mimeType: 'text/plain', buffer: Buffer.alloc(1_500_000) };
  const wrong = { ...plan, name: 'wrong.txt' };
  await chooseFiles(button(anna, 'Document'), [
    { name: packingList.name, mimeType: packingList.type, buffer: Buffer.from(list) },
    wrong,
    plan,
  ]);
  await anna.getByLabel('Pages').press('ArrowRight');
  await expect(anna.getByText('2 of 3')).toBeVisible();
  // Removes `wrong.txt`, the second page. `plan.txt` then moves up to become page 2 of 2.
  await button(anna, 'Remove').click();
  await expect(anna.getByText('2 of 2')).toBeVisible();
  await button(anna, 'Send').click();
  await expect(link(anna, /plan.txt.*text\/plain - 1.50 MB/)).toBeVisible();
  await expect(icon(anna, 'Sent')).toHaveCount(5);

  await attach(anna, 'Location');
  await anna.getByRole('button', { name: 'Accurate to 12 meters' }).click();
  await attach(anna, 'Contact');
  await anna.getByRole('textbox', { name: 'Name' }).fill('Joel');
  await anna.getByRole('textbox', { name: 'Phone number' }).fill('+91 90000 00009');
  await button(anna, 'Send').click();
  await expect(messages(anna)).toHaveCount(7);
  await button(anna, 'Voice message').click();
  await button(anna, 'Send voice message').click();
  await expect(icon(anna, 'Sent')).toHaveCount(8);

  // Eight messages need only three uploads: the pictures, the documents and the recording. The
  // file that was too large and the removed one must not appear.
  expect(await uploads(server)).toEqual([
    ['kite', 'dove', 'choir'].map((name) => `image[] ${name}.jpg image/jpeg`),
    [`image[] ${packingList.name} ${packingList.type}`, 'image[] plan.txt text/plain'],
    ['image[] recordingchataudio.m4a audio/m4a'],
  ]);
  const sent = await letters(server);
  const path = expect.stringMatching(/^uploads\//);
  expect(sent.map(({ message_type }) => message_type)).toEqual([5, 5, 5, '8', '8', '7', '4', 10]);
  expect(sent.slice(2)).toMatchObject([
    { message: path },
    { message: { name: packingList.name } },
    { message: { uri: path, name: 'plan.txt', type: 'text/plain', size: 1_500_000 } },
    { message: { coords: { latitude: 12.5, longitude: 77.25 } } },
    { message: { firstName: 'Joel', phoneNumbers: [{ number: '+91 90000 00009' }] } },
    { message: path },
  ]);

  const ruth = await anotherPhone();
  await signedIn(ruth, 'ruth');
  await openChat(ruth, 'anna');
  await expect(messages(ruth)).toHaveCount(8);
  await expect(link(ruth, /Joel.*90000 00009/)).toBeVisible();
  await button(ruth, 'Play').click();
  const map = ruth.waitForEvent('popup');
  await link(ruth, 'Map').click();
  await expect(await map).toHaveURL(/12\.5,77\.25/);
  await link(ruth, 'Picture').last().click();
  const picture = ruth.getByRole('dialog', { name: 'Picture' });
  await expect(picture.getByRole('heading', { name: 'Anna Berg' })).toBeVisible();
  await expect(picture.locator('img[src*="choir.jpg"]')).toBeVisible();
  await picture.getByRole('button', { name: 'Back' }).click();
  await expect(picture).toHaveCount(0);
});

test('a member records a voice message, plays it and sends it, and only one sound plays at a time', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await page.getByRole('button', { name: /^Joel Fischer/ }).click();
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'Voice message').click();
  await expect(page.getByRole('timer')).toHaveText(/^00:(0[2-9]|[1-5]\d)$/);
  // The button of Joel's message has changed back from Pause, because the recording must silence a
  // sound that plays.
  await expect(button(page, 'Play')).toBeVisible();
  await button(page, 'Stop').click();

  // The pattern matches both names of the button. A locator searches again at each use, so it
  // still finds its button after Play has turned into Pause.
  const [joels, own] = [messages(page), page.getByRole('group', { name: 'Voice message' })].map(
    (place) => place.getByRole('button', { name: /^(Play|Pause)$/ }),
  );
  await joels.click();
  await expect(joels).toHaveAccessibleName('Pause');
  await own.click();
  await expect(joels).toHaveAccessibleName('Play');
  await button(page, 'Send voice message').click();
  await expect(button(page, 'Play')).toHaveCount(2);
  await expect.poll(() => letters(server)).toMatchObject([{ message_type: 10 }]);

  // Writing a text instead stops the recording.
  await button(page, 'Voice message').click();
  // Without this wait, the check for the missing Stop button would prove nothing, because the
  // button is missing before the recording begins, too.
  await expect(button(page, 'Stop')).toBeVisible();
  await page.getByRole('textbox', { name: 'Message' }).focus();
  await expect(button(page, 'Stop')).toHaveCount(0);

  // The recorded part is kept, even if the member leaves the conversation.
  await button(page, 'Voice message').click();
  await expect(page.getByRole('timer')).toHaveText(/^00:(0[1-9]|[1-5]\d)$/);
  await page.getByRole('textbox', { name: 'Message' }).focus();
  await button(page, 'Recorded voice message').click();
  await expect(button(page, 'Send voice message')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: /^Joel Fischer/ }).click();
  await button(page, 'Send voice message').click();
  await expect(button(page, 'Play')).toHaveCount(3);
  await expect(button(page, 'Voice message')).toBeVisible();
  // Only the two recordings that were sent may be uploaded, not one that was merely stopped.
  expect(await server.requests(UPLOAD, 2)).toHaveLength(2);
});

test('a picture that the server refuses stays with the reason, and can be sent again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openChat(page, 'ruth');
  const answer = await server.hold(UPLOAD, { reply: { status: 400, message: 'Too much today.' } });
  await chooseFiles(button(page, 'Gallery'), PICTURES);
  await button(page, 'Remove').dblclick();
  // The double tap removed only one. The other pictures are still there after another screen was open.
  await openRoute(page, 'Dashboard');
  await expect(button(page, 'Add Story')).toBeVisible();
  await openChat(page, 'ruth');
  await expect(dialog(page).getByText('1 of 2')).toBeVisible();
  await button(page, 'Send').click();
  await expect(page.getByRole('progressbar', { name: 'Uploading' })).toHaveCount(2);
  // A text must get through while the pictures are still held back. It is the only message marked
  // as sent at this point, so there is a single icon.
  await page.getByRole('textbox', { name: 'Message' }).fill('Look!');
  await button(page, 'Send').click();
  await expect(icon(page, 'Sent')).toBeVisible();
  await answer.release();
  await expect(page.getByText('Too much today.')).toHaveCount(2);
  // After the first press, the other picture moves to this place. The second press must not delete it.
  await button(page, 'Delete').last().dblclick();
  await expect(icon(page, 'Not sent')).toHaveCount(1);
  await button(page, 'Send again').click();
  await expect(icon(page, 'Sent')).toHaveCount(2);
  // The text comes first, because the message for a picture is sent only after its upload has
  // succeeded. Neither the refused attempt nor the deleted picture may leave a message.
  expect((await letters(server)).map(({ message_type }) => message_type)).toEqual(['1', 5]);
});

test('a conversation can be read even if messages have unexpected contents', async ({
  page,
  server,
}) => {
  // These are empty, no JSON, incomplete JSON, or JSON of an unexpected kind. The last two are
  // valid objects whose fields have unexpected types, such as a word as the latitude or an object
  // in place of a list.
  const texts = [
    'null',
    '',
    '12',
    '[]',
    '[null]',
    '{}',
    '{',
    'An <b>odd</b> text',
    '{"coords":{"latitude":"north","longitude":1e9},"phoneNumbers":[null],"name":{},"size":"big"}',
    '{"coords":[1],"phoneNumbers":{"number":1},"firstName":[1],"name":12,"size":-1,"uri":[]}',
  ];
  // Combines each of the 8 types with each of the 10 texts, which gives 80 messages. Index 13, for
  // example, has the type '4' and the text '[]'.
  const odd = ['1', '4', '5', '7', '8', '10', '99999', ''].flatMap((message_type) =>
    texts.map((message) => ({ message_type, message })),
  );
  // The ids are those of Anna (1) and Ruth (3) in `samples`. Messages with an odd index come from
  // Anna, the others from Ruth. The timestamps run from 1 to 80, so `odd 0` is the oldest.
  const summary = {
    chat_id: 'odd',
    sender_id: 1,
    receiver_id: 3,
    createdAt: '1',
    unreadCount: 0,
    messages: odd.map((one, index) => ({
      ...one,
      message_id: `odd ${index}`,
      sender_id: index % 2 ? 1 : 3,
      timestamp: index + 1,
    })),
  };
  await server.rule({ path: 'new_device', reply: { status: 200, data: [summary] } });
  // The app takes some of the contents for addresses of files, which don't exist.
  await page.route(/\/(null|12|An%20.*|[[{%].*)$/, (route) => route.fulfill({ status: 204 }));
  await signedIn(page, 'anna');
  await openChat(page, 'ruth');
  await expect(messages(page).last()).toBeVisible();
  // One press of Home may not be enough while the list still renders rows, so it is repeated until
  // all 80 messages are there and the first is in sight. The short timeouts end a failed attempt
  // early, so that the next press comes soon.
  await expect(async () => {
    await page.getByLabel('Messages with Ruth Keller').press('Home');
    await expect(messages(page)).toHaveCount(odd.length, { timeout: 500 });
    await expect(messages(page).first()).toBeInViewport({ timeout: 500 });
  }).toPass();
});
