/*
 * Takes members through the NGO section in a browser: viewing an NGO, registering one, editing
 * their own, searching and donating. The page is compared with the fields and files that reached
 * the server, since some rules show only there, such as registering or paying once. The tests for
 * owners start from openOwn, which ends in the open form of Daniel's pending NGO. Both tests that
 * submit a registration use describeWork, which fills in its second page and stops before Submit.
 * Held, refused and lost answers are arranged before the press that they are meant for.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';

import { qrPath } from '../src/components/media/qrPath';
import {
  button,
  chooseFiles,
  dialog,
  expect,
  expectRoute,
  field,
  fill,
  heading,
  openRoute,
  radio,
  scene,
  signedIn,
  tab,
  test,
  text,
  toast,
} from './app';

const CERTIFICATE = 'server/media/drawn/certificates/deep-water-register.jpg';

/** Signs in as Daniel, and opens the form of his NGO that waits for approval. */
async function openOwn(page: Page) {
  await signedIn(page, 'daniel');
  await openRoute(page, 'NgoMain');
  await button(page, 'My NGOs').click();
  // The card is found by its status, and its name is checked before it is opened. If a second NGO
  // were pending, the check would fail instead of opening the wrong form.
  const card = page.getByRole('button', { name: /^Pending/ });
  await expect(card).toContainText('Good as Mended');
  await card.click();
  await button(page, 'Edit').click();
  await expect(heading(page, "Update NGO Detail's")).toBeVisible();
}

test('a member opens an NGO and its certificate, but can’t donate yet', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await tab(page, 'Explore').click();
  await button(page, "Ngo's").click();
  await expect(text(page, 'Deep Water')).toBeVisible();
  await button(page, /^Harbour Watch/).click();

  // Has to come before the check for Edit: a count of 0 would also hold on a page that is still
  // empty.
  await expect(text(page, '$ 145000')).toBeVisible();
  await expect(button(page, 'Edit')).toHaveCount(0);
  await button(page, 'Show certificate 1').click();
  const certificate = dialog(page).locator('img');
  await expect(certificate).toHaveAttribute('src', /harbour-watch-register/);
  // The double click enlarges the picture. The growth may take a few frames, so the new width is
  // polled for and only has to exceed this one.
  const before = (await certificate.boundingBox())!.width;
  await certificate.dblclick();
  await expect.poll(async () => (await certificate.boundingBox())!.width).toBeGreaterThan(before);
  await button(page, 'Close').click();

  await tab(page, 'Our Work').click();
  await expect(text(page, 'Selma Lindberg')).toBeVisible();
  await tab(page, 'Reach us out').click();
  await expect(text(page, '+91 9845055605')).toBeVisible();
  await button(page, 'Donate').click();
  await expect(toast(page)).toHaveText('Coming Soon');
  await expectRoute(page, 'NgoDetails');

  for (const path of ['api/getDashboard', 'api/getMyNgo']) {
    const [sent] = await server.requests(path, 1);
    // The path is passed as a message, so that a failure in this loop tells which of the two
    // requests had unexpected fields.
    expect(sent.fields, path).toEqual({});
  }
  expect(await server.forms('api/getNgoDetails')).toEqual([{ ngo_id: '5' }]);
});

/** Fills in the second half of the registration. */
async function describeWork(page: Page) {
  await fill(page, { 'NGO Work *': 'Soup', 'Funds Taken *': '100', 'Funds Given *': '90' });
  await chooseFiles(button(page, 'Add certificates'), [CERTIFICATE]);
  await chooseFiles(button(page, 'Add cover'), [scene('picnic')]);
  // The cover, unlike the certificate and the pictures, has to be confirmed after it is chosen.
  // Its remove button shows that it was taken, before the next files are chosen.
  await button(page, 'Save and Upload').click();
  await expect(button(page, 'Remove cover 1')).toBeVisible();
  // Together with the cover and the certificate, these three make the five files that a
  // registration sends.
  await chooseFiles(button(page, 'Add pictures'), [scene('kite'), scene('sheep'), scene('choir')]);
  await expect(button(page, 'Remove picture 3')).toBeVisible();
}

test('the countries are loaded once, and the fields of the registration don’t move when they are there', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const countries = await server.hold('api/country_list');
  await openRoute(page, 'NgoRegistration');
  await countries.arrived();
  // The spinner hides the form from screen readers, and so from a search by role.
  const place = () => page.getByPlaceholder('About Ngo *').boundingBox();
  // Measured while the list of countries is still held. The box has to be the same afterwards in
  // position and size, so the fields that depend on the list need their room from the start.
  const before = await place();
  await countries.release();
  await expect(field(page, 'Mobile Number *')).toBeVisible();
  expect(await place()).toEqual(before);

  await page.goBack();
  await openRoute(page, 'NgoRegistration');
  await expect(field(page, 'Mobile Number *')).toBeVisible();
  // The form was opened twice, but the second time it uses the list that the app already has.
  expect(await server.requests('api/country_list')).toHaveLength(1);
});

