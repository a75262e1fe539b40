/*
 * Drives the quiz and Bible reading screens as the signed-in member anna, and compares what they
 * show with the requests that the local server has recorded. The tests go through the screens
 * first and read the recorded requests afterwards, so a wrong id or a repeated request fails even
 * when the screen looks right. The reading test also moves the clock of the page by hand, which
 * lets 75 minutes pass in a moment.
 */
import { MINUTE } from '../server/times.ts';
import {
  button,
  expect,
  expectRoute,
  heading,
  openRoute,
  signedIn,
  tapPush,
  test,
  text,
} from './app';

test('a member looks at the right answers of a quiz, and at the list of the best players', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain', { openTab: 'past' });
  await button(page, /^Wind and Fire/).click();
  await button(page, 'View Answer').click();
  await expect(text(page, 'Correct Answer: Pentecost')).toHaveCSS('color', 'rgb(27, 122, 5)');
  await button(page, 'Back').last().click();
  await button(page, 'Leaderboard').click();
  await expect(page.getByRole('list', { name: 'The best' }).getByRole('listitem')).toHaveText([
    /Anna Berg/,
    /Esther Nowak/,
    /Luke Mensah/,
  ]);
  await expect(text(page, '#4')).toBeVisible();

  const paths = ['api/getResult', 'api/getSubmittedQuestion', 'api/getLeaderBoad'];
  // Holds one list of quiz ids per path. Flattened into a set, they must leave a single value, so
  // the three screens have asked about the same quiz.
  const quizzes = await Promise.all(
    paths.map(async (path) => (await server.requests(path)).map(({ fields }) => fields?.quiz_id)),
  );
  expect(new Set(quizzes.flat()).size).toBe(1);
  // A path without requests adds nothing to the set above and would go unnoticed there, so each
  // list must also have an entry.
  expect(quizzes.map((asked) => asked.length > 0)).toEqual([true, true, true]);
});

test('the app measures how long a member reads for a quiz', async ({ page, server }) => {
  // Turns the recorded requests into short words in their order: one with is_started becomes
  // "start", another with read_id 4 becomes "end 4".
  const told = async () => {
    const sent = await server.requests('api/addBookReadHistory');
    return sent.map(({ fields }) => (fields?.is_started ? 'start' : `end ${fields?.read_id}`));
  };
  // Has to come before the app starts its timers, because fastForward moves only timers that run
  // on the installed clock.
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, /^A Shepherd and a Giant/).click();
  await button(page, 'Read Verses').click();
  await button(page, 'Two hills').click();
  await button(page, 'Start reading').click();
  await expect(button(page, 'Stop reading')).toBeVisible();
  await server.pass(75 * MINUTE);
  await page.clock.fastForward(75 * MINUTE);
  // The installed clock keeps running between the steps, so any minute from 70 to 79 is accepted.
  await expect(page.getByRole('timer')).toHaveText(/^7\d:/);
  await button(page, 'Next verse').click();
  await expect(heading(page, 'The giant').first()).toBeVisible();

  await button(page, 'Back').last().click();
  await button(page, 'Cancel').click();
  await expect(page.getByRole('timer')).toHaveText(/^7\d:/);
  // The member can leave even if no answer comes.
  await server.rule({ path: 'api/addBookReadHistory', drop: true });
  await button(page, 'Back').last().click();
  await button(page, 'Confirm').click();
  await expectRoute(page, 'QuizReferences');
  await button(page, 'Back').last().click();
  await button(page, 'View All: Track your Daily reading').click();
  await expect(page.getByRole('listitem').filter({ hasText: /7\d mins/ })).toContainText(
    'Read Bible more than 30 mins',
  );
  // One start and two ends with the same id: the end that got no answer was sent again.
  const ends = ['start', 'end 4', 'end 4'];
  expect(await told()).toEqual(ends);

  // A reading is interrupted, continued and stopped, and another ends as the page is closed.
  await button(page, 'Back').last().click();
  await button(page, 'Read Verses').click();
  await button(page, 'Two hills').click();
  await button(page, 'Start reading').click();
  await expect(button(page, 'Stop reading')).toBeVisible();
  await page.clock.fastForward(25 * MINUTE);
  await tapPush(page, { type: '12', postId: '47' });
  // The end is sent while the app is already opening the post, so the list is polled until it is
  // there.
  await expect.poll(told).toEqual(ends.concat('start', 'end 5'));
  await button(page, 'Back').last().click();
  await expect(page.getByRole('timer')).toHaveText(/^25:/);
  await button(page, 'Stop reading').click();
  await button(page, 'Confirm').click();
  await button(page, 'Start reading').click();
  await expect(button(page, 'Stop reading')).toBeVisible();
  await page.goto('/_local/requests');
  // A continued reading counts as a new one on the server, although the timer goes on from 25
  // minutes: the push ends 5, the Stop button ends 6, and leaving the page ends 7.
  ends.push('start', 'end 5', 'start', 'end 6', 'start', 'end 7');
  await expect.poll(told).toEqual(ends);
});

test('after a restart, a member can continue with the verse that was read last', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, 'Bible').click();
  await button(page, 'Ruth').click();
  await button(page, 'Ruth 1').click();
  await button(page, 'Where you go').click();
  await expect(page.getByText('Your people will be my people')).toBeVisible();

  await page.reload();
  await openRoute(page, 'QuizMain');
  await button(page, /^Continue Reading.*Ruth \| Ruth 1 \| Where you go$/).click();
  await expect(page.getByText('Your people will be my people')).toBeVisible();

  // One request each, even after the reload: the second time, the verse is shown without asking
  // the server again.
  expect(await server.forms('api/getChapter')).toEqual([{ book_id: '3' }]);
  expect(await server.forms('api/getVerses')).toEqual([{ chapter_id: '301' }]);
  expect(await server.forms('api/addBookReadHistory')).toEqual([]);
});
