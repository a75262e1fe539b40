import type { ComponentProps } from 'react';

import type { Id } from '@/core/records/shape';
import { useFriendsOf } from '@/shared/people/friendLists';

import { FriendRows } from './FriendRows';

interface FoundFriendsProps extends Pick<
  ComponentProps<typeof FriendRows>,
  'detailOf' | 'onOptions'
> {
  /** The member whose friends are searched. */
  owner: Id;
  search: string;
}

/** The friends of a member whose names match a search. */
export function FoundFriends({ owner, search, ...rows }: FoundFriendsProps) {
  const { refresh, ...found } = useFriendsOf(owner, search);
  return (
    <FriendRows
      {...rows}
      {...found}
      total={found.items?.length}
      refresh={found.failed ? refresh : undefined}
    />
  );
}
