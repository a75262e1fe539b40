import { type Area, done, forMember, paged } from './frame.ts';
import {
  areApart,
  areFriends,
  friendRequests,
  friendsOf,
  memberById,
  members,
  type Member,
} from './members.ts';
import { faqs } from './pages.ts';
import { endToken } from './tokens.ts';

/** A member as lists of friends show them. */
export const summaryOf = (member: Member, viewer: Member) => {
  const friends = friendsOf(member.id);
  const own = new Set(friendsOf(viewer.id).map(({ id }) => id));
  return {
    user_id: member.id,
    full_name: member.full_name,
    profile_image: member.profile_image,
    friends: friends.length,
    mutual_friends: friends.filter(({ id }) => own.has(id)).length,
  };
};

const requestsTo = (member: Member) => friendRequests.filter(({ to }) => to === member.id);

/** The open requests to a member and the people they may want to ask, or those who fit a search. */
export function friendRequestsOf(member: Member, search = '', page?: string) {
  const asked = friendRequests.filter(({ from, to }) => [from, to].includes(member.id));
  const waiting = new Set(asked.flatMap(({ from, to }) => [from, to]));
  const mayAsk = ({ id }: Member) => !areFriends(id, member.id) && !waiting.has(id);
  const wanted = search.trim().toLowerCase();
  const found = members.filter(
    (other) =>
      other.id !== member.id &&
      other.active &&
      other.step === 0 &&
      !areApart(other.id, member.id) &&
      (wanted ? other.full_name.toLowerCase().includes(wanted) : mayAsk(other)),
  );
  const { items, last_page } = paged(found, page, 10);
  return {
    friend_request: requestsTo(member).map(({ from, created_date }) => ({
      ...summaryOf(memberById(from)!, member),
      created_date,
    })),
    suggesion: items.map((other) => ({
      ...summaryOf(other, member),
      privacy: mayAsk(other) ? 1 : 0,
    })),
    last_page,
  };
}

/** A member's profile as others may see it; contact data belongs to the member alone. */
export function profileOf(member: Member, viewer: Member) {
  const {
    password: _password,
    signsInBy: _by,
    step: _step,
    referredBy: _referrer,
    ...shown
  } = member;
  const own = member.id === viewer.id;
  const friends = friendsOf(member.id);
  return {
    profile: own ? shown : { ...shown, email: '', phone: '' },
    friendlist: friends.slice(0, 6).map((friend) => summaryOf(friend, viewer)),
    totalfriends: friends.length,
    referral_code: own ? member.referral_code : '',
    profile_emits: [],
  };
}

export const core: Area = {
  paths: {
    'api/appversion': () => done({ isUpdate: '1' }),
    'api/get_faqs': () => done(faqs),

    'api/logout': ({ headers }) => {
      endToken(headers.accesstoken);
      return done();
    },

    'api/getFriendList': forMember(({ member, fields }) => {
      const friends = friendsOf(member.id);
      const { items, ...pages } = paged(friends, fields.page, 20);
      const data = items.map((friend) => summaryOf(friend, member));
      return done(data, {
        ...pages,
        friend: friends.length,
        friend_request: requestsTo(member).length,
      });
    }),

    'api/getFriendRequestList': forMember(({ member, fields }) =>
      done(friendRequestsOf(member, fields.search, fields.page)),
    ),

    'api/getmultipleProfile': forMember(({ member, fields }) => {
      const ids = (fields.request_user_id ?? '').split(',');
      const found = ids.flatMap((id) => memberById(id) ?? []);
      return done(found.map((other) => profileOf(other, member)));
    }),
  },
};
