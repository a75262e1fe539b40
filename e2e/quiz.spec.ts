/*
 * Plays quizzes from joining to the result, including lost connections, restarts and an ended
 * login. Most journeys replace the clock of the page before signing in, then jump ahead to let the
 * time run out without waiting. Answers go through the choice of an option and a press on 'Next',
 * and the submitted forms are read back from the local server. Where the app has to send answers
 * by itself, the journeys break the connection or the login first and restore it later.
 */
import type { Page } from '@playwright/test';

import type { LocalServer } from '../server/client.ts';
import { DAY } from '../server/times.ts';
import {
  button,
  expect,
  expectRoute,
  goOffline,
  goOnline,
  openRoute,
  radio,
  signedIn,
  signInAgain,
  tab,
  tapPush,
  test,
  text,
} from './app';

/**
 * Leaves the page on the next question, or on the review after the last one. It works only while a
 * question is open.
 */
async function answer(page: Page, option: string) {
  await radio(page, option).click();
  await button(page, 'Next').click();
}

/** The texts of the submitted answers, with 0 for a question without an answer. */
async function submitted(server: LocalServer) {
  // The answers are JSON text in one field of the form. An option with id 0 gives 0, and any other
  // id gives its text, so one answer out of three becomes ['His share of the property', 0, 0].
  // Each recorded request makes its own list, including those that were refused or dropped.
  const forms = await server.forms('api/submitQuiz');
  return forms.map((form) =>
    (
      JSON.parse(String(form?.question_details)) as { option_id: number; option_text: string }[]
    ).map(({ option_id, option_text }) => option_id && option_text),
  );
}

test('a member joins a quiz, or is told why this failed', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await tab(page, 'Explore').click();
  await button(page, 'Quiz').click();
  await tab(page, 'Upcoming').click();
  const join = button(page, 'Join: Ruth in the Fields');
  await server.rule({ path: 'api/bibleQuizEnroll', reply: { status: 400, message: 'Too late.' } });
  await join.click();
  await expect(text(page, 'Too late.')).toBeVisible();
  // Counted after the refusal, so that the last check can show that joining loads the quizzes
  // again.
  const asked = (await server.requests('api/getQuiz')).length;

  // The loading indicator catches presses until it has disappeared.
  await expect(page.getByLabel('Please wait')).toHaveCount(0);
  await join.click();
  await expect(text(page, 'You have joined "Ruth in the Fields".')).toBeVisible();
  await expect(join).toHaveCount(0);
  await tab(page, 'Joined').click();
  await expect(button(page, /^Ruth in the Fields/)).toBeVisible();
  const [form] = await server.forms('api/bibleQuizEnroll', 1);
  // The id itself is left open. A missing one becomes NaN, which fails this check.
  expect(Number(form?.quiz_id)).toBeGreaterThan(0);
  expect((await server.requests('api/getQuiz')).length).toBeGreaterThan(asked);
});

test('a member can change the answers of a quiz until the time is up, and then only submit them', async ({
  page,
  server,
}) => {
  // Has to come before the app loads, so that the app's timers run on this clock and can be moved
  // forward.
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, 'Start now: The Son Who Came Back').click();
  // Pressed without a choice, which must keep the member on the question.
  await button(page, 'Next').click();
  await expect(text(page, 'All questions are compulsory to attempt')).toBeVisible();
  await answer(page, 'His share of the property');
  // A wrong answer on purpose, changed to 'Feeding pigs' after the first review.
  await answer(page, 'Mending nets');
  await answer(page, 'He runs to meet him');

  await expect(page.getByText('You have answered 3 out of 3 questions')).toBeVisible();
  await button(page, 'Edit Answer').click();
  // Editing starts at the first question, with the earlier choice still marked.
  await expect(page.getByRole('radio', { checked: true })).toHaveText('His share of the property');
  await button(page, 'Next').click();
  await answer(page, 'Feeding pigs');
  await button(page, 'Next').click();
  await expectRoute(page, 'ReviewAnswers');

  await button(page, 'Edit Answer').click();
  // Chosen but not confirmed with 'Next' when the time ends, so the submitted form must still have
  // the earlier answer.
  await radio(page, 'A ship and a crew').click();
  // The quiz allows five minutes, so this jump of 302 seconds passes the end.
  await page.clock.fastForward('05:02');
  await expectRoute(page, 'ReviewAnswers');
  await expect(page.getByRole('timer')).toHaveText('00:00');
  await button(page, 'Edit Answer').click();
  await expect(text(page, 'Your time is up, please submit your answers.')).toBeVisible();
  // With a complete review on the screen, the app waits for the member and sends nothing by
  // itself.
  expect(await submitted(server)).toEqual([]);
  await button(page, 'Submit').click();
  await expect(text(page, 'Quiz Submitted')).toBeVisible();
  await expect(text(page, 'Congratulations')).toBeVisible();
  await button(page, 'View Result').click();
  await expect(text(page, '3/3')).toBeVisible();
  await button(page, 'Back to Home').click();
  await expectRoute(page, 'QuizMain');
  await tab(page, 'Past').click();
  await expect(button(page, /^The Son Who Came Back.*Won$/)).toBeVisible();

  expect(await submitted(server)).toEqual([
    ['His share of the property', 'Feeding pigs', 'He runs to meet him'],
  ]);
  const [start] = await server.forms('api/startQuiz', 1);
  const [form] = await server.forms('api/submitQuiz', 1);
  // The answers must belong to the quiz that was started.
  expect(form?.quiz_id).toBe(start?.quiz_id);
});

