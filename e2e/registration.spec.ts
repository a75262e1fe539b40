/*
 * Takes new people through the registration, from the question whether they are Christians to the
 * prayer time, and checks the invitation link and the referral list of a member. Small helpers
 * fill the form and choose the files, and the tests then leave out, repeat or disturb single
 * steps. Where the order of events matters, a test holds an answer of the local server, acts in
 * the meantime and releases it. At the end, several tests compare the recorded requests with the
 * exact fields that the app should have sent.
 */
import type { Page } from '@playwright/test';
import { readFileSync } from 'node:fs';

import {
  atRest,
  button,
  chooseFiles,
  expect,
  field,
  fill,
  heading,
  openLogin,
  openRoute,
  pick,
  radio,
  signedIn,
  test,
} from './app';

/**
 * Read once when the tests are loaded, with a path that starts at the working directory. The
 * certificate has the same bytes as the photo, so only its name and type make it a PDF here.
 */
const content = readFileSync('server/media/video/morning.png');
const PHOTO = { name: 'church.png', mimeType: 'image/png', buffer: content };
const CERTIFICATE = { name: 'baptism.pdf', mimeType: 'application/pdf', buffer: content };

const addCertificate = (page: Page, file = CERTIFICATE) =>
  chooseFiles(button(page, 'Upload Certificate'), file);

/**
 * Hands over all copies in one selection, which matters for the limit: a count of 6 is one choice
 * of six files, not six choices.
 */
const addPhotos = (page: Page, count = 1) =>
  chooseFiles(button(page, '+ Add More'), Array(count).fill(PHOTO));

async function openGate(page: Page) {
  await openLogin(page);
  await page.getByText("Let's Get Started").click();
}

/**
 * Fills in a form that can be sent. The 3 in the name is there on purpose: the field drops it and
 * keeps "Joel Berg " with the space, and the request carries "Joel Berg". The last line is a click
 * and not a check, so it would untick a box that is already ticked.
 */
async function fillForm(page: Page) {
  await fill(page, {
    'Full Name': 'Joel Berg 3',
    'Email Address': 'joel.berg@vellora.test',
    'Mobile Number': '9876543210',
    Password: 'blessed1',
    'Confirm Password': 'blessed1',
  });
  await radio(page, 'Male').click();
  await pick(page, 'Date of birth', { Year: '1990' });
  await page.getByRole('checkbox', { name: 'I agree to Terms & Conditions' }).click();
}

test('the fields of the registration don’t move when the countries are there', async ({
  page,
  server,
}) => {
  // The hold must be in place before the page is opened, or the countries could arrive before the
  // first measurement.
  const countries = await server.hold('api/country_list');
  await page.goto('/');
  await openRoute(page, 'Register');
  await countries.arrived();
  // The spinner hides the form from screen readers, and so from a search by role.
  const place = () => page.getByPlaceholder('Confirm Password').boundingBox();
  const before = await place();
  await countries.release();
  // This field appears only together with the countries, so waiting for it makes sure that the
  // second measurement is taken in the new state.
  await expect(field(page, 'Mobile Number')).toBeVisible();
  expect(await place()).toEqual(before);
});

