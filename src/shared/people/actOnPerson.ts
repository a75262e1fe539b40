import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { sameLogin } from '@/core/connection/session';
import { friends, getFriendRequestList, isFriend, sendAway } from '@/core/data/friends';
import { renewProfile } from '@/core/data/members';
import { feed, forgetAuthor } from '@/core/data/posts';
import { showToast } from '@/core/device/toast';
import { friendRequests, type FriendSummary, type UserProfileData } from '@/core/records/people';
import { type Id, optional } from '@/core/records/shape';

import { type Standing, standingOf, standings } from './standing';

interface ActionRow {
  /** The server's code for the action. `ask` has no code, but a path of its own. */
  status?: string;
  /** The lists from which the other member disappears. */
  leaves: Parameters<typeof sendAway>[1];
  /** The relation between the two members after the action. */
  makes?: Standing;
  /** The answer includes the friend requests that are still open. */
  bringsRequests?: boolean;
  /** The action changes which posts the member may see. */
  changesFeed?: boolean;
  /** The toast after the action. By default, it is the server's message. */
  success?: (name: string) => string;
}

const actions = {
  ask: {
    leaves: ['strangers'],
    makes: 'asked',
    bringsRequests: true,
    success: (name) => `Friend request sent to ${name}.`,
  },
  accept: {
    status: '1',
    leaves: ['strangers'],
    makes: 'friends',
    bringsRequests: true,
    changesFeed: true,
    success: () => 'You are friends now.',
  },
  reject: {
    status: '2',
    leaves: ['strangers'],
    makes: 'strangers',
    bringsRequests: true,
    success: (name) => `${name} Request Removed.`,
  },
  /** Takes back the member's own request. */
  withdraw: { status: '2', leaves: [], makes: 'strangers', bringsRequests: true },
  unfriend: { status: '3', leaves: ['friends'], makes: 'strangers', changesFeed: true },
  block: { status: '4', leaves: ['friends', 'strangers'], makes: 'blocked', changesFeed: true },
  unblock: { status: '5', leaves: [], makes: 'strangers', changesFeed: true },
  report: { status: '6', leaves: [] },
} satisfies Record<string, ActionRow>;

/** An action of one member towards another. */
export type PersonAction = keyof typeof actions;

/** The other member. In profiles, a `friend_status` of 1 means that they are a friend. */
type Person = Pick<FriendSummary, 'user_id' | 'full_name'> & { friend_status?: number };

const listeners = new Set<(action: PersonAction, id: Id) => void>();

/** Calls the listener after each action, for screens that keep a list of people themselves. */
export function followActions(listener: (action: PersonAction, id: Id) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Finds out from the answer and the other member's profile what was really done; undefined if nothing was.
 * For example, two members who have asked each other are friends.
 */
function outcomeOf(
  action: PersonAction,
  isDone: boolean,
  other?: UserProfileData,
): PersonAction | undefined {
  const { makes }: ActionRow = actions[action];
  const standing = other && standingOf(other);
  if (action === 'ask' && standing === 'friends') return 'accept';
  return isDone || (makes && makes === standing) ? action : undefined;
}

/**
 * Sends an action towards another member, and shows a toast when the server has done it. If the action
 * removes the other member from a list, they disappear at once, and come back if it fails.
 */
export async function actOnPerson(
  { user_id, full_name, friend_status }: Person,
  action: PersonAction,
  said?: string,
): Promise<boolean> {
  const { status, leaves, makes, bringsRequests }: ActionRow = actions[action];
  const wasFriend = action === 'unfriend' || friend_status === 1 || isFriend(user_id);
  const settle = sendAway(
    user_id,
    leaves.filter((list) => list !== 'friends' || wasFriend),
  );
  const takeRequests = bringsRequests ? getFriendRequestList.begin() : undefined;
  const isSameLogin = sameLogin();

  const answer = await ask({
    path: status ? ApiList.ACCEPT_REJECT_FRIEND_REQUEST : ApiList.SEND_FRIEND_REQUESTAPI,
    fields: { request_user_id: user_id, status },
    reads: optional(friendRequests),
  });
  const isDone = answer.kind === 'done';
  takeRequests?.(isDone ? answer.data : undefined);
  // The lists were cleared when the login ended.
  if (answer.kind === 'loginOver' || answer.kind === 'dropped') return false;

  const profile = renewProfile(user_id, isDone && makes ? standings[makes] : {});
  // Asking may have made the two friends, and without an answer the action may have been done all the same.
  const isUncertain = isDone ? action === 'ask' : answer.kind === 'noAnswer';
  const outcome = outcomeOf(action, isDone, isUncertain ? await profile : undefined);
  if (!isSameLogin()) return false;
  if (outcome) listeners.forEach((listener) => listener(outcome, user_id));
  settle(outcome !== undefined);
  // The action may have failed because of something that the other member did meanwhile.
  const isInDoubt = !isDone && makes !== undefined;
  if (isInDoubt) void getFriendRequestList();
  if (isInDoubt || outcome === 'accept') void friends.renew({ all: true });
  if (!outcome) return false;

  const { changesFeed, success }: ActionRow = actions[outcome];
  if (outcome === 'block') forgetAuthor(user_id);
  if (changesFeed) void feed.renew({ all: true });
  const reply = isDone ? answer.reply.message : undefined;
  showToast((outcome === action ? said : undefined) ?? success?.(full_name) ?? reply);
  return true;
}