test('a member continues a quiz after a restart, and the answers are submitted when the time is up', async ({
  page,
  server,
}) => {
  const timeLeft = async () => {
    // Turns the timer's text into seconds, so '03:50' becomes 3 * 60 + 50 = 230.
    const [minutes, seconds] = (await page.getByRole('timer').innerText()).split(':');
    return Number(minutes) * 60 + Number(seconds);
  };
  // Used for the first start and again after the restart, where the same button continues the
  // quiz.
  const start = async () => {
    await openRoute(page, 'QuizMain');
    await button(page, /^Start now/).click();
    await expectRoute(page, 'QuizQuestion');
  };
  await page.clock.install();
  await signedIn(page, 'anna');
  await start();
  // The clock jumps forward, as after the phone was locked.
  await page.clock.fastForward('01:10');
  await answer(page, 'His share of the property');
  await expect(text(page, 'Qus. 2/3')).toBeVisible();
  const before = await timeLeft();
  // Of 300 seconds, 70 have been skipped, which leaves 230. The clock also runs on during the
  // steps between, so it may be less.
  expect(before).toBeLessThanOrEqual(230);

  // The app is closed for an hour.
  await page.goto('/_local/requests');
  // The hour passes on a page that isn't the app, so no timer of the quiz is running.
  await page.clock.fastForward('01:00:00');
  await page.goto('/');
  await start();
  await expect(text(page, 'Qus. 2/3')).toBeVisible();
  const after = await timeLeft();
  // The closed hour must not count, and the timer must not start afresh. If 228 seconds were left
  // before, more than 168 and at most 228 are allowed now, which leaves room for the steps
  // between.
  expect(after).toBeLessThanOrEqual(before);
  expect(after).toBeGreaterThan(before - 60);

  await radio(page, 'Feeding pigs').click();
  // Drops a submission, so the result can appear only if the app sends the answers again.
  await server.rule({ path: 'api/submitQuiz', drop: true });
  // Meanwhile a push message opens another screen, which must stay open when the time is up.
  await tapPush(page, { type: '13' });
  // The jump is in milliseconds. With 200 seconds left, it is 202,000, two seconds past the end.
  await page.clock.fastForward((after + 2) * 1000);
  await expect.poll(() => submitted(server)).not.toEqual([]);
  // Checked after the submission has been recorded, when a wrong change of screen would be due.
  await expectRoute(page, 'YourOrders');
  await page.goBack();
  await expect(text(page, 'Better luck next time!')).toBeVisible();
  // A selected answer counts only after the member has pressed Next.
  expect((await submitted(server)).at(-1)).toEqual(['His share of the property', 0, 0]);
});

test('a quiz that ends while another screen covers the review submits the answers below that screen', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, /^Start now/).click();
  const answers = ['His share of the property', 'Feeding pigs', 'He runs to meet him'];
  for (const option of answers) await answer(page, option);
  await expectRoute(page, 'ReviewAnswers');
  // Opens another screen above the review, which stays underneath and has to go on working.
  await tapPush(page, { type: '13' });
  await expectRoute(page, 'YourOrders');
  // Three days take the clock past the end of the quiz itself, and not just past the minutes for
  // answering.
  await page.clock.fastForward(3 * DAY);
  // One submission with all three answers, made without a press on 'Submit'.
  await expect.poll(() => submitted(server)).toEqual([answers]);
  await expectRoute(page, 'YourOrders');
  // Uncovers the screen below, which has moved on from the review to the result.
  await page.goBack();
  await expect(text(page, 'Congratulations')).toBeVisible();
});

