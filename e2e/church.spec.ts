/*
 * Checks the search for churches around the phone's position or a chosen place, with the position
 * set through the browser context and the answers coming from the local server. The tests read the
 * place from the header and from the list, since both have to agree after each change. Rules and
 * held answers stage empty, refused and late replies, and are set up before the search that should
 * meet them.
 */
import type { Page } from '@playwright/test';

import { button, expect, openRoute, signedIn, test, text } from './app';

const NEARBY = 'maps/api/place/nearbysearch/json';
const DETAILS = 'maps/api/place/details/json';
const LARKMERE = { latitude: 50.1, longitude: 8.7 };

// Applies to every test in the file. A test that needs another position, or no permission, changes
// it through `context`.
test.use({ geolocation: LARKMERE, permissions: ['geolocation'] });

const churches = (page: Page) => page.getByRole('button', { name: /Km away$/ });
/** The line below the header's title. */
const address = (page: Page) => page.getByRole('banner').getByRole('status');

/**
 * Types the place in lower case and picks the suggestion by its name, so 'saltmere' has to lead to
 * 'Saltmere'. The lookup is limited to the region 'Places', because other buttons on the page can
 * contain the same name.
 */
async function look(page: Page, place: string) {
  await button(page, 'Search').click();
  await page.getByRole('textbox', { name: 'Search location' }).fill(place.toLowerCase());
  await page.getByRole('region', { name: 'Places' }).getByRole('button', { name: place }).click();
}

/**
 * Just the first review has a text, of 12 times 17 or 204 characters, which is long enough to be
 * shortened. That leaves a single 'Read more' button to click.
 */
const REVIEWS = [5, 4, 3, 5, 4].map((rating, index) => ({
  author_name: `Guest ${index + 1}`,
  profile_photo_url: '',
  relative_time_description: 'a week ago',
  rating,
  text: index ? '' : 'The choir sings. '.repeat(12),
}));

test('a member sees the churches nearby, and opens the details of one', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await page.getByRole('tab', { name: 'Explore' }).click();
  await button(page, 'Nearby Church').click();
  await expect(address(page)).toContainText('Larkmere');
  // `allTextContents` doesn't wait, so the sixth church has to be visible before the texts are
  // read.
  await expect(churches(page).nth(5)).toBeVisible();
  const texts = await churches(page).allTextContents();
  const distances = texts.map((text) => Number(/([\d.]+) Km away$/.exec(text)![1]));
  // `toSorted` returns a copy. Sorting in place would change both sides of the comparison, and it
  // would pass for any order.
  expect(distances).toEqual(distances.toSorted((a, b) => a - b));

  await server.rule({
    path: DETAILS,
    reply: {
      result: {
        vicinity: '7 Mill Street',
        formatted_phone_number: '555 0123',
        geometry: { location: { lat: LARKMERE.latitude, lng: LARKMERE.longitude } },
        opening_hours: { weekday_text: ['Saturday: 6:30 PM', 'Sunday: 10:00 AM'] },
        reviews: REVIEWS,
      },
    },
  });
  await churches(page).first().click();
  await expect(address(page)).toHaveText('7 Mill Street');
  await expect(page.getByRole('application', { name: 'Map' })).toBeVisible();
  await expect(
    page.getByRole('link', { name: `Directions, ${distances[0].toFixed(1)} Km` }),
  ).toBeVisible();
  await expect(page.getByText('Sunday: 10:00 AM')).toBeVisible();
  // Four of the five reviews are shown at first, and 'Guest 5' appears after 'View All'.
  await expect(page.getByText(/^Guest \d$/)).toHaveCount(4);
  await button(page, 'View All: Reviews').click();
  await expect(page.getByText('Guest 5')).toBeVisible();
  await button(page, 'Read more').click();
  await expect(button(page, 'Read less')).toBeVisible();
  expect((await server.requests(DETAILS))[0].fields).toMatchObject({
    place_id: expect.stringMatching(/./),
  });
});

test('a member searches for a place, and sees its churches even if the answer for another place comes late', async ({
  page,
  context,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'NearbyChurchMain');
  await expect(churches(page).first()).toContainText('Larkmere');

  const late = await server.hold(NEARBY);
  await look(page, 'Saltmere');
  // Makes sure that the held request is the one for Saltmere before the next search starts.
  await late.arrived();
  await expect(churches(page)).toHaveCount(0);
  await look(page, 'Tarnwick');
  await expect(churches(page).first()).toContainText('Tarnwick');
  // The wait is set up before the release, or the response could slip by. Tarnwick's churches are
  // already shown, so the next response is the late one for Saltmere, which must change neither
  // the header nor the list.
  const answered = page.waitForResponse(`**/${NEARBY}*`);
  await late.release();
  await answered;
  await expect(address(page)).toHaveText('Tarnwick');
  await expect(churches(page).first()).toContainText('Tarnwick');
  const { fields } = (await server.requests(NEARBY)).at(-1)!;
  expect(fields).toMatchObject({ radius: '5000', type: 'church' });

  // A phone can't always find out where it is.
  await context.setGeolocation(null);
  await button(page, 'Where I am').click();
  await expect(text(page, 'We could not find out where you are.')).toBeVisible();
  await expect(address(page)).toHaveText('Tarnwick');
  // A failed attempt has to end the button's busy state, since the member uses it again below.
  await expect(button(page, 'Where I am')).toHaveAttribute('aria-busy', 'false');

  // Meanwhile the member has moved to another town.
  await context.setGeolocation({ latitude: 50.1, longitude: 9 });
  // Two quick clicks start the search again while the first is under way, and the page still has
  // to settle on Wrenford.
  await button(page, 'Where I am').dblclick();
  await expect(address(page)).toContainText('Wrenford');
  await expect(churches(page).first()).toContainText('Wrenford');
});

test('a member who doesn’t share their location can still search for a place', async ({
  page,
  context,
  server,
}) => {
  await context.clearPermissions();
  await signedIn(page, 'anna');
  await openRoute(page, 'NearbyChurchMain');
  await expect(page.getByText('We could not find out where you are.')).toBeVisible();
  // This status means that the service refused the request, so the page has to offer 'Try again'
  // rather than say that there are no churches.
  await server.rule({ path: NEARBY, reply: { status: 'OVER_QUERY_LIMIT', results: [] } });
  await look(page, 'Oakhollow');
  await button(page, 'Try again').click();
  await expect(churches(page).first()).toContainText('Oakhollow');
});

test('a second search can find churches where the first one found none', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  // Up to nine requests get the empty answer, so the result doesn't depend on how often the page
  // asks. `endRules` then drops what is left, and the next search finds churches.
  await server.rule({ path: NEARBY, times: 9, reply: { status: 'ZERO_RESULTS', results: [] } });
  await openRoute(page, 'NearbyChurchMain');
  await expect(page.getByText('No church found in this area')).toBeVisible();
  await server.endRules();
  await button(page, 'Where I am').click();
  await expect(churches(page).first()).toContainText('Larkmere');
});