test('an NGO is registered only once, even if the answer is lost, and can be changed afterwards', async ({
  page,
  server,
}) => {
  const street = 'Third door behind the old bakery, Saint Bartholomew Embankment North 1204';
  await signedIn(page, 'anna');
  await openRoute(page, 'NgoMain');
  await button(page, 'Register an NGO').click();
  await fill(page, { 'Ngo Name *': 'Soup Sisters' });
  await button(page, /^Ngo Type/).click();
  await radio(dialog(page), '2. Food').click();
  // The address is a single space here. It isn't an empty text, but the form must still refuse it.
  await fill(page, {
    'Mobile Number *': '9876543210',
    'About Ngo *': 'We cook.',
    'Address line 1 *': ' ',
    'Member Name': 'Edith',
  });
  // Adds Edith and leaves an empty field for the next name, while "+ Add" below only adds Oskar.
  // The names are sent in this order.
  await button(page, '+ Add More').click();
  await fill(page, { 'Member Name': 'Oskar' });
  await button(page, '+ Add').click();
  await button(page, 'Next').click();
  await expect(toast(page)).toHaveText('Please enter valid Address.');
  await fill(page, { 'Address line 1 *': street });
  await button(page, 'Next').click();

  await describeWork(page);
  // After a plain refusal the form must keep its files, so that the member can submit again
  // without choosing them anew.
  await server.rule({ path: 'api/addNgo', reply: { status: 400, message: 'Not this name.' } });
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Not this name.');
  await expect(button(page, 'Remove picture 3')).toBeVisible();
  // The server accepts it now, but the answer is lost, and the first check whether it did fails too.
  await server.rule({ path: 'api/addNgo', lose: true });
  await server.rule({ path: 'api/getMyNgo', lose: true });
  await button(page, 'Submit').click();
  await expect(toast(page)).toHaveText('Somthing went wrong please try again later.');
  await page.goBack();
  // Now the name in the form differs from the one that the server has stored. The app must find
  // the earlier registration and tell the member that it counts as first sent, instead of adding a
  // second NGO under the new name.
  await fill(page, { 'Ngo Name *': 'The Soup Sisters' });
  await button(page, 'Next').click();
  await button(page, 'Submit').click();
  await expect(toast(page)).toContainText('registered as you first sent it');
  await expectRoute(page, 'NgoMain');

  const sent = await server.requests('api/addNgo');
  // The first request was refused and the second lost its answer. The last Submit sends none, so
  // the second request still has the old name.
  expect(sent).toHaveLength(2);
  const { fields, files } = sent[1];
  // The members travel as JSON text in a single field. Nobody chose the country code 91 in this
  // test, so it comes from the form itself.
  expect(fields).toMatchObject({
    name: 'Soup Sisters',
    ngo_type: '2',
    member: '[{"name":"Edith"},{"name":"Oskar"}]',
    phone: '9876543210',
    country_code: '91',
  });
  expect(files!.map((file) => file.field)).toEqual([
    'banner',
    'certificate[]',
    ...Array<string>(3).fill('gallery[]'),
  ]);
  // A Set drops equal names, so a size of 5 means that no two files were sent under the same name.
  expect(new Set(files!.map(({ name }) => name)).size).toBe(5);

  await button(page, 'My NGOs').click();
  await button(page, /Soup Sisters/).click();
  await button(page, 'Edit').click();
  const address = field(page, 'Address line 1');
  // Changes just the last character, so 1204 becomes 1205. This needs the whole long address to
  // have come back from the server, and the cursor to reach its end.
  await address.press('End');
  await address.press('Backspace');
  await address.pressSequentially('5');
  await expect(address).toHaveValue(street.replace('1204', '1205'));
});