test('if the time of a quiz ends without a connection, the app submits the answers later by itself', async ({
  page,
  server,
}) => {
  const waiting = page.getByText('Your answers to "The Son Who Came Back" are waiting');
  // Expects a connection and an installed clock, and leaves the app offline with one answer
  // waiting. Before a second call, the connection must be back and the waiting answers gone,
  // because a quiz with waiting answers can't be started.
  const runOut = async () => {
    await openRoute(page, 'QuizMain');
    await button(page, /^Start now/).click();
    await answer(page, 'His share of the property');
    await goOffline(page, server);
    await page.clock.fastForward('05:02');
    await expectRoute(page, 'QuizMain');
    await expect(waiting).toBeVisible();
  };
  await page.clock.install();
  await signedIn(page, 'anna');
  await runOut();
  // The quiz is still in the list, but a new attempt must not replace the answers that wait.
  await button(page, /^Start now/).click();
  await expect(text(page, 'Your answers are waiting to be sent.')).toBeVisible();

  // The answers come too late. The message stays until the member has read it.
  await server.rule({
    path: 'api/submitQuiz',
    reply: { status: 400, message: 'This quiz is over.' },
  });
  // The connection alone makes the app send the answers, and the rule above refuses them.
  await goOnline(page);
  await expect(page.getByText(/were not accepted. This quiz is over.$/)).toBeVisible();
  // Clears the message and lets the same quiz be started once more below.
  await button(page, 'Forget the answers to The Son Who Came Back').click();
  await expect(page.getByText('Your answers to')).toHaveCount(0);

  // This time they arrive, without the member opening the quiz again.
  await runOut();
  // Leaves out the submissions of the first round when the new ones are compared.
  const before = (await submitted(server)).length;
  // The app is closed while the connection returns, so the sending has to begin when it starts
  // again.
  await page.goto('about:blank');
  await goOnline(page);
  await page.goto('/');
  await expect(page.getByText(/^Your answers to .* have been submitted.$/)).toBeVisible();
  expect((await submitted(server)).slice(before)).toEqual([['His share of the property', 0, 0]]);
  await openRoute(page, 'QuizMain', { openTab: 'past' });
  await expect(button(page, /^The Son Who Came Back.*Lost$/)).toBeVisible();
  await expect(waiting).toHaveCount(0);
});

test('answers that are submitted while the login ends arrive when the member signs in again', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, /^Start now/).click();
  const answers = ['His share of the property', 'Mending nets', 'He runs to meet him'];
  for (const option of answers) await answer(page, option);
  // This status ends the login, and the answers are refused with it. They must survive until the
  // member is back.
  await server.rule({ path: 'api/submitQuiz', reply: { status: 603, message: 'Signed out.' } });
  await button(page, 'Submit').click();
  await expect(text(page, 'Signed out.')).toBeVisible();
  await signInAgain(page, 'anna');
  await expect(page.getByText(/^Your answers to .* have been submitted.$/)).toBeVisible();
  // The same answers twice, once refused and once sent again after the new login, without another
  // press on 'Submit'.
  expect(await submitted(server)).toEqual([answers, answers]);
});

test('a member who returns after the end of a quiz is told that it was too late', async ({
  page,
}) => {
  await page.clock.install();
  await signedIn(page, 'anna');
  await openRoute(page, 'QuizMain');
  await button(page, /^Start now/).click();
  await answer(page, 'His share of the property');
  await page.goto('about:blank');
  // Unlike the hour in the restart journey, three days go beyond the end of the quiz, so it can't
  // be continued.
  await page.clock.fastForward(3 * DAY);
  await page.goto('/');
  await openRoute(page, 'QuizMain');
  // Opening the quiz screen is enough to show this message. The member doesn't have to start the
  // quiz again.
  const word = '"The Son Who Came Back" ended before you had submitted your answers.';
  await expect(text(page, word)).toBeVisible();
});
