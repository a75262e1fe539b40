import type { ComponentProps } from 'react';

import type { Id } from '@/core/records/shape';
import { useFriendsOf } from '@/shared/people/friendLists';

import { FriendRows } from './FriendRows';

interface FoundFriendsProps extends Omit<ComponentProps<typeof FriendRows>, 'items' | 'total'> {
  /** Whose friends; the member's own ones without it. */
  owner?: Id;
  search: string;
  /** Stands above them instead of how many were found. */
  total?: number;
}

/** Those friends whom the server finds for a name. */
export function FoundFriends({ owner, search, total, ...rows }: FoundFriendsProps) {
  const { items, failed, refresh } = useFriendsOf(owner, search);
  return (
    <FriendRows
      {...rows}
      items={items}
      total={total ?? items?.length ?? 0}
      failed={failed}
      refresh={failed ? refresh : undefined}
    />
  );
}
