/*
 * Lists saved posts as rows in a `PagedList`, with an optional element above them. The posts, the
 * failure flag and the handlers come from the caller in the shape that `useSavedPosts` returns, so
 * the list keeps no state. Each row passes its own post to `openOptions`.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { moderateScale } from '@/components/theme/ScreenSizing';

import type { useSavedPosts } from '../useSavedPosts';
import { SavedPostRow } from './SavedPostRow';

export const NO_POSTS = 'No recent post at the moment';

interface SavedPostListProps extends Pick<
  ReturnType<typeof useSavedPosts>,
  'posts' | 'failed' | 'reload' | 'openOptions'
> {
  /** Shown above the posts. */
  children?: ReactElement | null;
}

/** A list of saved posts. */
export function SavedPostList({
  posts,
  failed,
  reload,
  openOptions,
  children,
}: SavedPostListProps) {
  // `refresh` is withheld only when the posts are known to be none; while `posts` is undefined,
  // `reload` is still passed.
  return (
    <PagedList
      items={posts}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <SavedPostRow
          post={item}
          placeholder={ImageAssets.dummyProfile}
          onOptions={() => openOptions(item)}
        />
      )}
      failed={failed}
      refresh={posts?.length === 0 ? undefined : reload}
      emptyPicture={ImageAssets.box}
      emptyText={NO_POSTS}
      ListHeaderComponent={children ?? undefined}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingVertical: moderateScale(8) } });
