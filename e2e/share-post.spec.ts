/*
 * Signs in as Anna in a real browser and checks each action twice, on the page and in the messages
 * the server has recorded. Rules and holds on `server` decide how coming requests are answered, so
 * they are set before the click that sends the request. A rule without a number of times serves
 * one request, which is why a repeated share succeeds without any reset. The recorded messages
 * come in the order of sending, and the checks read them by position.
 */
import {
  article,
  atRest,
  button,
  expect,
  expectRoute,
  FIRE,
  openRoute,
  signedIn,
  test,
  toast,
  writeMessage,
} from './app';

test('a member shares a post with friends, and is told if this was refused or got no answer', async ({
  page,
  server,
}) => {
  // The fake clock must be in place before the app starts, or the timeout for a missing answer
  // would run on real time.
  await page.clock.install();
  await signedIn(page, 'anna');
  const post = article(page, FIRE);
  const share = async () => {
    await button(post, 'Share').click();
    await button(page, 'Share with Friends').click();
    await expectRoute(page, 'SharePostInApp');
  };
  await share();

  await server.rule({ path: 'sharemessages', reply: { message: 'Daniel takes no posts.' } });
  await button(page, 'Share with Daniel Osei').click();
  await expect(page.getByText('Daniel takes no posts.')).toBeVisible();

  // This friend isn't on the first page of the list.
  const search = page.getByRole('textbox', { name: 'Search For Friends' });
  await search.fill('haldane');
  // The request stays open without an answer. The progress bar proves that it is pending before
  // the clock jumps 15 seconds ahead.
  await server.rule({ path: 'sharemessages', drop: true });
  await button(page, 'Share with Helena Haldane').click();
  await expect(page.getByRole('progressbar', { name: 'Please wait' })).toBeVisible();
  await page.clock.fastForward(15_000);
  await expect(page.getByText('There was no answer.')).toBeVisible();
  await page.goBack();
  await share();
  await search.fill('haldane');
  await button(page, 'Share with Helena Haldane').click();
  await expect(page.getByText('Post shared successfully.')).toBeVisible();

  // The three shares in order: refused for Daniel, unanswered for Helena, then repeated for
  // Helena. The dropped message is recorded too.
  const [refused, lost, shared] = (await server.sent('sharemessages')) as Record<string, unknown>[];
  expect(refused).toMatchObject({
    chat_id: '',
    sender_id: 1,
    chat_type: 3,
    receiver_id: 2,
    message: expect.stringMatching(/^https?:\/\//),
    message_type: '1',
    post_user_name: 'Daniel Osei',
    post_user_id: 2,
  });
  expect(shared).toMatchObject({ receiver_id: 47, post_id: refused.post_id });
  // The app sends the same message again, because the first one may have arrived.
  expect(shared).toEqual(lost);
  // The count is polled because it may follow the success message. One entry means that neither
  // the refused share nor the unanswered one was counted.
  const counted = () => server.forms('api/actionPost');
  await expect
    .poll(counted)
    .toEqual([{ post_id: `${refused.post_id}`, action: '4', share_count: '1' }]);
  expect(await server.sent('unread_count')).toContainEqual({ user_id: 47 });

  await page.goBack();
  await expect(post).toContainText('1 Shares');
  await openRoute(page, 'ChatMain');
  await button(page, /^Helena Haldane.*http/).click();
  await expect(page.getByRole('link', { name: /Posted By: Daniel Osei/ })).toBeVisible();
});

test('if the member closes the sheet before the link is ready, nothing opens', async ({
  page,
  server,
}) => {
  await signedIn(page, 'anna');
  const link = await server.hold('shortLinks');
  await button(article(page, FIRE), 'Share').click();
  await button(page, 'Share with Friends').click();
  // Escape has to come while the link is still being made, so the test waits until the request has
  // reached the server.
  await link.arrived();
  await page.keyboard.press('Escape');
  await link.release();
  // The feed is still open at this point, so without this pause the route check would pass before
  // a late link could open anything.
  await atRest(page);
  await expectRoute(page, 'Dashboard');
});

test('a member is told if the server has made no link', async ({ page, server }) => {
  await signedIn(page, 'anna');
  // The status reports success but there is no link, so the app must look at the data as well.
  await server.rule({ path: 'shortLinks', reply: { status: 200, data: null } });
  await button(page, 'Invite friends').click();
  await expect(toast(page)).toHaveText("Server isn't responding");
});

test('a member starts a new chat with a friend', async ({ page, server }) => {
  await signedIn(page, 'anna');
  await openRoute(page, 'ChatMain');
  await button(page, 'New chat').click();
  await expect(page.getByRole('heading', { name: '61 Friends' })).toBeVisible();
  const search = page.getByRole('textbox', { name: 'Search for friends' });
  await search.fill('nobody');
  await expect(page.getByText('No friends to show')).toBeVisible();
  // The capitals show that the search ignores case.
  await search.fill('HALDANE');
  await button(page, /^Helena Haldane/).click();
  await expect(page.getByRole('heading', { name: 'Helena Haldane' })).toBeVisible();
  await writeMessage(page, 'Hello');
  await expect.poll(() => server.sent('sendMessage')).toHaveLength(1);
  expect(await server.sent('sendMessage')).toMatchObject([{ receiver_id: 47, message: 'Hello' }]);
  await page.goBack();
  await expect(search).toHaveValue('HALDANE');
});
