/*
 * Sends the three forms with which people ask for help, ask for prayer or give a testimony, while
 * answers are dropped, lost or impossible because the phone is offline. The tests fill in a form,
 * disturb the sending, and then check that the input is kept and that a repeated request has no
 * second effect. The recorded requests are cut down to comparable values first, so that fields,
 * pictures and the presence of a sign-in can be checked together.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import type { Sent } from '../server/local.ts';
import {
  button,
  chooseFiles,
  expect,
  expectRoute,
  field,
  fill,
  openRoute,
  scene,
  signedIn,
  tabsAreLoaded,
  test,
  toast,
} from './app';

const PHOTOS = ['server/media/video/morning.png', scene('kite')];
/**
 * With 44 characters this address fits the limit of 50. The 14 characters that the first test puts
 * in front make it 58, which is refused.
 */
const EDITH = 'edith.lane@mill-street-four.saltmere.example';
/**
 * Has 51 characters, one more than the email field takes, and signs such as & and _ that must
 * arrive unchanged.
 */
const LONG_LINK = 'https://videos.example.com/watch?v=Kj3_x-9qTzW&t=12';

const add = (page: Page, photos: string[]) => chooseFiles(button(page, '+ Add More'), photos);

/**
 * Serves both for the email address and for the phone number, as the two pages have the same field
 * and button.
 */
async function enterCode(page: Page) {
  await fill(page, { '6 digit code': '123456' });
  await button(page, 'Verify').click();
}

/**
 * Keeps only whether there was an access token, not its value, which a test can't know beforehand.
 */
const sentBy = ({ headers, fields, files }: Sent) => ({
  member: Boolean(headers?.accesstoken),
  fields,
  pictures: files?.map(({ field: name, name: file, type }) => [name, file, type]),
});

test('a visitor asks for help, and confirms the email address and the phone number only once', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await openRoute(page, 'GetIdentity');
  await button(page, 'No').click();
  await page.getByRole('button', { name: 'Help Request' }).click();
  await fill(page, { 'Full Name *': 'Edith 3 Lane', 'Email *': 'edith @example' });
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Please enter a valid email.');
  await expect(field(page, 'Email *')).toBeFocused();
  await fill(page, { 'Email *': `the-family-of-${EDITH}` });
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Only 50 letters fit here.');
  await expect(field(page, 'Email *')).toBeFocused();
  await fill(page, {
    'Email *': EDITH,
    'Mobile Number *': '98765 432',
    'Address Line 2': '4 Mill Street',
    'Subject *': 'A roof ',
    'Description *': 'The rain comes in.',
  });
  // Six pictures are refused as a whole. After that the two pictures are chosen one by one, which
  // shows that a second choice adds to the first and doesn't replace it.
  await add(page, Array(6).fill(PHOTOS[0]));
  await expect(toast(page)).toHaveText('Maximum images upload limit is 5.');
  await add(page, PHOTOS.slice(0, 1));
  await button(page, 'Remove picture 1').waitFor();
  await add(page, PHOTOS.slice(1));
  await button(page, 'Remove picture 2').waitFor();
  await button(page, 'Submit').click();
  await enterCode(page);

  // The number was wrong, so no code arrives.
  await expect(page.getByText('Verify Phone')).toBeVisible();
  // Two steps back, over the phone page and the email page, lead to the form with its contents.
  // After the next Submit the phone page comes at once, since the email address is already
  // confirmed.
  await page.goBack();
  await page.goBack();
  await expect(field(page, 'Subject *')).toHaveValue('A roof ');
  await fill(page, { 'Mobile Number *': '9876543210' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Verify Phone')).toBeVisible();
  // The request is sent twice for the first press and both are dropped, so the message appears.
  // The second press sends the third request, which gets through.
  await server.rule({ path: 'api/help_request', times: 2, drop: true });
  await enterCode(page);
  await expect(toast(page)).toHaveText('Please check your internet connection');
  await button(page, 'Verify').click();
  await expect(page.getByText('Help request submitted successfully.')).toBeVisible();
  await page.goBack();
  await expectRoute(page, 'HomeScreenNonChr');
  await page.goBack();
  await expectRoute(page, 'GetIdentity');

  const email = EDITH;
  // One code for the email address, but two for the phone, because the number was changed. The
  // space in "98765 432" has been dropped.
  expect(await server.forms('api/sendRandomOtp')).toEqual([
    { email, type: '2' },
    { mobile: '98765432', email, type: '1' },
    { mobile: '9876543210', email, type: '1' },
  ]);
  // One check for the email address and one for the phone: pressing Verify again after the lost
  // connection doesn't check the code a second time.
  expect(await server.requests('api/otpRandomVerify')).toHaveLength(2);
  const requests = await server.requests('api/help_request');
  expect(requests).toHaveLength(3);
  // The name has lost its digit but keeps both spaces around it, while the subject has lost the
  // space at its end.
  expect(sentBy(requests[2])).toEqual({
    member: false,
    fields: {
      full_name: 'Edith  Lane',
      email,
      phone: '9876543210',
      address1: '',
      address2: '4 Mill Street',
      subject: 'A roof',
      description: 'The rain comes in.',
      video_url: '',
    },
    pictures: [
      ['image[]', 'filename0.jpg', 'image/jpeg'],
      ['image[]', 'filename1.jpg', 'image/jpeg'],
    ],
  });
});

test("a member's prayer request appears once in the feed, even if an answer is lost", async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'TabMore');
  await button(page, 'Prayer Request').click();
  await fill(page, {
    'Subject *': 'For Edith',
    'Description *': 'She needs a roof.',
    'Video url': LONG_LINK,
  });
  await add(page, PHOTOS.slice(0, 1));
  await button(page, 'Remove picture 1').waitFor();
  await server.rule({ path: 'api/prayer_request', lose: true });
  // The second press of the double click must add no request. The two that are expected below are
  // the one whose answer was lost and its repetition.
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Prayer request submitted successfully.')).toBeVisible();
  await expect(toast(page)).toHaveCount(0);
  await button(page, 'Back to home').click();
  await expectRoute(page, 'Dashboard');
  await expect(page.getByText('For Edith')).toHaveCount(1);
  await expect(page.getByText('For Edith')).toBeInViewport();

  const requests = await server.requests('api/prayer_request');
  const fields = {
    subject: 'For Edith',
    description: 'She needs a roof.',
    video_url: LONG_LINK,
  };
  const pictures = [['image[]', 'filename0.jpg', 'image/jpeg']];
  expect(requests.map(sentBy)).toEqual(Array(2).fill({ member: true, fields, pictures }));
  const shown = page.locator('img[src*="uploads/"]').first();
  const picture = await page.request.get((await shown.getAttribute('src'))!);
  // Looks at the bytes of the stored picture, as a file name and a type could say JPEG while the
  // content is still the chosen PNG.
  expect((await sharp(await picture.body()).metadata()).format).toBe('jpeg');
});

test('a testimony stays in its form without a connection, and can be sent later', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'MyTestimony');
  await fill(page, { 'Subject *': 'A new roof', 'Description *': 'And it is dry.' });
  // Going offline while other tabs are still loading would cut off their requests too, and the
  // message could then come from them and not from Submit.
  await tabsAreLoaded(page, server);
  await context.setOffline(true);
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('No Internet connection');
  await context.setOffline(false);
  await button(page, 'Submit').click();
  await expect(page.getByText('Your testimony added successfully!')).toBeVisible();
});