test('a new person registers, step by step', async ({ page, server }) => {
  await openGate(page);
  await button(page, 'Yes').click();
  await fillForm(page);
  await button(page, 'Continue').click();

  await expect(page.getByText('Who built the ark?')).toBeInViewport();
  // The questions stand on one page, so their buttons are told apart by position: the first Next
  // belongs to question 1, the last one to question 2, and question 3 has Submit.
  await button(page, 'Next').first().click();
  await expect(page.getByText('Please choose the answer from options')).toBeVisible();
  await radio(page, 'Jonah').click();
  await button(page, 'Next').first().click();
  await expect(page.getByText('That is not the right answer.', { exact: false })).toBeVisible();
  await radio(page, 'Noah').click();
  await button(page, 'Next').first().click();
  // With a ratio of 1 the whole text must be in view, so the page has to scroll to the next
  // question after a right answer.
  await expect(page.getByText('In which town was Jesus born?')).toBeInViewport({ ratio: 1 });
  await radio(page, 'Bethlehem').click();
  await button(page, 'Next').last().click();
  await expect(page.getByText('How many apostles did Jesus choose?')).toBeInViewport({ ratio: 1 });
  await radio(page, 'Twelve').click();
  await button(page, 'Submit').click();

  await addCertificate(page);
  await expect(page.getByText('baptism.pdf')).toBeVisible();
  // Six photos exceed the limit of five, and the whole selection is refused. Then three are added
  // and one is removed, which leaves the two church files in the upload below. If some of the six
  // had been kept, there would be more.
  await addPhotos(page, 6);
  await expect(page.getByText('You can choose upto 5 images.')).toBeVisible();
  await addPhotos(page, 3);
  await button(page, 'Remove church photo 1').click();
  await button(page, 'Continue').click();

  await expect(page.getByText('Our promise')).toBeVisible();
  await expect(page.getByText('0:12')).toBeVisible();
  await button(page, 'Play').click();
  await expect(button(page, 'Pause')).toBeVisible();
  await button(page, 'I Agree').click();

  await field(page, '6 digit code').fill('123456');
  await button(page, 'Verify and Create Account').click();
  await page.getByRole('checkbox', { name: 'Thursday' }).click();
  await button(page, 'Save').click();

  await expect(page.getByRole('tab')).toHaveCount(5);
  // Going back after the last step must not lead into the finished registration again.
  await page.goBack();
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect(heading(page, 'Set Prayer Time')).toHaveCount(0);

  // Keeps the requests that carry the temporary token. They must all have the same one, as it ties
  // the steps to one person.
  const sent = (await server.requests()).filter(({ headers }) => headers?.tempaccesstoken);
  expect(new Set(sent.map(({ headers }) => headers?.tempaccesstoken)).size).toBe(1);
  // The list is compared in order. Question 1 appears twice, first with the wrong option 12 and
  // then with 11, while pressing Next without a choice has sent nothing. Only the last question
  // carries the type "submit". In the prayer time, the ticked Thursday is the one day with "1",
  // and its key must stay spelled as it is here.
  expect(sent.map(({ path, fields }) => [path, fields])).toEqual([
    ['api/get_question', {}],
    ['api/submit_question', { question_id: '1', option_id: '12', total_question: '1,2,3' }],
    ['api/submit_question', { question_id: '1', option_id: '11', total_question: '1,2,3' }],
    ['api/submit_question', { question_id: '2', option_id: '22', total_question: '1,2,3' }],
    [
      'api/submit_question',
      { question_id: '3', option_id: '30', total_question: '1,2,3', type: 'submit' },
    ],
    ['api/christian_identity', {}],
    ['api/get_audio', {}],
    ['api/commit', { commit: 'agree' }],
    ['api/user_phone_verify', { otp: '123456' }],
    [
      'api/set_prayer_time',
      {
        prayer_time: '9:0',
        monday: '0',
        tuesday: '0',
        wednesday: '0',
        thrusday: '1',
        friday: '0',
        saturday: '0',
        sunday: '0',
      },
    ],
  ]);
  const [upload] = await server.requests('api/christian_identity', 1);
  // The certificate keeps its name and type, but the photos, chosen as church.png, are sent as
  // JPEG files with new names. Their numbers run from 0 without a gap, although one photo was
  // removed.
  expect(upload.files).toMatchObject([
    { field: 'certificate', name: 'baptism.pdf', type: 'application/pdf' },
    { field: 'church[]', name: 'filename0.jpg', type: 'image/jpeg' },
    { field: 'church[]', name: 'filename1.jpg', type: 'image/jpeg' },
  ]);
});