test('going back from a registered NGO doesn’t lead to the form', async ({ page }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NgoMain');
  const input = { ngoName: 'Soup Sisters', aboutNgo: 'We cook.', addressLineOne: '12 Mill Lane' };
  const data = { input, memberData: [{ name: 'Edith' }], ngoType: { id: 2, name: 'Food' } };
  // Opens the second page directly with the values of the first, so this test needn't fill that
  // one in.
  await openRoute(page, 'NgoResgistationSubmit', {
    data: { ...data, MobileNo: '9876543210', typeSelected: '91' },
  });
  await describeWork(page);
  await button(page, 'Submit').click();
  await expect(page.getByText('submitted for approval.')).toBeVisible();
  await expectRoute(page, 'NgoMain');
  await expect(button(page, 'My NGOs')).toBeVisible();
  // NgoMain was opened before the form and is shown again after it. As one step back has to reach
  // the Dashboard, neither the form nor a second NgoMain may remain in the history.
  await page.goBack();
  await expectRoute(page, 'Dashboard');
});

/**
 * The form for editing has a button with this name for the members and another for the gallery, so
 * the title of the group has to tell them apart.
 */
const more = (page: Page, title: string) =>
  button(page.getByRole('group', { name: title }), '+ Add More');

test('after a member removes a person from a form by keyboard, the next Enter doesn’t send it', async ({
  page,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NgoRegistration');
  await fill(page, { 'Member Name': 'Edith' });
  await button(page, '+ Add More').press('Enter');
  await button(page, 'Remove Edith').press('Enter');
  // The button that had the focus vanishes together with Edith. The focus must move to a button
  // that doesn't send the form.
  await expect(button(page, '+ Add')).toBeFocused();
});

test('the owner of an NGO edits its details', async ({ page, server }) => {
  // Held until the edits are done, to show that the owner can already work on the form while the
  // countries are missing.
  const countries = await server.hold('api/country_list');
  await openOwn(page);
  await expect(button(page, 'Save')).toBeVisible();
  await fill(page, { About: 'Bicycles for all.' });
  // A removal is sent at once as its own request and doesn't wait for Save. That is why the toast
  // appears here, and why removeMember is checked separately below.
  await button(page, 'Remove Joel Fischer').click();
  await expect(toast(page)).toHaveText('The member is removed.');
  await more(page, 'Our Members').click();
  await fill(page, { 'Member Name': 'Edith' });
  await button(page, '+ Add').click();
  await chooseFiles(more(page, 'Our Gallery'), [scene('kite'), scene('sheep')]);
  // The NGO already has two pictures, so the two new ones become numbers 3 and 4.
  await expect(button(page, 'Remove picture 4')).toBeVisible();
  // The late list has to bring up this NGO's own code, +233, and must not undo what was typed
  // before it came.
  await countries.release();
  await expect(button(page, 'Country code +233')).toBeVisible();
  await button(page, 'Save').click();

  await expectRoute(page, 'NgoDetails');
  await expect(text(page, 'Bicycles for all.')).toBeVisible();
  await tab(page, 'Our Work').click();
  await expect(text(page, 'Edith')).toBeVisible();
  await expect(text(page, 'Joel Fischer')).toHaveCount(0);
  await expect(button(page, /^Show picture/)).toHaveCount(4);

  expect(await server.forms('api/removeMember', 1)).toEqual([{ ngo_id: '7', member_id: '26' }]);
  const [{ fields, files }] = await server.requests('api/updateNgo', 1);
  // Only additions are sent: Edith as a member, and the two new pictures. The two older pictures
  // aren't uploaded again, and yet the page shows four.
  expect(fields).toMatchObject({ ngo_id: '7', country_code: '233', member: '[{"name":"Edith"}]' });
  expect(files!.map((file) => file.field)).toEqual(['gallery[]', 'gallery[]']);
});

test('saving an NGO again after a lost answer adds nothing twice, and a double press removes only one picture', async ({
  page,
  server,
}) => {
  await openOwn(page);
  // After the first press, the next picture could take the place of the removed one. The second
  // press must not remove that one too.
  await button(page, 'Remove picture 1').dblclick();
  await expect(toast(page)).toHaveText('The picture is removed.');
  expect(await server.requests('api/removeGallery')).toHaveLength(1);

  await more(page, 'Our Members').click();
  await fill(page, { 'Member Name': 'Edith' });
  await button(page, '+ Add').click();
  await chooseFiles(more(page, 'Our Gallery'), [scene('kite')]);
  await expect(button(page, 'Remove picture 2')).toBeVisible();
  // The server carries out this Save, but the app doesn't hear of it. The next Save must bring the
  // new text for About without adding Edith or the picture a second time.
  await server.rule({ path: 'api/updateNgo', lose: true });
  await button(page, 'Save').click();
  await expect(toast(page)).toHaveText('Something went wrong please try again');
  await fill(page, { About: 'Bicycles for all.' });
  await button(page, 'Save').click();

  await expectRoute(page, 'NgoDetails');
  await expect(text(page, 'Bicycles for all.')).toBeVisible();
  await tab(page, 'Our Work').click();
  await expect(text(page, 'Edith')).toHaveCount(1);
  // One of the two older pictures was removed and one was added, which leaves two. A repeated
  // upload would make it three.
  await expect(button(page, /^Show picture/)).toHaveCount(2);
});

test('quick presses remove exactly the pictures that were pressed, and move nothing under the finger', async ({
  page,
}) => {
  // Installed before the app is loaded, so that the app's timers run on the clock that is stopped
  // later.
  await page.clock.install();
  // High enough for the whole form. If it had to scroll, this could hide that a picture has moved.
  await page.setViewportSize({ width: 390, height: 1400 });
  await signedIn(page, 'anna');
  const input = { ngoName: 'Soup Sisters', aboutNgo: 'We cook.', addressLineOne: '12 Mill Lane' };
  const ngoType = { id: 2, name: 'Food' };
  await openRoute(page, 'NgoResgistationSubmit', { data: { input, memberData: [], ngoType } });
  const files = (['kite', 'sheep', 'choir', 'harbour', 'rainbow'] as const).map(scene);
  await chooseFiles(button(page, 'Add pictures'), files);
  const pictures = button(page, /^Show picture/).locator('img');
  await expect(pictures).toHaveCount(5);
  // The buttons are numbered by position, so their names can't tell which picture is left. The
  // sources can.
  const sources = () =>
    pictures.evaluateAll((images) => images.map((image) => image.getAttribute('src')));
  const before = await sources();

  // Waits until nothing covers the button any more.
  await button(page, 'Remove picture 1').click({ trial: true });
  // The places are measured once, before the first press. The clicks then go to these fixed
  // points, as a finger would, and not to wherever a button has moved.
  const boxes = await button(page, /^Remove picture/).all();
  const places = await Promise.all(boxes.map(async (box) => (await box.boundingBox())!));
  const press = async (...indexes: number[]) => {
    for (const index of indexes) await page.mouse.click(places[index].x + 5, places[index].y + 5);
  };
  // The clock is stopped, because a member presses faster than this test.
  await page.clock.pauseAt(Date.now() + 1000);
  // The second press on place 0 must hit nothing, because no picture may move into the gap. Places
  // 1 to 3 then remove their own pictures, and only the fifth is left. It is now called picture 1,
  // but still lies at places[4].
  await press(0, 0, 1, 2, 3);
  await expect(pictures).toHaveCount(1);
  expect(await sources()).toEqual(before.slice(4));
  expect(await button(page, 'Remove picture 1').boundingBox()).toEqual(places[4]);
  await press(4);
  await expect(pictures).toHaveCount(0);
  // As long as the clock stands still, the form doesn't close up, and the button to add pictures
  // stays away. It returns once the time runs on.
  await expect(button(page, 'Add pictures')).toHaveCount(0);
  await page.clock.runFor(1000);
  await expect(button(page, 'Add pictures')).toBeVisible();
});

test('saving an NGO keeps what another phone has saved in the meantime', async ({
  page,
  anotherPhone,
}) => {
  const other = await anotherPhone();
  await openOwn(page);
  // Both forms are open before either is saved, so the first one still holds the old text for
  // About. If its Save sent that text along with the address, it would undo the change from the
  // other phone.
  await openOwn(other);
  await fill(other, { About: 'Bicycles for all.' });
  await button(other, 'Save').click();
  await expectRoute(other, 'NgoDetails');
  await fill(page, { 'Address line 1': '8 Row' });
  await button(page, 'Save').click();
  await expect(text(page, 'Bicycles for all.')).toBeVisible();
  await tab(page, 'Reach us out').click();
  await expect(page.getByText('8 Row')).toBeVisible();
});

test('if the server refuses to remove a person from an NGO, the person comes back and a toast says why', async ({
  page,
  server,
}) => {
  await openOwn(page);
  const reply = { status: 400, message: 'Joel still has the key.' };
  // The refusal is held back, so the test can see that the person disappears at once, before the
  // server has answered.
  const held = await server.hold('api/removeMember', { reply });
  // Only after a key, the browser takes the focus for that of a keyboard.
  await page.keyboard.press('Tab');
  await button(page, 'Remove Joel Fischer').press('Enter');
  await expect(button(page, 'Remove Joel Fischer')).toHaveCount(0);
  await held.release();
  await expect(toast(page)).toHaveText('Joel still has the key.');
  // The button was gone in between. A keyboard user gets back not only the person, but also the
  // place in the form.
  await expect(button(page, 'Remove Joel Fischer')).toBeFocused();
});

test('a search shows the results for the whole text, even if an older answer comes last', async ({
  page,
  server,
}) => {
  await signedIn(page, 'daniel');
  // Until the app knows which NGOs are the member's own, a search would show them as those of others.
  const owned = await server.hold('api/getMyNgo');
  await openRoute(page, 'NgoMain');
  await owned.arrived();
  await expect(button(page, 'Search')).toBeDisabled();
  await owned.release();
  await expect(button(page, 'My NGOs')).toBeVisible();
  await button(page, 'Search').click();
  // Only the search for "a" is held. The one for "ab" is answered first, so the two answers arrive
  // in the wrong order.
  const first = await server.hold('api/getAllNgo');
  await field(page, 'Search').pressSequentially('a');
  await first.arrived();
  await expect(text(page, 'Popular Searches')).toBeVisible();
  await field(page, 'Search').pressSequentially('b');
  const own = button(page, /^The Long Table/);
  await expect(own).toBeVisible();
  // Starts to wait before the release, since the answer could otherwise arrive unnoticed. It is
  // awaited only afterwards.
  const late = page.waitForResponse('**/api/getAllNgo');
  await first.release();
  await late;
  // "Deep Water" contains "a" but not "ab", so it could only come from the older answer. "The Long
  // Table" fits both texts.
  await expect(button(page, /^Deep Water/)).toHaveCount(0);
  expect(await server.forms('api/getAllNgo')).toEqual([{ search: 'a' }, { search: 'ab' }]);

  await own.click();
  await expect(button(page, 'Edit')).toBeVisible();
});

test('if a search fails, the member is told and can search again', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NgoSearch', { data: '' });
  await field(page, 'Search').fill('Deep');
  await expect(button(page, /^Deep Water/)).toBeVisible();
  await server.rule({ path: 'api/getAllNgo', reply: { status: 400 } });
  await field(page, 'Search').fill('Long');
  // Nothing is typed again: the button repeats the search with the text that is still in the
  // field.
  await button(page, 'Try again').click();
  await expect(button(page, /^The Long Table/)).toBeVisible();
  await expect(button(page, 'Try again')).toHaveCount(0);
});

