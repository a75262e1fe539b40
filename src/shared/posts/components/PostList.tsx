import { type ComponentProps, type Ref, useCallback, useState } from 'react';
import type { ViewInstance } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import type { FeedPost } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';

import { type PostPlace, usePostSheets } from '../usePostSheets';
import { PostItemCards } from './PostItemCards';

type List = ComponentProps<typeof PagedList<FeedPost>>;

interface PostListProps extends Omit<List, 'renderItem' | 'onViewableItemsChanged'> {
  place: PostPlace;
  /** The row with the counts of the first post. */
  countersRef?: Ref<ViewInstance>;
  /** Called with whether the first post is visible. It has to be the same function on each render. */
  onTop?: (isSeen: boolean) => void;
}

/**
 * A list of posts with all their buttons and menus. Only one post plays at a time, and scrolling stops it.
 */
export function PostList({ items, place, countersRef, onTop, ...list }: PostListProps) {
  const { sheets, layer } = usePostSheets(
    (id) => items?.find((post) => isSame(post.id, id)),
    place,
  );
  const [playing, setPlaying] = useState<Id | null>(null);

  const follow = useCallback(
    ({ viewableItems }: { viewableItems: { index?: number }[] }) => {
      setPlaying(null);
      onTop?.(viewableItems.some(({ index }) => index === 0));
    },
    [onTop],
  );
  const renderPost = useCallback(
    ({ item, index }: { item: FeedPost; index: number }) => (
      <PostItemCards
        post={item}
        playing={item.id === playing}
        onPlay={setPlaying}
        sheets={sheets}
        authorOpens={place === 'feed'}
        countersRef={index === 0 ? countersRef : undefined}
      />
    ),
    [playing, sheets, place, countersRef],
  );

  return (
    <>
      <PagedList
        moreSign="small"
        showsVerticalScrollIndicator={false}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        {...list}
        items={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderPost}
        viewabilityConfig={HALF_SEEN}
        onViewableItemsChanged={follow}
      />
      {layer}
    </>
  );
}

const HALF_SEEN = { viewAreaCoveragePercentThreshold: 50 };
