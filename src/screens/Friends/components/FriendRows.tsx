import { type ComponentProps, useState } from 'react';

import type { FriendSummary } from '@/core/records/people';
import { isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { FriendList } from '@/shared/people/FriendList';
import { PersonMenu } from '@/shared/people/PersonMenu';
import { PersonRow } from '@/shared/people/PersonRow';
import { usePreparedProfiles } from '@/shared/people/usePreparedProfiles';

type List = Omit<ComponentProps<typeof FriendList>, 'renderItem'>;
type Menu = Pick<ComponentProps<typeof PersonMenu>, 'canUnfriend' | 'success'>;

interface FriendRowsProps extends List, Menu {
  /** Below each name. */
  detailOf: (friend: FriendSummary) => string | undefined;
}

/** Friends, each with a menu of what can be done. */
export function FriendRows({ detailOf, canUnfriend, success, ...list }: FriendRowsProps) {
  const ownId = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);
  const [chosen, choose] = useState<FriendSummary>();
  usePreparedProfiles(list.items);

  return (
    <>
      <FriendList
        {...list}
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            detail={detailOf(item)}
            onOptions={isSame(item.user_id, ownId) ? undefined : () => choose(item)}
          />
        )}
      />
      {chosen && (
        <PersonMenu
          person={chosen}
          canUnfriend={canUnfriend}
          success={success}
          onClose={() => choose(undefined)}
        />
      )}
    </>
  );
}
