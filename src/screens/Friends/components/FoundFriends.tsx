import type { ComponentProps } from 'react';

import type { Id } from '@/core/records/shape';
import { useFriendsOf } from '@/shared/people/friendLists';

import { FriendRows } from './FriendRows';

interface FoundFriendsProps extends Pick<
  ComponentProps<typeof FriendRows>,
  'detailOf' | 'onOptions'
> {
  /** Whose friends. */
  owner: Id;
  search: string;
}

/** Those friends of a member whom the server finds for a name. */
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
