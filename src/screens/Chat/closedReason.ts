import type { FriendStatus } from '@/core/data/friendStatus';

/** Both members know each other through matrimony only, and write under its rules. */
export const isMatrimony = (status: FriendStatus | undefined) => status?.both_friend_status === 2;

/** Why the member can't write to a partner; undefined where nothing stands against it. */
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
