/*
 * Checks how comments are read, merged, liked, sent and loaded. The first tests call the pure list
 * functions; the later ones run the real store and room code against a fake socket and a mocked
 * `ask`. There the test plays the server: it sends, then tells the echo itself or lets the time
 * run out.
 */
import type { UserProfileData } from '@/core/records/people';
import type { FeedPost, PostComment } from '@/core/records/posts';
import { ManageData } from '@/core/ManageData';
import { ask } from '@/core/request';
import { change, Store } from '@/core/store/Store';
import { showToast } from '@/core/toast';

import { withComment, withCommentLike } from '../commentList';
import { heardComment, type RoomRecord } from '../commentRecords';
import { sendAgain, sendComment } from '../commentRoom';
import { changeComments, loadComments, unsentComments } from '../comments';

// Jest lifts these mocks above the imports, so the modules under test already get the fakes.
jest.mock('@/core/request', () => ({ ask: jest.fn() }));
jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));

/**
 * The member who is signed in for the socket tests. `said` defaults to the other id, so a comment
 * is the member's own only where a test says so.
 */
const ANNA = 1;
const DANIEL = 2;

/**
 * The count of likes is a text on purpose: the like test expects the number 3, which takes a
 * conversion before adding.
 */
const said = (id: number | string, comment: string, more: Partial<RoomRecord> = {}) =>
  ({
    id,
    comment,
    user_id: DANIEL,
    like_on_comment: '2',
    you_like_on_comment: 0,
    ...more,
  }) as RoomRecord;
/**
 * The outer record is just the envelope. Its id 90 must never turn up in a list, because the
 * comment heard is the first entry of `reply`.
 */
const reply = (comment_id: number, ...replies: RoomRecord[]) =>
  said(90, '', { called_for: 'reply', comment_id, reply: replies });

/** A list in short: "2 Hello (3 Hi, 4 Hey)". */
const short = (comments: PostComment[]): string =>
  comments
    .map(
      ({ id, comment, reply: replies = [] }) =>
        `${id} ${comment}${replies.length ? ` (${short(replies)})` : ''}`,
    )
    .join(', ');

const list = [said(2, 'Hello', { reply: [said(3, 'Hi')] }), said(1, 'Amen')];

// An expected null means that the payload itself was turned down. A reply to an unknown comment is
// different: it is read, but finds no place, so the list stays as it was.
test.each([
  ['a comment', said(5, 'New'), '5 New, 2 Hello (3 Hi), 1 Amen'],
  ['a comment within a list', [said(5, 'New')], '5 New, 2 Hello (3 Hi), 1 Amen'],
  ['a comment that is there, its id as a text', said('2', 'Hello'), '2 Hello (3 Hi), 1 Amen'],
  ['a reply', reply(2, said(5, 'New')), '2 Hello (3 Hi, 5 New), 1 Amen'],
  ['a first reply', reply(1, said(5, 'New')), '2 Hello (3 Hi), 1 Amen (5 New)'],
  ['a reply that is there', reply(2, said('3', 'Hi')), '2 Hello (3 Hi), 1 Amen'],
  ['a reply to nothing known', reply(8, said(5, 'New')), '2 Hello (3 Hi), 1 Amen'],
  ['nothing', [], null],
  ['a comment without an id', said('', 'New'), null],
  ['a comment that is not stored', said('undefined123', 'New'), null],
  ['a reply that is not stored', reply(2, said('undefined221', 'New')), null],
  ['a reply without a text', reply(2, said(5, '')), null],
  ['a reply without itself', reply(2), null],
])('%s is heard of', (_name, payload, expected) => {
  // With `isOwn` false a reply goes to the end, so 5 comes after 3.
  const heard = heardComment(payload);
  expect(heard && short(withComment(list, heard, false))).toBe(expected);
});

test('a like counts once in its own place', () => {
  const liked = withCommentLike(list, { comment: 2, reply: 3 }, true);
  expect(withCommentLike(liked, { comment: 2, reply: 3 }, true)).toEqual(liked);
  expect(liked[0].reply![0]).toMatchObject({ like_on_comment: 3, you_like_on_comment: 1 });
  expect(withCommentLike(liked, { comment: 2, reply: 3 }, false)[0].reply![0]).toMatchObject({
    like_on_comment: 2,
    you_like_on_comment: 0,
  });
  // Comments that aren't touched keep their identity, not merely their content.
  expect(liked[1]).toBe(list[1]);
});

/** A socket to a server that echoes what it stored, and tells neither post nor number. */
class BareSocket {
  connected = true;
  sent: RoomRecord[] = [];
  /**
   * `listen` takes its handler off before putting it on again, so at most one is held here.
   */
  #handlers = new Set<(payload: RoomRecord) => void>();

