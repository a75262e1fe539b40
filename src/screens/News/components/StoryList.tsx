/*
 * Adapts PagedList to stories, with the failure text, keys, separators and spacing that the news
 * screens share.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { Id } from '@/core/records/shape';

interface StoryListProps<Item> extends Pick<
  ComponentProps<typeof PagedList<Item>>,
  'items' | 'failed' | 'refreshing' | 'renderItem' | 'emptyText' | 'ListHeaderComponent'
> {
  /**
   * Has the name under which useStored returns it, so that a screen can spread that result into
   * the list. PagedList gets it as refresh.
   */
  reload: () => unknown;
}

/** A list of stories, which also shows when it is loading, empty or failed. */
export const StoryList = <Item extends { id: Id }>({ reload, ...list }: StoryListProps<Item>) => (
  <PagedList
    {...list}
    refresh={reload}
    emptyPicture={list.emptyText ? Pictures.no_news : undefined}
    failedText="The news could not be loaded."
    keyExtractor={({ id }) => String(id)}
    ItemSeparatorComponent={Line}
    spaceBelow={moderateScale(30)}
  />
);

/**
 * Stands outside StoryList because a component created in each render would be a new type to
 * React, which would then rebuild the lines.
 */
const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { ...CommonStyle.thinParitionLine, marginVertical: moderateScale(12) },
});
