import { chatServer } from '@/core/__tests__/chatServer';
import { holdAnswers } from '@/core/__tests__/heldAnswers';
import { ManageData } from '@/core/connection/ManageData';
import { ask } from '@/core/connection/request';
import { closeSocket, openSocket } from '@/core/connection/socket';
import { posts } from '@/core/data/posts';
import { showToast } from '@/core/device/toast';
import { userProfileData } from '@/core/records/people';
import { feedPost, type PostComment } from '@/core/records/posts';
import { change, Store } from '@/core/store/Store';

import { withComment, withCommentLike } from '../commentList';
import { heardComment } from '../commentRecords';
import { sendComment, unsentComments } from '../commentRoom';
import { addComment, loadComments } from '../comments';

// Jest moves these calls above the imports, so the factory has to load the fake server itself
// instead of using the imported `chatServer`.
jest.mock('socket.io-client', () => jest.requireActual('@/core/__tests__/chatServer'));
jest.mock('@/core/connection/request', () => ({ ask: jest.fn() }));
jest.mock('@/core/device/toast', () => ({ showToast: jest.fn() }));

const ANNA = 1;
const DANIEL = 2;

/**
 * The cast allows ids, texts and replies of the wrong type, which the table below needs. Likes
 * start at 2, so one more like gives 3.
 */
const said = (id: number | string, comment: string, more: object = {}) =>
  ({
    id,
    comment,
    user_id: DANIEL,
    like_on_comment: 2,
    you_like_on_comment: 0,
    reply: [],
    ...more,
  }) as unknown as PostComment;
/**
 * The outer record, with id 90 and no text, is only a wrapper: `heardComment` takes the first
 * entry of `reply` and the `comment_id` that it answers.
 */
const reply = (comment_id: number, ...replies: PostComment[]) =>
  said(90, '', { called_for: 'reply', comment_id, reply: replies });

/** Writes a list of comments as a short text, such as "2 Hello (3 Hi, 4 Hey)". */
const short = (comments: PostComment[]): string =>
  comments
    .map(
      ({ id, comment, reply: replies }) =>
        `${id} ${comment}${replies.length ? ` (${short(replies)})` : ''}`,
    )
    .join(', ');

const list = [said(2, 'Hello', { reply: [said(3, 'Hi')] }), said(1, 'Amen')];

// A new comment goes on top, but another member's reply goes to the end of the replies. Known ids
// and replies to unknown comments leave the list as it was, while null means that the payload
// itself was rejected.
test.each([
  ['a comment', said(5, 'New'), '5 New, 2 Hello (3 Hi), 1 Amen'],
  ['a comment within a list', [said(5, 'New')], '5 New, 2 Hello (3 Hi), 1 Amen'],
  ['a known comment with its id as a text', said('2', 'Hello'), '2 Hello (3 Hi), 1 Amen'],
  ['a reply', reply(2, said(5, 'New')), '2 Hello (3 Hi, 5 New), 1 Amen'],
  ['a first reply', reply(1, said(5, 'New')), '2 Hello (3 Hi), 1 Amen (5 New)'],
  ['a known reply', reply(2, said('3', 'Hi')), '2 Hello (3 Hi), 1 Amen'],
  ['a reply to an unknown comment', reply(8, said(5, 'New')), '2 Hello (3 Hi), 1 Amen'],
  ['nothing', [], null],
  ['a comment without an id', said('', 'New'), null],
  ['a comment that is not stored', said('undefined123', 'New'), null],
  ['a reply that is not stored', reply(2, said('undefined221', 'New')), null],
  ['a reply without a text', reply(2, said(5, '')), null],
  ['a record for a reply that contains none', reply(2), null],
  [
    'a text in place of the list of replies',
    said(5, '', { called_for: 'reply', reply: 'Hi' }),
    null,
  ],
  ['a record in place of the text', said(5, '', { comment: { text: 'Hi' } }), null],
  ['a text', 'New', null],
  ['a list with an empty entry', [null], null],
])('reads %s', (_name, payload, expected) => {
  const heard = heardComment(payload);
  // `heard &&` passes null on, so a rejected payload can be told from one that was read but
  // changed nothing.
  expect(heard && short(withComment(list, heard, false))).toBe(expected);
});

test('liking a reply twice counts once, and changes no other comment', () => {
  const liked = withCommentLike(list, { comment: 2, reply: 3 }, true);
  expect(withCommentLike(liked, { comment: 2, reply: 3 }, true)).toEqual(liked);
  expect(liked[0].reply[0]).toMatchObject({ like_on_comment: 3, you_like_on_comment: 1 });
  expect(withCommentLike(liked, { comment: 2, reply: 3 }, false)[0].reply[0]).toMatchObject({
    like_on_comment: 2,
    you_like_on_comment: 0,
  });
  // `toBe` asks for the same object, not just an equal one: comments that the like doesn't concern
  // must not be copied.
  expect(liked[1]).toBe(list[1]);
});