/** A picture of a QR code with this text. */
async function pictureOfCode(words: string) {
  const { path, side } = qrPath(words);
  // Leaves a margin of 4 units on each side, so a side of 21 gives a box of 29. A reader needs
  // this quiet zone to find the code.
  const ground = `viewBox="-4 -4 ${side + 8} ${side + 8}" width="600" height="600"`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" ${ground}><path d="${path}"/></svg>`;
  // An SVG has no ground of its own. Without the white one, the dark code would lie on
  // transparency.
  const buffer = await sharp(Buffer.from(drawing))
    .flatten({ background: 'white' })
    .png()
    .toBuffer();
  return { name: 'code.png', mimeType: 'image/png', buffer };
}

test('a member scans a wallet, and the donation is sent once after it is confirmed', async ({
  page,
  server,
}) => {
  await page.goto('/');
  // Donations need a temporary token, such as the one for resetting a password.
  await openRoute(page, 'ForgotPassword');
  await fill(page, { 'Email Address': 'anna@vellora.test' });
  await button(page, 'Send OTP').click();
  await expectRoute(page, 'VerifyEmail');
  await openRoute(page, 'NgoDonateMoney', { data: { id: 5, name: 'Harbour Watch' } });
  // With an amount of 0, nothing may be scanned. The choice of $20 then replaces the typed amount.
  await fill(page, { 'Enter Amount Manually': '0' });
  await expect(button(page, 'Scan')).toHaveCount(0);
  await radio(page, '$20').click();

  const scan = async () => {
    await button(page, 'Scan').click();
    await chooseFiles(button(page, 'Upload from Gallery'), await pictureOfCode('wallet-42'));
    await expect(heading(page, 'Donate $20?')).toBeVisible();
  };
  await scan();
  await button(page, 'Cancel').click();
  // Scanning alone must not pay: after Cancel, the server has received no payment.
  expect(await server.requests('api/addPayment')).toEqual([]);

  await scan();
  await server.rule({ path: 'api/addPayment', lose: true });
  // Combines a double press with a lost answer. Either could cause a second payment, so the
  // complete list of requests is compared below.
  await button(page, 'Confirm').dblclick();
  await expectRoute(page, 'NgoMyDonations');
  expect(await server.forms('api/addPayment')).toEqual([
    { ngo_id: '5', wallet_address: 'wallet-42', payment_type: '1', amount: '20' },
  ]);
});
