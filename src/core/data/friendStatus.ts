import { shallowEqual } from 'react-redux';

import { ApiList } from '../connection/ApiList';
import { ask } from '../connection/request';
import { type Id, number, type Of, optional, record } from '../records/shape';
import { change, current, useStore } from '../store/Store';
import { copiesByMember, showCopy } from './copies';

/**
 * Whether two members have blocked each other or ended their friendship; 0 means no. The fields with `you_`
 * are what the signed-in member did, the others what the other member did.
 */
const friendStatus = record({
  blocked: optional(number),
  you_blocked: optional(number),
  unfriend: optional(number),
  you_unfriend: optional(number),
  matrimony_unfriend: optional(number),
  matrimony_you_unfriend: optional(number),
  /** 2: connected through matrimony only; 3: as friends too. */
  both_friend_status: optional(number),
});
export type FriendStatus = Of<typeof friendStatus>;

/** The key of the store for each field. It holds the values by the id of the other member. */
const places = {
  blocked: 'CHAT_IS_BLOCK_STATE_CHANGE',
  you_blocked: 'CHAT_IS_YOU_BLOCK_STATE_CHANGE',
  unfriend: 'CHAT_IS_UNFRIEND_STATE_CHANGE',
  you_unfriend: 'CHAT_IS_YOU_UNFRIEND_STATE_CHANGE',
  matrimony_unfriend: 'MATRI_CHAT_IS_UNFRIEND_STATE_CHANGE',
  matrimony_you_unfriend: 'MATRI_CHAT_IS_YOU_UNFRIEND_STATE_CHANGE',
  both_friend_status: 'IS_CONNECTED_ON_MATRI_WALL',
} as const;
const flags = Object.keys(places) as (keyof typeof places)[];

function show(memberId: Id, status: FriendStatus) {
  for (const flag of flags) {
    const type = places[flag];
    change(type, { ...current(type), [memberId]: status[flag] });
  }
}

/** The status between the signed-in member and another one; undefined until it is known. */
export function useFriendStatus(memberId: Id | undefined): FriendStatus | undefined {
  const status = useStore(
    () => Object.fromEntries(flags.map((flag) => [flag, current(places[flag])[`${memberId}`]])),
    shallowEqual,
  );
  return Object.values(status).some((value) => value !== undefined) ? status : undefined;
}

const copyFor = copiesByMember('USERS_CHAT_STATUS', 'data', friendStatus);

/** Shows the stored friend status of another member, and then asks the server for the present one. */
export async function CheckFriendStatus(memberId: Id) {
  const copy = copyFor(memberId);
  let isAnswered = false;
  void showCopy(
    copy,
    () => !isAnswered,
    (status) => show(memberId, status),
  );
  const answer = await ask({
    path: ApiList.GET_FRIENDSTATUS,
    fields: { requested_user_id: memberId },
    reads: friendStatus,
    urlencoded: true,
    quiet: 'refusals',
    retry: 'early',
  });
  if (answer.kind !== 'done') return;
  isAnswered = true;
  show(memberId, answer.data);
  void copy.write(answer.data);
}
