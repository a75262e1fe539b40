import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { CommonStyle } from '@/components/CommonStyle';
import { Pictures } from '@/components/ImageAssets';
import { PagedList } from '@/components/PagedList';
import { moderateScale } from '@/components/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';
import { isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';
import { PersonMenu } from '@/shared/people/PersonMenu';
import { PersonRow } from '@/shared/people/PersonRow';
import { usePreparedProfiles } from '@/shared/people/usePreparedProfiles';

import { counted } from '../texts';

type List = Omit<ComponentProps<typeof PagedList<FriendSummary>>, 'renderItem'>;
type Menu = Pick<ComponentProps<typeof PersonMenu>, 'canUnfriend' | 'success'>;

interface FriendRowsProps extends List, Menu {
  /** How many friends there are, also those further down. */
  total: number;
  /** Below each name. */
  detailOf: (friend: FriendSummary) => string | undefined;
}

/** A page and more, so that no quick scroll runs ahead of the rows. */
const AT_ONCE = 50;

/** Friends under their number, each with a menu of what can be done. */
export function FriendRows({ total, detailOf, canUnfriend, success, ...list }: FriendRowsProps) {
  const ownId = useStore((state) => state.dashboardReducer.profileData?.data.profile.id);
  const [chosen, choose] = useState<FriendSummary>();
  usePreparedProfiles(list.items);

  return (
    <>
      <PagedList
        {...list}
        keyExtractor={({ user_id }) => String(user_id)}
        ListHeaderComponent={
          <>
            {list.items?.length !== 0 && total > 0 && (
              <Text role="heading" style={[CommonStyle.fontMedium15Grey, styles.total]}>
                {counted(total, 'Friend')}
              </Text>
            )}
          </>
        }
        renderItem={({ item }) => (
          <PersonRow
            person={item}
            detail={detailOf(item)}
            onOptions={isSame(item.user_id, ownId) ? undefined : () => choose(item)}
          />
        )}
        emptyPicture={Pictures.no_friends_data}
        emptyText="No friends to show"
        initialNumToRender={AT_ONCE}
        maxToRenderPerBatch={AT_ONCE}
        onEndReachedThreshold={0.4}
        contentContainerStyle={styles.list}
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

const styles = StyleSheet.create({
  list: { paddingHorizontal: moderateScale(18), paddingVertical: moderateScale(6) },
  total: { paddingVertical: moderateScale(10) },
});
