import type { UserProfileData } from '@/core/records/people';

/**
 * The relation of another member to the viewer. `asked` means that the viewer has sent them a friend request,
 * and `asks` that they have sent one to the viewer.
 */
export type Standing = 'friends' | 'asked' | 'asks' | 'blocked' | 'strangers';

type Fields = Pick<UserProfileData, 'friend_status' | 'friendstatus' | 'blockstatus'>;

/** The fields of the other member's profile for each relation. */
export const standings: Record<Standing, Fields> = {
  friends: { friend_status: 1, friendstatus: '1', blockstatus: '0' },
  asked: { friend_status: 0, friendstatus: 'you_0', blockstatus: '0' },
  asks: { friend_status: 0, friendstatus: '0', blockstatus: '0' },
  blocked: { friend_status: 0, friendstatus: '', blockstatus: '1' },
  strangers: { friend_status: 0, friendstatus: '', blockstatus: '0' },
};

export function standingOf({ friend_status, friendstatus, blockstatus }: Fields): Standing {
  if (blockstatus === '1') return 'blocked';
  if (friendstatus === 'you_0') return 'asked';
  if (friendstatus === '0') return 'asks';
  return friend_status === 1 ? 'friends' : 'strangers';
}
