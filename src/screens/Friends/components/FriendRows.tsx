import type { ComponentProps } from 'react';

import { useOwnId } from '@/core/hooks/useOwnId';
import type { FriendSummary } from '@/core/records/people';
import { isSame } from '@/core/records/shape';
import { FriendList } from '@/shared/people/FriendList';
import { PersonRow } from '@/shared/people/PersonRow';
import { usePreparedProfiles } from '@/shared/people/usePreparedProfiles';

interface FriendRowsProps extends Omit<ComponentProps<typeof FriendList>, 'renderItem'> {
  /** The text below each name. */
  detailOf: (friend: FriendSummary) => string | undefined;
  /** Opens the menu for a friend. */
  onOptions: (friend: FriendSummary) => void;
}

/** A list of friends. Each row has a button that opens a menu. */
export function FriendRows({ detailOf, onOptions, ...list }: FriendRowsProps) {
  const ownId = useOwnId();
  usePreparedProfiles(list.items);

  return (
    <FriendList
      {...list}
      renderItem={({ item }) => (
        <PersonRow
          person={item}
          detail={detailOf(item)}
          onOptions={isSame(item.user_id, ownId) ? undefined : () => onOptions(item)}
        />
      )}
    />
  );
}