test('a long upload shows its progress', async ({ page, context }) => {
  await page.goto('/');
  await openRoute(page, 'ChristianIdentity');
  // At the 200,000 bytes per second set below, these 3,000,000 bytes need about 15 seconds, long
  // enough to see the percentage grow.
  const large = Buffer.alloc(3_000_000);
  await addCertificate(page, { ...CERTIFICATE, buffer: large });
  await addPhotos(page);
  // The network is slowed through the DevTools protocol, which Playwright offers only for
  // Chromium. A throughput of -1 means no limit.
  const network = await context.newCDPSession(page);
  const limitUploads = (uploadThroughput: number) =>
    network.send('Network.emulateNetworkConditions', {
      offline: false,
      latency: 0,
      downloadThroughput: -1,
      uploadThroughput,
    });
  await limitUploads(200_000);
  await button(page, 'Continue').click();
  const sign = page.getByRole('progressbar', { name: 'Please wait' });
  // Waits until a number is shown, so that the first value read below is a real percentage.
  await expect(sign).toHaveText(/^\d+ %$/);
  const percent = async () => Number(await sign.getAttribute('aria-valuenow'));
  const early = await percent();
  await expect.poll(percent).toBeGreaterThan(early);
  // Without the limit the rest of the upload is quick, and the test needn't wait for it.
  await limitUploads(-1);
  await expect(sign).toBeHidden();
});

test('only Christians can register', async ({ page, server }) => {
  await openGate(page);
  await button(page, 'No').click();
  await expect(heading(page, /Information!|Welcome/)).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Are you a Christian?')).toBeVisible();
  // The complete list of requests shows that the answer No has sent nothing to the server.
  const paths = (await server.requests()).map(({ path }) => path);
  expect(paths).toEqual(['api/appversion', 'api/banner']);
});

test('the first mistake in the form is marked and gets the focus', async ({ page }) => {
  await page.goto('/');
  await openRoute(page, 'Register');
  const name = field(page, 'Full Name');
  await button(page, 'Continue').click();
  await expect(name).toBeFocused();
  await expect(name).toHaveAccessibleDescription('Please enter the valid name.');
  await name.fill('Joel Berg');
  await expect(name).toHaveAccessibleDescription('');

  await fillForm(page);
  // The form has just ticked the box, so this click unticks it. All other fields are valid now,
  // which makes the box the first mistake.
  await page.getByRole('checkbox').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('checkbox')).toBeFocused();
  await expect(page.getByRole('checkbox')).toBeInViewport();
  await expect(page.getByRole('status')).toHaveText(/accept/i);
});

test('Back does nothing while a registration is being sent', async ({ page, server }) => {
  await page.goto('/');
  await openRoute(page, 'Register');
  await fillForm(page);
  const answer = await server.hold('api/user_registration');
  await button(page, 'Continue').click();
  // Back must be pressed while the request is under way, and the spinner is the sign of that. The
  // questions can appear after the release only if the app has stayed where it was.
  await page.getByRole('progressbar', { name: 'Please wait' }).waitFor();
  await page.goBack();
  await answer.release();
  await expect(page.getByText('Who built the ark?')).toBeInViewport();
});

