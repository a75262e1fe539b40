import { change, type Thunk } from '../store/Store';
import { saveCache } from './load';
import type { Count, FeedPost } from './records';

const SAVE_AFTER = 100;
let saving: ReturnType<typeof setTimeout> | undefined;

/** Writes the feed and the own posts back to their caches, once for a burst of changes. */
const saveLater: Thunk = (_dispatch, getState) => {
  clearTimeout(saving);
  saving = setTimeout(() => {
    const feed = getState().dashboardReducer.dashboardPostData;
    const own = getState().globalReducer.ProfilePostData;
    if (feed) void saveCache('postStoredData', feed);
    if (own) void saveCache('ProfilepostStoredData', own);
  }, SAVE_AFTER);
};

type ListChange = (posts: FeedPost[]) => FeedPost[];

/** Screens that hold posts of their own, such as an opened post, and follow every change to them. */
const holders = new Set<(next: ListChange) => void>();

export function followPosts(holder: (next: ListChange) => void) {
  holders.add(holder);
  return () => void holders.delete(holder);
}

/** Gives every list that shows posts its next form: feed, own posts, another member's posts. */
function changeLists(next: ListChange): Thunk {
  return (dispatch, getState) => {
    holders.forEach((holder) => holder(next));
    const { dashboardPostData: feed, usersPostsInfo: members } = getState().dashboardReducer;
    const own = getState().globalReducer.ProfilePostData;
    const changed = <Value>(before: Value, after: Value) => (before === after ? null : after);

    const nextFeed = feed && changed(feed, next(feed));
    if (nextFeed) dispatch(change('DASHBOARD_POST_DATA_STATE_CHANGE', nextFeed));
    const nextOwn = own && changed(own, next(own));
    if (nextOwn) dispatch(change('PROFILE_POST_DATA_STATE_CHANGE', nextOwn));
    const nextMembers = members?.post && changed(members.post, next(members.post));
    if (members && nextMembers) {
      const info = { ...members, post: nextMembers };
      dispatch(change('DASHBOARD_USER_POSTS_INFORMATION_STATE_CHANGE', info));
    }
    if (nextFeed || nextOwn) dispatch(saveLater);
  };
}

const is = (id: Count) => (post: FeedPost) => String(post.id) === String(id);

/** Changes a post wherever it stands. `next` gets the post as it is now and returns a new record. */
export function changePost(id: Count, next: (post: FeedPost) => FeedPost): Thunk {
  return changeLists((posts) =>
    posts.some(is(id)) ? posts.map((post) => (is(id)(post) ? next(post) : post)) : posts,
  );
}

/** Takes a post out of every list, such as one that was hidden. */
export function removePost(id: Count): Thunk {
  return changeLists((posts) =>
    posts.some(is(id)) ? posts.filter((post) => !is(id)(post)) : posts,
  );
}
