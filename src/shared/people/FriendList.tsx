import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';

import { counted } from './texts';

interface FriendListProps extends ComponentProps<typeof PagedList<FriendSummary>> {
  /** How many friends there are, also those further down; it stands above them. */
  total?: number;
}

/** A page and more, so that no quick scroll runs ahead of the rows. */
const AT_ONCE = 50;

/** Friends, whatever can be done with them. */
export const FriendList = ({ total = 0, ...list }: FriendListProps) => (
  <PagedList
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
    emptyPicture={Pictures.no_friends_data}
    emptyText="No friends to show"
    initialNumToRender={AT_ONCE}
    maxToRenderPerBatch={AT_ONCE}
    onEndReachedThreshold={0.4}
    contentContainerStyle={styles.list}
    {...list}
  />
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: moderateScale(18), paddingVertical: moderateScale(6) },
  total: { paddingVertical: moderateScale(10) },
});
