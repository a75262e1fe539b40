import { ApiList } from '../ApiList';
import { type Id, id, isSame, list, number, type Of, optional, record } from '../records/shape';
import { ask } from '../request';
import { sameLogin } from '../session';
import { stored } from '../storage';
import { change, Store } from '../store/Store';

/** What stands between the member and another: 0 nothing. `you_` is what the member did. */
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
type FriendStatus = Of<typeof friendStatus>;

const copies = stored('USERS_CHAT_STATUS', list(record({ user_id: id, data: friendStatus })));

function show(status: FriendStatus) {
  Store.dispatch(change('CHAT_IS_BLOCK_STATE_CHANGE', status.blocked ?? null));
  Store.dispatch(change('CHAT_IS_YOU_BLOCK_STATE_CHANGE', status.you_blocked ?? null));
  Store.dispatch(change('CHAT_IS_UNFRIEND_STATE_CHANGE', status.unfriend ?? null));
  Store.dispatch(change('CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', status.you_unfriend ?? null));
}

function showMatrimony(status: FriendStatus) {
  const { matrimony_unfriend, matrimony_you_unfriend, both_friend_status } = status;
  Store.dispatch(change('MATRI_CHAT_IS_UNFRIEND_STATE_CHANGE', matrimony_unfriend ?? null));
  Store.dispatch(change('MATRI_CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', matrimony_you_unfriend ?? null));
  Store.dispatch(change('IS_CONNECTED_ON_MATRI_WALL', both_friend_status ?? null));
}

/** Whom the store tells of: an answer about somebody else is kept, but not shown. */
let partner: Id | undefined;

/** Finds out whether the member and another may write to each other: from last time, then anew. */
export async function CheckFriendStatus(memberId: Id) {
  const isSameLogin = sameLogin();
  const isShown = () => isSame(partner, memberId) && isSameLogin();
  if (!isShown()) [show, showMatrimony].forEach((clear) => clear({}));
  partner = memberId;

  const known = await copies.read();
  const copy = known?.find(({ user_id }) => isSame(user_id, memberId));
  if (copy && isShown()) show(copy.data);

  const answer = await ask({
    path: ApiList.GET_FRIENDSTATUS,
    fields: { requested_user_id: memberId },
    reads: friendStatus,
    plain: true,
  });
  if (answer.kind !== 'done') return;
  void copies.update((before) => [
    ...(before ?? []).filter(({ user_id }) => !isSame(user_id, memberId)),
    { user_id: memberId, data: answer.data },
  ]);
  if (!isShown()) return;
  show(answer.data);
  showMatrimony(answer.data);
}
