import { forMember, type Handler, type MemberCall, refused } from '../frame.ts';
import { meets } from '../friends/relations.ts';
import type { Member } from '../members.ts';
import { isApproved, type Profile, profiles } from './profiles.ts';

export const GONE = 'This profile is not available.';

/** Wraps a handler that only members with a matrimony profile may call. */
export const forOwner = (handler: (call: MemberCall & { own: Profile }) => ReturnType<Handler>) =>
  forMember((call) => {
    const own = profiles.get(call.member.id);
    return own ? handler({ ...call, own }) : refused('Please create your matrimony profile first.');
  });

/** Whether a viewer may see somebody else’s profile. */
export const isShown = (viewer: Member, profile: Profile) =>
  isApproved(profile) && meets(viewer.id, profile.id);
