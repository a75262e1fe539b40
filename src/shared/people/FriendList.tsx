import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FriendSummary } from '@/core/records/people';

import { counted } from './texts';

interface FriendListProps extends ComponentProps<typeof PagedList<FriendSummary>> {
  /** Shown above the list. It also counts friends who haven't been loaded yet. */
  total?: number;
}

/** More than a page, so that quick scrolling shows no gaps. */
const AT_ONCE = 50;

/** A list of friends. `renderItem` decides what can be done with them. */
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