describe('a comment that the member has written', () => {
  const post = feedPost.read({ id: 7, comment: 1, comment_list: [said(1, 'Amen')] })!;
  const shown = () => Store.getState().dashboardReducer.dashboardPostData![0];
  const unsent = () =>
    unsentComments
      .among(Store.getState().globalReducer.outbox)
      .map(({ content }) => content.comment);
  // A timer runs after the promise callbacks that are already queued, so the steps of sending that
  // wait on promises can finish first.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  /** The numbers of the comments that were sent since the last call. */
  const sentNumbers = () =>
    chatServer.sent
      .splice(0)
      .filter(({ event }) => event === 'post_comment')
      .map(
        ({ data }) => (data.commentData as { unique_ref_number: number }[])[0].unique_ref_number,
      );
  const rooms = () =>
    chatServer.sent.map(({ event }) => event).filter((event) => event !== 'post_comment');

  // The profile has to be in the store before a comment is sent, because the outbox's `send`
  // returns early without one. Emptying `sent` last drops whatever connecting has emitted, so
  // `rooms` starts from nothing.
  beforeEach(async () => {
    ManageData.LoginUserID = ANNA;
    const data = userProfileData.read({ profile: { id: ANNA, full_name: 'Anna' } })!;
    change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', { status: 200, data });
    change('DASHBOARD_POST_DATA_STATE_CHANGE', [post]);
    await openSocket();
    chatServer.accept();
    await settled();
    chatServer.sent = [];
  });
  afterEach(closeSocket);

  test('is recognised by its text if the server sends no numbers', async () => {
    sendComment(7, 'First');
    sendComment(7, 'Second');
    sendComment(7, 'Second');
    sendComment(7, 'Amen to that', 1);
    await settled();
    const echo = (payload: object) => chatServer.say('post_comment_listner', payload);
    echo(said(10, 'Second', { user_id: ANNA }));
    // The same id again, without a number. `received` knows 10, so the second "Second" stays
    // unsent. That set is emptied only when a login ends, so echoes in further tests need ids of
    // their own.
    echo(said(10, 'Second', { user_id: ANNA }));
    expect(unsent()).toEqual(['First', 'Second', 'Amen to that']);
    echo(said(11, 'First', { user_id: ANNA }));
    echo(reply(1, said(12, 'Amen to that', { user_id: ANNA })));
    // All four comments belong to post 7, so its room is joined once, and it stays joined while
    // the last "Second" is being sent.
    expect(rooms()).toEqual(['joinPost']);
    echo(said(13, 'Second', { user_id: ANNA }));
    expect(unsent()).toEqual([]);
    // Each echo goes on top as it arrives, so the order follows the server's and not the order of
    // sending.
    expect(short(shown().comment_list)).toBe(
      '13 Second, 11 First, 10 Second, 1 Amen (12 Amen to that)',
    );
    // One comment at the start and three new ones make 4. The reply with id 12 isn't counted.
    expect(shown().comment).toBe(4);
    expect(rooms()).toEqual(['joinPost', 'closePost']);
  });

  test('counts as sent after the answer to its author, and shows why it was refused', async () => {
    sendComment(7, 'Hello');
    sendComment(7, 'Hello');
    await settled();
    const [first, second] = sentNumbers();
    // The second comment is answered first, and its number comes as a text. As both texts are
    // equal, only the number can tell them apart.
    chatServer.say('comment_post_success', { unique_ref_number: String(second), id: 20 });
    // Without a number this error belongs to no comment, so it must neither refuse one nor show a
    // toast.
    chatServer.say('errorMsg', { message: 'Of another area' });
    expect(unsent()).toEqual(['Hello']);
    chatServer.say('errorMsg', { unique_ref_number: first, message: 'Too late.' });
    await settled();
    expect(jest.mocked(showToast).mock.calls).toEqual([['Too late.']]);
    expect(short(shown().comment_list)).toBe('20 Hello, 1 Amen');
    // The answer held only an id and a number. The author is filled in from the profile in the
    // store.
    expect(shown().comment_list[0]).toMatchObject({ user_id: ANNA, full_name: 'Anna' });
  });

  test('is kept if a list arrives that was requested before it, and no list changes the count', async () => {
    const data = [said(3, 'Unseen'), said(1, 'Amen')];
    jest.mocked(ask).mockResolvedValue({ kind: 'done', data, reply: { status: 200 } });
    await loadComments(7);
    // The fetched list has two comments, yet the post goes on counting 1.
    expect(shown().comment).toBe(1);

    // Not awaited on purpose: although the mocked answer is ready, `loadComments` can go on only
    // after the current code yields. The like and the new comment below therefore happen while the
    // list is on its way.
    const loading = loadComments(7);
    posts.change(7, (now) => ({
      ...now,
      comment_list: withCommentLike(now.comment_list, { comment: 1 }, true),
    }));
    addComment(7, (comments) => withComment(comments, { comment: said(5, 'New') }, false));
    await loading;
    expect(short(shown().comment_list)).toBe('5 New, 3 Unseen, 1 Amen');
    // The fetched copy of comment 1 has no like from the member, so the 1 shows that the like made
    // meanwhile was kept.
    expect(shown().comment_list[2].you_like_on_comment).toBe(1);
  });

  // The numbers give the order of the answers: with `[1, 0]` the newer list comes first, and the
  // older one must not replace it.
  test.each([
    ['last', [0, 1]],
    ['first', [1, 0]],
  ])(
    'of two requested lists, the newer one is shown, whether it arrives %s',
    async (_order, order) => {
      const answers = holdAnswers();
      const lists = [[said(1, 'Amen')], [said(2, 'Unheard'), said(1, 'Amen')]];
      // Both requests start before either is answered, so index 1 is the newer one in both runs.
      const loading = lists.map(() => loadComments(7));
      for (const index of order) {
        await answers[index](lists[index]);
        await loading[index];
      }
      expect(short(shown().comment_list)).toBe('2 Unheard, 1 Amen');
    },
  );
});