  on(event: string, handler: () => void) {
    if (event === 'post_comment_listner') this.#handlers.add(handler);
  }
  off(_event: string, handler: () => void) {
    this.#handlers.delete(handler);
  }
  emit(_event: string, { commentData }: { commentData: RoomRecord[] }) {
    this.sent.push(...commentData);
  }
  tell(payload: RoomRecord) {
    // A Set visits a handler again when it is removed and added back during the loop, as `listen`
    // does while other comments are on their way. The second call finds no unsent match and no
    // open post, so it changes nothing.
    this.#handlers.forEach((handler) => handler(payload));
  }
  get isHeard() {
    return this.#handlers.size > 0;
  }
}

describe('with a server that tells only what it stored', () => {
  const post = { id: 7, comment: 1, comment_list: [said(1, 'Amen')] } as FeedPost;
  const shown = () => Store.getState().dashboardReducer.dashboardPostData![0];
  const answerWith = (data: PostComment[]) =>
    jest.mocked(ask).mockResolvedValue({ kind: 'done', data, reply: { status: 200 } });
  let socket: BareSocket;

  // The fake timers must be in place before a comment is sent, since sending starts its timeout.
  // The profile is needed too: without it a comment is given up at once.
  beforeEach(() => {
    jest.useFakeTimers();
    socket = new BareSocket();
    ManageData.Socket = socket as never;
    const data = { profile: { id: ANNA, full_name: 'Anna', profile_image: '' } } as UserProfileData;
    Store.dispatch(change('DASHBOARD_PROFILE_DATA_STATE_CHANGE', { status: 200, data }));
    Store.dispatch(change('DASHBOARD_POST_DATA_STATE_CHANGE', [post]));
    Store.dispatch(change('UNSENT_COMMENTS_STATE_CHANGE', []));
  });
  afterEach(() => jest.useRealTimers());

  // The echoes carry no number and come out of order, so they are matched by author, text and the
  // comment answered. New comments go on top, which puts 11 before 10. The count goes from 1 to 3,
  // as the reply doesn't add to it.
  test('each echo takes the place of its own comment', () => {
    sendComment(post, 'First');
    sendComment(post, 'Second');
    sendComment(post, 'Amen to that', 1);
    socket.tell(said(10, 'Second', { user_id: ANNA }));
    expect(unsentComments().map(({ comment }) => comment)).toEqual(['Amen to that', 'First']);
    socket.tell(said(11, 'First', { user_id: ANNA }));
    socket.tell(reply(1, said(12, 'Amen to that', { user_id: ANNA })));
    expect(unsentComments()).toEqual([]);
    expect(short(shown().comment_list!)).toBe('11 First, 10 Second, 1 Amen (12 Amen to that)');
    expect(shown().comment).toBe(3);
    expect(socket.isHeard).toBe(false);
  });

  // Both comments start with `alike` 0, because the stored "Amen" is by someone else. The fetched
  // list has one "Amen" by the member, and 1 > 0 shows that it arrived, so it is dropped unsent.
  // "Lost" is still at 0 and goes out again as the same record, number included.
  test('a comment whose echo was lost is not sent twice, and one that was lost itself is', async () => {
    sendComment(post, 'Amen');
    sendComment(post, 'Lost');
    jest.advanceTimersByTime(60_000);
    const [lost, unheard] = unsentComments();
    expect([lost.failed, unheard.failed]).toEqual([true, true]);
    expect(showToast).toHaveBeenCalledWith('Your comment was not sent.');

    answerWith([said(10, 'Amen', { user_id: ANNA }), said(1, 'Amen')]);
    await sendAgain(unheard);
    expect(unsentComments()).toEqual([lost]);
    await sendAgain(lost);
    expect(socket.sent.map(({ comment }) => comment)).toEqual(['Amen', 'Lost', 'Lost']);
    expect(socket.sent[2]).toEqual(socket.sent[1]);
  });

  // Both changes are made while the request is open, so they are replayed in order on the fetched
  // list. Without that, the answer would leave just "1 Amen", without the like.
  test('what happens while the list is on its way is not undone by it', async () => {
    answerWith([said(1, 'Amen')]);
    const loading = loadComments(7);
    changeComments(7, (comments) => withCommentLike(comments, { comment: 1 }, true));
    changeComments(7, (comments) => withComment(comments, { comment: said(5, 'New') }, false));
    await loading;
    expect(short(shown().comment_list!)).toBe('5 New, 1 Amen');
    expect(shown().comment_list![1].you_like_on_comment).toBe(1);
  });
});
