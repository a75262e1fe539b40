/*
 * Answers the app's requests about friendship: lists of friends, open requests and blocked
 * members, a search for people, and the steps that change how two members are related. The
 * handlers are wrapped in `forMember`, so they start from the signed-in member, look up the other
 * one by an id from the form and then read or change the state kept in relations.ts. Most changes
 * go through the `actions` table, where an action returns a refusal, or nothing if it went well.
 * The reply then carries new `requestData`, which has to be built after the change.
 */
import { type Area, done, forMember, paged, refused, type Reply } from '../frame.ts';
import {
  connectedFor,
  disconnect,
  hasDisconnected,
  isMatrimony,
} from '../matrimony/connections.ts';
import { isPresent, type Member, memberById, members } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { allows, shows } from '../profiles/privacy.ts';
import { friendRecord, mayMeet, namesFit, requestData, summaryOf } from './records.ts';
import {
  areFriends,
  askToBeFriends,
  befriend,
  block,
  endRequest,
  friendsOf,
  friendsShownTo,
  hasBlocked,
  hasParted,
  requestBetween,
  requestsTo,
  unblock,
  unfriend,
} from './relations.ts';

/**
 * The page size for friends and for the search by name. Suggestions come in pages of 10, set in
 * `requestData`.
 */
const PAGE = 40;
/**
 * The same text answers for an unknown id, an absent member and one who has blocked the asking
 * member, so it doesn't tell which it was.
 */
const GONE = 'This member is not available.';

const requestNews = (from: Member): News => ({
  from,
  type: '2',
  subject: 'Friend request',
  message: `${from.full_name} would like to be your friend.`,
  other: from.id,
});

/**
 * `from` is always the friend of the one who reads this: the member who accepted, or a friend
 * picked for the sample news.
 */
const friendNews = (from: Member): News => ({
  from,
  type: '3',
  subject: 'New friend',
  message: `You and ${from.full_name} are friends now.`,
  other: from.id,
});

/**
 * Gives undefined for an unknown id, for the member's own id and for somebody who isn't present.
 * It ignores blocks, so that blocking and unblocking work in both directions.
 */
function otherThan(member: Member, id: string | undefined): Member | undefined {
  const other = memberById(id);
  return other && other !== member && isPresent(other) ? other : undefined;
}

/** Finds another member by id. Returns undefined if that member has blocked this one. */
function otherFor(member: Member, id: string | undefined): Member | undefined {
  const other = otherThan(member, id);
  return other && !hasBlocked(other.id, member.id) ? other : undefined;
}

/**
 * Turns an open request into a friendship. Returns nothing if that worked or was done before, and
 * a refusal otherwise.
 */
function accept(member: Member, other: Member): Reply | void {
  // If they are friends already, the app has repeated this after a lost answer.
  if (areFriends(member.id, other.id)) return;
  // `requestBetween` finds a request in either direction, so `to` must be compared, or members
  // could accept their own requests. Without a request, the left side is undefined and the refusal
  // follows as well.
  if (requestBetween(member.id, other.id)?.to !== member.id) {
    return refused(`${other.full_name} has taken the request back.`);
  }
  // This also deletes the request and any record that one of the two had ended an earlier
  // friendship.
  befriend(member.id, other.id);
  notify(other.id, friendNews(member));
}

/** Refuses a friend request, or takes back the member's own one. */
function remove({ id }: Member, other: Member): Reply | void {
  if (areFriends(id, other.id)) return refused(`You and ${other.full_name} are friends already.`);
  // The key of a request has the smaller id first, so members 3 and 7 share "3-7" whoever asked.
  // One call therefore serves both refusing and taking back, and does nothing if the request is
  // gone.
  endRequest(id, other.id);
}

/** Blocking, unblocking and reporting. These are possible even if the other member has blocked this one. */
const DEFENCES = ['4', '5', '6'];

/** What a member can do with another one, by the app's code, with the message for the member. */
const actions: Record<
  string,
  { act: (member: Member, other: Member) => Reply | void; message: (name: string) => string }
> = {
  '1': { act: accept, message: (name) => `You and ${name} are friends now.` },
  '2': { act: remove, message: () => 'The request has been removed.' },
  '3': {
    act: ({ id }, other) => unfriend(id, other.id),
    message: (name) => `You and ${name} are no longer friends.`,
  },
  '4': {
    act: ({ id }, other) => {
      // `block` ends the friendship and an open request by itself, but not a connection through
      // matrimony.
      disconnect(id, other.id);
      block(id, other.id);
    },
    message: (name) => `You have blocked ${name}.`,
  },
  '5': {
    // `unblock` returns a boolean. Without `void`, it would be taken for a refusal and sent as the
    // reply, as `??` replaces only null and undefined. A friendship that the block ended doesn't
    // come back.
    act: ({ id }, other) => void unblock(id, other.id),
    message: (name) => `${name} is no longer blocked.`,
  },
  '6': {
    // The local server doesn't store reports.
    act: () => undefined,
    message: () => 'Thank you. We will look at this profile.',
  },
};

