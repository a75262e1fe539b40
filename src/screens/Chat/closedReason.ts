import type { FriendStatus } from '@/core/data/friendStatus';

/** Values of `both_friend_status`. */
const ONLY_THROUGH_MATRIMONY = 2;
const ALSO_AS_FRIENDS = 3;

/** Whether two members know each other only through matrimony. Then they may write while connected there. */
export const isMatrimony = (status: FriendStatus | undefined) =>
  status?.both_friend_status === ONLY_THROUGH_MATRIMONY;

/** Whether two members are connected through matrimony. They may also be friends. */
export const isConnected = (status: FriendStatus | undefined) =>
  isMatrimony(status) || status?.both_friend_status === ALSO_AS_FRIENDS;

/** The reason why the member can't write to a partner, or undefined. */
export function closedReason(status: FriendStatus, name: string): string | undefined {
  const [unfriend, you_unfriend] = isMatrimony(status)
    ? [status.matrimony_unfriend, status.matrimony_you_unfriend]
    : [status.unfriend, status.you_unfriend];
  if (status.blocked) return 'Your account has been blocked!';
  if (status.you_blocked) {
    return 'You no longer want to send/receive messages from this account';
  }
  if (unfriend) {
    return `This user account ${name} doesn't appear to be in your friend list anymore.`;
  }
  if (you_unfriend) return `You have stopped following/unfriended this user's account ${name}`;
  return undefined;
}
