import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { friends, getFriendRequestList, isFriend, sendAway } from '@/core/data/friends';
import { renewProfile } from '@/core/data/members';
import { feed, forgetAuthor } from '@/core/data/posts';
import { showToast } from '@/core/device/toast';
import { friendRequests, type FriendSummary, type UserProfileData } from '@/core/records/people';
import { type Id, optional } from '@/core/records/shape';

interface DeedRow {
  /** Asking has a path of its own instead. */
  status?: string;
  /** The lists that the other leaves by it. */
  leaves: Parameters<typeof sendAway>[1];
  /** What the other's profile says from then on. */
  makes?: Partial<Pick<UserProfileData, 'friend_status' | 'friendstatus' | 'blockstatus'>>;
  /** The answer brings the requests that are still open. */
  bringsRequests?: boolean;
  /** The posts that the member may see change with it. */
  changesFeed?: boolean;
  /** What is said once it is done, unless the server says it. */
  success?: (name: string) => string;
}

const deeds = {
  ask: {
    leaves: ['strangers'],
    makes: { friendstatus: 'you_0' },
    bringsRequests: true,
    success: (name) => `Friend request sent to ${name}.`,
  },
  accept: {
    status: '1',
    leaves: ['strangers'],
    makes: { friend_status: 1, friendstatus: '1' },
    bringsRequests: true,
    changesFeed: true,
    success: () => 'You are friends now.',
  },
  reject: {
    status: '2',
    leaves: ['strangers'],
    makes: { friendstatus: '' },
    bringsRequests: true,
    success: (name) => `${name} Request Removed.`,
  },
  /** Takes an own request back. */
  withdraw: { status: '2', leaves: [], makes: { friendstatus: '' }, bringsRequests: true },
  unfriend: {
    status: '3',
    leaves: ['friends'],
    makes: { friend_status: 0, friendstatus: '' },
    changesFeed: true,
  },
  block: {
    status: '4',
    leaves: ['friends', 'strangers'],
    makes: { friend_status: 0, friendstatus: '', blockstatus: '1' },
  },
  unblock: { status: '5', leaves: [], makes: { blockstatus: '0' }, changesFeed: true },
  report: { status: '6', leaves: [] },
} satisfies Record<string, DeedRow>;

/** What one member does to another. */
export type Deed = keyof typeof deeds;

/** To whom. Profiles know whether it is a friend, by a `friend_status` of 1. */
export type Person = Pick<FriendSummary, 'user_id' | 'full_name'> & { friend_status?: number };

const listeners = new Set<(deed: Deed, id: Id) => void>();

/** Hears what the server has done, for people whom a screen holds itself. */
export function followDeeds(listener: (deed: Deed, id: Id) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * What failed may have been overtaken by something that the other did, and what got no answer may have
 * been done: the lists and the other's profile are read anew.
 */
function lookAgain(id: Id, lists: DeedRow['leaves']) {
  renewProfile(id);
  if (lists.includes('friends')) void friends.renew({ all: true });
  if (lists.includes('strangers')) void getFriendRequestList();
}

/**
 * Does something to another member, and says so once the server has done it. Whoever leaves a list by it
 * is gone at once, and comes back, with a word, when the server refuses it or gives no answer.
 */
export async function actOnPerson(
  { user_id, full_name, friend_status }: Person,
  deed: Deed,
  said?: string,
): Promise<boolean> {
  const { status, leaves, makes, bringsRequests, changesFeed, success }: DeedRow = deeds[deed];
  const wasFriend = deed === 'unfriend' || friend_status === 1 || isFriend(user_id);
  const settle = sendAway(
    user_id,
    leaves.filter((list) => list !== 'friends' || wasFriend),
  );
  const takeRequests = bringsRequests ? getFriendRequestList.begin() : undefined;

  const answer = await ask({
    path: status ? ApiList.ACCEPT_REJECT_FRIEND_REQUEST : ApiList.SEND_FRIEND_REQUESTAPI,
    fields: { request_user_id: user_id, status },
    reads: optional(friendRequests),
  });
  const isDone = answer.kind === 'done';
  if (isDone) listeners.forEach((listener) => listener(deed, user_id));
  // A login that has ended took everybody along.
  if (isDone || answer.kind === 'refused' || answer.kind === 'noAnswer') settle(isDone);
  takeRequests?.(isDone ? answer.data : undefined);
  if (answer.kind === 'refused' || answer.kind === 'noAnswer') lookAgain(user_id, leaves);
  if (!isDone) return false;

  renewProfile(user_id, makes);
  if (deed === 'block') forgetAuthor(user_id);
  // Who is asked may have asked at the same moment: then the two are friends already.
  if (deed === 'accept' || deed === 'ask') void friends.renew({ all: true });
  if (changesFeed) void feed.renew({ all: true });
  showToast(said ?? success?.(full_name) ?? answer.reply.message);
  return true;
}
