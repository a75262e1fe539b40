import type { UserProfileData } from '@/core/records/people';

/** How another member stands to the viewer, who has `asked` them to be friends, or whom the other `asks`. */
export type Standing = 'friends' | 'asked' | 'asks' | 'blocked' | 'strangers';

type Fields = Pick<UserProfileData, 'friend_status' | 'friendstatus' | 'blockstatus'>;

/** How the other's profile tells it. */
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
