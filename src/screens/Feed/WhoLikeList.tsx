/*
 * Lists who reacted to a post, with a search by name that works on the loaded list and asks the
 * server nothing. The post, its total and the reaction at the top come from the route; the rows
 * come from the load.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { Icon } from '@/components/picture/Icon';
import { Picture } from '@/components/picture/Picture';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { list, number, type Of, record, reference, text } from '@/core/records/shape';
import { abbreviateNumber, contains } from '@/core/text/AppUtils';
import type { ScreenProps } from '@/navigation/routes';
import { PersonRow } from '@/shared/people/PersonRow';
import { reactionOf } from '@/shared/posts/reactions';

/**
 * `Liker` is derived from this shape, so the type and what is read from the answer change
 * together.
 */
const liker = record({
  user_id: reference,
  full_name: text,
  profile_image: text,
  /** The code of the reaction. It is the same as the type of the post. */
  type: number,
});
type Liker = Of<typeof liker>;

/** The people who have liked a post, or reacted to it in another way. */
export function WhoLikeList({ route }: ScreenProps<'WhoLikeList'>) {
  // The total is the one handed over by the screen before, so it is there before the list has
  // loaded and doesn't shrink with the search.
  const { post_id, totalLike, type } = route.params;
  // The path is the one that also serves a post's comments; `action` tells the two apart, '2' here
  // and '3' in `loadComments`.
  const { data, failed, reload } = useLoad({
    path: ApiList.GETCOMMENT,
    fields: { post_id, action: '2' },
    reads: list(liker),
  });
  const [search, setSearch] = useState('');

  // Until data has come, `items` is undefined and not an empty list. Someone whose `user_id` is 0
  // or empty gets a key such as "guest 3" from the row's position, so that several of them don't
  // share one key. `refresh` is offered only after a failure.
  return (
    <Page
      header={
        <SearchHeader
          title="People Who Liked"
          placeholder="Search People"
          autoFocus={false}
          text={search}
          onType={setSearch}
        />
      }
    >
      <View style={styles.total}>
        <Picture source={reactionOf(type).countIcon} fit="contain" style={styles.totalIcon} />
        <Text style={CommonStyle.fontMedium15Grey}>{abbreviateNumber(totalLike)}</Text>
      </View>
      <PagedList
        items={data?.filter(({ full_name }) => contains(full_name, search.trim()))}
        keyExtractor={({ user_id }, index) => String(user_id || `guest ${index}`)}
        renderItem={({ item }) => <LikerRow liker={item} />}
        failed={failed}
        refresh={failed ? reload : undefined}
        emptyText=""
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

/**
 * The badge shows this person's own reaction, which may differ from the one at the top of the
 * page.
 */
const LikerRow = ({ liker }: { liker: Liker }) => (
  <PersonRow
    person={liker}
    badge={
      <View style={styles.badge}>
        <Icon source={reactionOf(liker.type).countIcon} size={11} color={Colors.Common_White} />
      </View>
    }
  />
);

/**
 * Both sides go through the same scaling, so icon and badge stay square. The badge's radius of 11
 * is half its side of 22, which makes it round.
 */
const EDGE = moderateScale(18);
const square = (side: number) => ({ width: moderateScale(side), height: moderateScale(side) });

const styles = StyleSheet.create({
  total: {
    ...inRow(8),
    marginHorizontal: EDGE,
    paddingVertical: moderateScale(14),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  totalIcon: square(24),
  list: { paddingHorizontal: EDGE, paddingVertical: moderateScale(6) },
  badge: {
    ...square(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(11),
    backgroundColor: Colors.Common_Red,
  },
});
