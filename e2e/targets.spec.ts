/*
 * Opens a fixed list of screens one after another, first as a visitor and then as a signed-in
 * member, and probes around the centre of what can be pressed there. walk takes each pair of route
 * and params, opens it, waits, and hands the page to measureTargets, which runs inside the browser
 * and returns plain data. The member's list needs the login to come first.
 */
import type { Page } from '@playwright/test';

import type { RouteName } from '../src/navigation/routes';
import { expect, openRoute, signedIn, test } from './app';

type Screens = [name: RouteName, params?: object][];

/** The built screens; a new one joins by a line. */
const visitors: Screens = [
  ['OnBoardingMain'],
  ['Login'],
  ['ForgotPassword'],
  ['VerifyEmail', { email: 'anna@vellora.test' }],
  ['ResetPassword'],
  ['GetIdentity'],
  ['Register'],
  ['BibleQuestion'],
  ['ChristianIdentity'],
  ['ICommit'],
  ['VerifyPhone'],
  ['SetPrayerTime'],
  ['AboutChristanity'],
];
const members: Screens = [
  ['Dashboard'],
  ['TabNotification'],
  ['TabMore'],
  ['PostDetail', { post_id: 1 }],
  ['SavedPost'],
  ['AllRecentSavedPost'],
  ['CollectionPosts', { collection_id: 1 }],
  ['WhoLikeList', { post_id: 1, totalLike: 3, type: 1 }],
  ['ReportPost', { post_id: 1 }],
  ['CmsPage', { page: 'Terms' }],
  ['Referrals'],
];

/** What a finger can't press all over its 44 by 44 points, and how many things can be pressed. */
function measureTargets(page: Page) {
  return page.evaluate(() => {
    // Offsets from the centre. A target 44 wide reaches 22 to each side, so probing at 21 stays
    // one pixel inside its edge.
    const edges = [
      [-21, 0],
      [21, 0],
      [0, -21],
      [0, 21],
    ];
    const wrong: string[] = [];
    let count = 0;
    for (const target of document.querySelectorAll('button, a, input, [tabindex="0"]')) {
      // elementFromPoint finds nothing outside the viewport, so the target is centred first. A
      // smooth scroll would still be moving while it is measured.
      target.scrollIntoView({ block: 'center', behavior: 'instant' });
      const { x, y, width, height } = target.getBoundingClientRect();
      const at = (dx: number, dy: number) =>
        document.elementFromPoint(x + width / 2 + dx, y + height / 2 + dy);
      // What belongs to a covered screen can't be pressed now.
      if (!target.contains(at(0, 0))) continue;
      count += 1;
      // A hit on a child, such as an icon in a button, counts as the target. A point outside the
      // viewport gives null and isn't counted as a miss.
      const missed = edges.filter(([dx, dy]) => {
        const hit = at(dx, dy);
        return hit && !target.contains(hit);
      });
      const name = target.getAttribute('aria-label') ?? target.textContent;
      if (missed.length)
        wrong.push(`${name} (${width} x ${height}) misses ${missed.join(' and ')}`);
    }
    return { wrong, count };
  });
}

async function walk(page: Page, screens: Screens) {
  for (const [name, params] of screens) {
    await openRoute(page, name, params);
    // Each loads something else, and has it by then.
    await page.waitForTimeout(1000);
    const { wrong, count } = await measureTargets(page);
    // A screen that stayed blank would have no misses and pass, so at least one target is
    // required.
    expect(count, name).toBeGreaterThan(0);
    // Soft, so that the walk goes on and one run reports the misses of all screens.
    expect.soft(wrong, name).toEqual([]);
  }
}

test('a visitor can press everything with a finger', async ({ page }) => {
  await page.goto('/');
  await walk(page, visitors);
});

test('a member can press everything with a finger', async ({ page }) => {
  await signedIn(page, 'anna');
  await walk(page, members);
});
