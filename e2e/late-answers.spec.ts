/*
 * Checks that likes, saved posts and comments survive answers that arrive late and out of order.
 * `holdEveryOther` keeps back every second answer about posts, and the loop below runs the same
 * tests twice, holding from the first answer or from the second. Refreshing the feed in between
 * makes old states arrive after newer changes, and a reload at the end shows what the server
 * itself has kept. The last test does this for a single post, requested before its like.
 */
import type { Page } from '@playwright/test';

import type { FeedPost } from '../src/core/records/posts';
import { article, button, expect, FIRE, openRoute, signedIn, test, writeComment } from './app';

const cardButton = (page: Page, name: string | RegExp) =>
  article(page, FIRE).getByRole('button', { name });
/**
 * Calls the element's own click instead of moving the mouse, so nothing that covers the button can
 * get in the way.
 */
const refresh = (page: Page) =>
  page.getByRole('button', { name: 'Refresh' }).evaluate((button: HTMLElement) => button.click());

/** Requests that read or change a post. */
const READ_OR_CHANGED = /api\/(dashboard|actionPost|getSinglepost|getLikeCommentSharecountlist)$/;

/**
 * Holds back every second answer, from the first (0) or the second (1) on. `release` sends the newest
 * first.
 */
async function holdEveryOther(page: Page, first: number) {
  const held: (() => Promise<void>)[] = [];
  let count = first;
  let isOver = false;
  await page.route(READ_OR_CHANGED, async (route) => {
    // The request goes to the server at once, and only its answer is kept. So the server has
    // already dealt with it, and a held answer shows the state of that moment.
    const response = await route.fetch();
    const answer = () => route.fulfill({ response });
    // With `first` 0 the count runs 0, 1, 2: held, sent, held. With 1 it runs 1, 2, 3: sent, held,
    // sent.
    if (isOver || count++ % 2) await answer();
    else held.push(answer);
  });
  const release = async () => {
    while (held.length > 0) await held.pop()!();
  };
  return {
    release,
    /** Sends all answers that are held back, and holds back no more. */
    end: () => {
      // Set before the release, so that no later answer is put on the list after it has been
      // emptied.
      isOver = true;
      return release();
    },
  };
}

interface Turn {
  what: string;
  /** Likes or saves the post, or takes this back. */
  turn: (page: Page) => Promise<void>;
  expectTurned: (page: Page, on: boolean) => Promise<void>;
}

const turns: Turn[] = [
  {
    what: 'like',
    turn: (page) => cardButton(page, /^Liked?$/).click(),
    expectTurned: (page, on) =>
      expect(cardButton(page, /^Liked?$/)).toHaveText(on ? 'Liked' : 'Like'),
  },
  {
    what: 'save',
    turn: async (page) => {
      await cardButton(page, 'Post options').click();
      const choice = page.getByRole('button', { name: /^(Uns|S)ave Post/ });
      // The option's text tells whether the post is saved. Only saving asks for a further choice;
      // taking it back ends with the click.
      const isSaved = (await choice.textContent())!.startsWith('Uns');
      await choice.click();
      if (!isSaved) await page.getByRole('radio', { name: 'Music' }).click();
    },
    expectTurned: async (page, on) => {
      await cardButton(page, 'Post options').click();
      const name = on ? /^Unsave Post/ : /^Save Post/;
      await expect(page.getByRole('button', { name })).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
    },
  },
];

for (const first of [0, 1]) {
  const order = ['first', 'second'][first];
  for (const { what, turn, expectTurned } of turns) {
    test(`a ${what} of a post isn’t undone if every second answer comes late, from the ${order} on`, async ({
      page,
    }) => {
      await signedIn(page, 'anna');
      const answers = await holdEveryOther(page, first);
      for (let times = 1; times <= 5; times++) {
        await refresh(page);
        await turn(page);
        await refresh(page);
        // Odd rounds turn it on and even ones off, so after five it is on. The held answers go out
        // after rounds 2 and 4 and can still carry earlier states.
        await expectTurned(page, times % 2 === 1);
        if (times % 2 === 0) await answers.release();
      }
      await answers.end();
      await expectTurned(page, true);
      await refresh(page);
      await expectTurned(page, true);
      await page.reload();
      await expectTurned(page, true);
    });
  }

  test(`no comment is lost or doubled if every second answer comes late, from the ${order} on`, async ({
    page,
    server,
  }) => {
    await signedIn(page, 'anna');
    const answers = await holdEveryOther(page, first);
    await refresh(page);
    await cardButton(page, /Comments$/).click();
    const texts = ['One', 'Two', 'Three', 'Four'];
    const late = [];
    for (const [index, text] of texts.entries()) {
      // With `first` 0, "One" and "Three" are held, otherwise "Two" and "Four". They are released
      // in reverse, so the older comment is confirmed last.
      const held = index % 2 === first ? await server.hold('post_comment') : undefined;
      await writeComment(page, text);
      await held?.arrived();
      if (held) late.push(held);
    }
    for (const held of late.reverse()) await held.release();
    await answers.end();

    const expectComments = async () => {
      const comments = page.getByRole('dialog').getByRole('article');
      for (const text of texts) await expect(comments.filter({ hasText: text })).toHaveCount(1);
      await expect(comments).toHaveCount(texts.length);
      await page.keyboard.press('Escape');
      await expect(cardButton(page, '4 Comments')).toBeVisible();
    };
    await expectComments();
    await page.reload();
    await cardButton(page, '4 Comments').click();
    await expectComments();
  });
}

test('a post that was requested before the member liked it doesn’t undo the like', async ({
  page,
  server,
}) => {
  const feed = page.waitForResponse('**/api/dashboard');
  await signedIn(page, 'anna');
  const { data } = (await (await feed).json()) as { data: FeedPost[] };
  const { id } = data.find(({ description }) => description.startsWith(FIRE))!;

  const late = await server.hold('api/getSinglepost');
  await openRoute(page, 'PostDetail', { post_id: id });
  await late.arrived();
  const answered = page.waitForResponse('**/api/actionPost');
  await button(page, 'Like').last().click();
  await answered;
  const post = page.waitForResponse('**/api/getSinglepost');
  await late.release();
  // The outdated post has to be in before going back; otherwise the check below could run too
  // early to notice its effect.
  await post;
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(cardButton(page, /^Liked?$/)).toHaveText('Liked');
});
