import { ApiList } from '../connection/ApiList';
import { sameLogin } from '../connection/session';
import { onDevice } from '../device/storage';
import { userProfileData } from '../records/people';
import { feedPost, type FeedPost, forCopy } from '../records/posts';
import { type Id, id, isSame, list } from '../records/shape';
import { change } from '../store/Store';
import { readingOwnProfile } from './ownProfile';
import { recordKind } from './recordKind';
import { storedList } from './storedList';

const idOf = (post: FeedPost) => post.id;
const lastPageOf = (page: FeedPost[]) => page[0]?.last_page;

const SAVE_AFTER = 100;
let saving: ReturnType<typeof setTimeout> | undefined;

/** Updates the copies of the lists on the device, once for several quick changes. */
function saveLater() {
  clearTimeout(saving);
  saving = setTimeout(() => [feed, ownPosts].forEach(({ keepCopy }) => keepCopy()), SAVE_AFTER);
}

/** All posts that the app shows: in the feed, on the member's own profile and on other screens. */
export const posts = recordKind<FeedPost>(
  idOf,
  ['DASHBOARD_POST_DATA_STATE_CHANGE', 'PROFILE_POST_DATA_STATE_CHANGE'],
  saveLater,
);

/** The home feed. */
export const feed = storedList<FeedPost>({
  path: ApiList.GET_DASHBOARD,
  urlencoded: true,
  reads: feedPost,
  idOf,
  lastPageOf: (_reply, page) => lastPageOf(page),
  kind: posts,
  into: [
    'DASHBOARD_POST_DATA_STATE_CHANGE',
    'DASHBOARD_POST_TO_PAGE_NO_STATE_CHANGE',
    'DASHBOARD_POST_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'postStoredData',
  forCopy,
  onPage: (page) => void collectAuthors(page),
});

/** The member's own posts. The first page also brings the member's whole profile. */
export const ownPosts = storedList({
  path: ApiList.GET_PROFILE,
  urlencoded: true,
  fields: { datatype: '1' },
  reads: feedPost,
  rows: { reads: userProfileData, of: ({ post }) => post },
  idOf,
  lastPageOf: (_reply, { post }) => lastPageOf(post),
  kind: {
    reading: () => {
      const renew = posts.reading();
      const takeProfile = readingOwnProfile();
      return (items, reply) => {
        const isFirst = Number(reply?.page_no ?? 1) === 1;
        takeProfile(isFirst ? userProfileData.read(reply?.data) : undefined);
        return renew(items);
      };
    },
  },
  onFocus: 'news',
  into: [
    'PROFILE_POST_DATA_STATE_CHANGE',
    'PROFILE_POST_TO_PAGE_NO_STATE_CHANGE',
    'PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE',
  ],
  copy: 'ProfilepostStoredData',
  forCopy,
});

/** Removes all posts of a member from the feed. */
export function forgetAuthor(author: Id) {
  const theirs = feed.rows()?.filter(({ user_id }) => isSame(user_id, author)) ?? [];
  theirs.forEach((post) => posts.change(post.id, () => null));
}

/** The ids of the members whose profiles have been loaded. */
export const knownAuthors = onDevice('POST_USER_DATA', list(id));

/** The ids of those people whose profiles were never loaded, without duplicates. */
export async function filterUserIdsData(people: { user_id: Id }[]): Promise<Id[]> {
  const known = new Set((await knownAuthors.read())?.map(String));
  const ids = new Map(people.map(({ user_id }) => [String(user_id), user_id]));
  return [...ids.values()].filter((id) => !known.has(String(id)));
}

/** Puts the authors whose profiles are missing into the store. The home feed then loads the profiles. */
async function collectAuthors(page: FeedPost[]) {
  const isSameLogin = sameLogin();
  const missing = await filterUserIdsData(page);
  if (missing.length > 0 && isSameLogin()) {
    change('DASHBOARD_POST_PROFILES_IDS_STATE_CHANGE', missing);
  }
}