/** How two members are connected: 0 not at all, 1 as friends, 2 only through matrimony, 3 both. */
function bondOf(a: number, b: number): number {
  // Friendship decides which results are possible: 0 or 2 without it, 1 or 3 with it.
  if (!areFriends(a, b)) return isMatrimony(a, b) ? 2 : 0;
  return connectedFor(a, b) === '1' ? 3 : 1;
}

export const friends: Area = {
  news: (member, round) => {
    // `round` is an index into both lists. With one request and three friends, round 0 gives two
    // notifications, rounds 1 and 2 give one each, and round 3 gives none.
    const request = requestsTo(member.id)[round];
    const asking = request && memberById(request.from);
    const friend = friendsOf(member.id)[round];
    return [...(asking ? [requestNews(asking)] : []), ...(friend ? [friendNews(friend)] : [])];
  },

  paths: {
    /** The member's own friends, or those of `request_user_id`. */
    'api/getFriendList': forMember(({ member, fields }) => {
      const { request_user_id, search, page } = fields;
      const owner = request_user_id ? memberById(request_user_id) : member;
      if (!owner || !isPresent(owner) || !shows('friend_list', owner.id, member.id)) {
        return refused('This list of friends is private.');
      }
      // Counted before the search and the paging. If 50 of 95 visible friends match, page 2 holds
      // 10 of them and `last_page` is 2, but `friend` is still 95.
      const all = friendsShownTo(member.id, owner.id);
      const { items, ...pages } = paged(all.filter(namesFit(search)), page, PAGE);
      return done(
        items.map((friend) => friendRecord(friend, owner, member)),
        { ...pages, friend: all.length, friend_request: requestsTo(member.id).length },
      );
    }),

    'api/getFriendRequestList': forMember(({ member, fields }) =>
      done(requestData(member, fields.search, fields.page)),
    ),

    /** The people whom the member has blocked. */
    'api/getBlockFriendList': forMember(({ member }) =>
      done(
        members.rows
          .filter((other) => isPresent(other) && hasBlocked(member.id, other.id))
          .map((other) => summaryOf(other, member)),
      ),
    ),

    /** All members whose names match a search, including friends. */
    'api/getUserList': forMember(({ member, fields }) => {
      const found = members.rows.filter(mayMeet(member)).filter(namesFit(fields.search));
      const { items, ...pages } = paged(found, fields.page, PAGE);
      return done(
        items.map(({ id, full_name, profile_image }) => ({ id, full_name, profile_image })),
        pages,
      );
    }),

    'api/addfriend': forMember(({ member, fields }) => {
      const other = otherFor(member, fields.request_user_id);
      if (!other) return refused(GONE);
      const open = requestBetween(member.id, other.id);
      // If the other member has asked first, asking back accepts that request, whatever the
      // privacy setting says. If the member's own request is open or the two are friends, nothing
      // changes and no second notification goes out, but the reply is still a success.
      if (open?.to === member.id) accept(member, other);
      else if (!open && !areFriends(member.id, other.id)) {
        if (!allows('friend_request', { owner: other.id, viewer: member.id })) {
          return refused(`${other.full_name} doesn’t take friend requests from you.`);
        }
        askToBeFriends(member.id, other.id);
        notify(other.id, requestNews(member));
      }
      return done(requestData(member));
    }),

    'api/acceptRejectBlockfriendRequest': forMember(({ member, fields }) => {
      const find = DEFENCES.includes(fields.status) ? otherThan : otherFor;
      const other = find(member, fields.request_user_id);
      // `status` comes from the form. A plain lookup would also find inherited names such as
      // "toString".
      const action = Object.hasOwn(actions, fields.status) && actions[fields.status];
      if (!other || !action) return refused(other ? 'This is not possible.' : GONE);
      const refusal = action.act(member, other);
      return refusal ?? done(requestData(member), { message: action.message(other.full_name) });
    }),

    /** Whether two members are friends or have blocked each other. A conversation depends on this. */
    'api/getBlockUnfriend': forMember(({ member, fields }) => {
      // Neither presence nor blocks are checked here, as the reply has to report a block as well.
      const other = memberById(fields.requested_user_id);
      if (!other) return refused(GONE);
      const flags = {
        blocked: hasBlocked(other.id, member.id),
        you_blocked: hasBlocked(member.id, other.id),
        unfriend: hasParted(other.id, member.id),
        you_unfriend: hasParted(member.id, other.id),
        matrimony_unfriend: hasDisconnected(other.id, member.id),
        matrimony_you_unfriend: hasDisconnected(member.id, other.id),
      };
      // Names with "you" stand for what the member did, the others for what was done to the
      // member. At most one of `unfriend` and `you_unfriend` is 1, as only the ending of an
      // existing friendship is recorded and a new one clears both.
      return done({
        ...Object.fromEntries(Object.entries(flags).map(([name, flag]) => [name, flag ? 1 : 0])),
        both_friend_status: bondOf(member.id, other.id),
      });
    }),
  },
};