test('a person who goes back to the form keeps the given answers, but another person doesn’t', async ({
  page,
}) => {
  await page.goto('/');
  await openRoute(page, 'Register');
  await fillForm(page);
  const goOn = () => button(page, 'Continue').click();
  await goOn();
  await radio(page, 'Noah').click();
  await page.goBack();
  // Nothing is typed again here, so the form must have kept its contents as well as the chosen
  // answer.
  await goOn();
  await expect(radio(page, 'Noah')).toBeChecked();

  await page.goBack();
  // Another email address stands for another person, whose questions must start without answers.
  await field(page, 'Email Address').fill('joels.brother@vellora.test');
  await goOn();
  await expect(radio(page, 'Noah')).not.toBeChecked();

  await openRoute(page, 'ChristianIdentity');
  await addCertificate(page);
  await addPhotos(page);
  await button(page, 'Remove church photo 1').waitFor();
  await page.goBack();
  await openRoute(page, 'ChristianIdentity');
  await expect(page.getByText('baptism.pdf')).toBeVisible();
  const photo = button(page, 'Show church photo 1').locator('img');
  // An image element can be there without showing anything. Its natural width stays 0 until the
  // picture has been loaded and decoded, so this proves that the kept photo can still be shown.
  await expect
    .poll(() => photo.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBeGreaterThan(0);
});

test("the form stays usable if the countries can't be loaded, or if the server answers with an unknown step", async ({
  page,
  server,
}) => {
  const notNow = { status: 400, message: 'Not now, please.' };
  // Without countries there is no field for the mobile number, but the other fields can still be
  // checked. As fillForm needs that field, the countries must have arrived by then, after the
  // refusal.
  await server.rule({ path: 'api/country_list', reply: notNow });
  await page.goto('/');
  await openRoute(page, 'Register');
  await expect(page.getByText('Not now, please.')).toBeVisible();
  await expect(field(page, 'Mobile Number')).toHaveCount(0);
  await button(page, 'Continue').click();
  await expect(field(page, 'Full Name')).toBeFocused();
  await fillForm(page);

  const unknown = { status: 200, data: { step: 6 }, temp_access_Token: 'a token' };
  // One press of Continue leads to two registration requests, as the count below shows. The rule
  // covers up to five, so both get the unknown step.
  await server.rule({ path: 'api/user_registration', times: 5, reply: unknown });
  await button(page, 'Continue').click();
  await expect(page.getByText("Your registration can't go on right now.")).toBeVisible();
  await expect(field(page, 'Full Name')).toHaveValue('Joel Berg ');
  const sent = await server.requests('api/user_registration');
  expect(sent).toHaveLength(2);
  // Checks the second request. The date is matched by a pattern, because fillForm picks just the
  // year and leaves the month and the day to the picker.
  expect(sent[1].fields).toEqual({
    full_name: 'Joel Berg',
    email: 'joel.berg@vellora.test',
    country_code: '91',
    phone: '9876543210',
    password: 'blessed1',
    gender: '1',
    dob: expect.stringMatching(/^1990-\d\d-\d\d$/),
    termscondition: '1',
    confirm_password: 'blessed1',
    device_type: 'android',
    device_token: '',
  });
});

test("a member's invitation link opens the registration form, with the referral code filled in", async ({
  page,
  server,
  anotherPhone,
}) => {
  // Puts the shared text into the page title, where the test can read it, instead of opening the
  // share dialog of the system. An init script runs only in pages loaded after it was added, so it
  // stands before the sign-in.
  await page.addInitScript(() => {
    const share = async ({ text }: ShareData) => void (document.title = text ?? '');
    Object.defineProperty(navigator, 'share', { value: share });
  });
  await signedIn(page, 'anna');
  await openRoute(page, 'Referrals');
  await button(page, 'Share link').click();
  await expect(page).toHaveTitle(/\/l\/./);

  const friend = await anotherPhone();
  // The title can be opened as an address only because the app shares the bare link, without other
  // words.
  await friend.goto(await page.title());
  await button(friend, 'Skip').click();
  await expect(friend.getByText('Referred By: Anna Berg')).toBeVisible();
  await expect(field(friend, 'Enter referral code')).toHaveValue('ANNA2024');

  await friend.getByText('Already have account?').click();
  await button(friend, 'Close').click();
  await expect(friend.getByText('Please sign in to continue.')).toBeVisible();
  // The friend has opened the form and left it again, and the code was still looked up just once.
  expect(await server.requests('api/checkReferralCode')).toHaveLength(1);
});

test('a late answer to an older search for referrals changes nothing', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'Referrals');
  await page.getByRole('tab', { name: 'My Referrals' }).click();
  await expect(page.getByText('grace@vellora.test')).toBeVisible();

  const older = await server.hold('api/getReferralList');
  await button(page, 'Search').click();
  await field(page, 'Search').fill('grace');
  // The search for "grace" must have reached the server before the next one is typed, or there
  // would be no older answer to come late.
  await older.arrived();
  await field(page, 'Search').fill('samuel');
  await expect(page.getByText('grace@vellora.test')).toBeHidden();
  await older.release();
  // Gives the page time to handle the late answer. Without this wait, the checks below could pass
  // before the answer has had a chance to do harm.
  await atRest(page);
  await expect(page.getByText('samuel@vellora.test')).toBeVisible();
  await expect(page.getByText('grace@vellora.test')).toBeHidden();
});
