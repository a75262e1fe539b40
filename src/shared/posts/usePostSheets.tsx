import { type ReactNode, useEffect, useRef, useState } from 'react';

import { posts } from '@/core/data/posts';
import { useFetchedLayer } from '@/core/hooks/useFetchedLayer';
import type { FeedPost } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';

export type CommentMode = 'comment' | 'view';

/** Where posts are shown. It decides what their menu offers, and whether names open profiles. */
export type PostPlace = 'feed' | 'own profile' | 'profile' | 'opened post';

/** Opens the sheets of a post, by its id. */
export interface PostSheets {
  openComments: (id: Id, mode?: CommentMode) => void;
  openOptions: (id: Id) => void;
  openSave: (id: Id) => void;
  openShare: (id: Id) => void;
}

type Sheet = (post: FeedPost, close: () => void, sheets: PostSheets) => ReactNode;

/** The code of each sheet is loaded when it opens for the first time. */
const fetchSheet = {
  async comments(mode: CommentMode, place: PostPlace): Promise<Sheet> {
    const { PostCommentModel } = await import('./comments/components/PostCommentModel');
    return (post, close) => (
      <PostCommentModel post={post} mode={mode} authorsOpen={place === 'feed'} onClose={close} />
    );
  },
  async options(place: PostPlace): Promise<Sheet> {
    const { PostBottomDialogModel } = await import('./components/PostBottomDialogModel');
    return (post, close, sheets) => (
      <PostBottomDialogModel
        post={post}
        place={place}
        onClose={close}
        onSave={() => sheets.openSave(post.id)}
      />
    );
  },
  async save(place: PostPlace): Promise<Sheet> {
    const { SavePostSheet } = await import('./components/SavePostSheet');
    return (post, close) => <SavePostSheet post={post} place={place} onClose={close} />;
  },
  async share(): Promise<Sheet> {
    const { PostShareSheet } = await import('./components/PostShareSheet');
    return (post, close) => <PostShareSheet post={post} onClose={close} />;
  },
};

/**
 * The sheets of a screen that shows posts. `sheets` opens them, and the screen has to draw `layer`. An open
 * sheet follows all changes of its post, even after the post has left the screen's list.
 */
export function usePostSheets(findPost: (id: Id) => FeedPost | undefined, place: PostPlace) {
  const [held, hold] = useState<FeedPost[]>([]);
  useEffect(() => posts.follow(hold), []);
  const { layer: opened, open, close } = useFetchedLayer<{ id: Id; draw: Sheet }>();
  const find = useRef(findPost);
  useEffect(() => {
    find.current = findPost;
  });

  const [sheets] = useState<PostSheets>(() => {
    const show = (id: Id, fetching: Promise<Sheet>) => {
      // When one sheet opens another, the post may already have left the screen's list.
      hold((now) => {
        const post = find.current(id) ?? now.find((other) => isSame(other.id, id));
        return post ? [post] : [];
      });
      void open(fetching.then((draw) => ({ id, draw })));
    };
    return {
      openComments: (id, mode = 'comment') => show(id, fetchSheet.comments(mode, place)),
      openOptions: (id) => show(id, fetchSheet.options(place)),
      openSave: (id) => show(id, fetchSheet.save(place)),
      openShare: (id) => show(id, fetchSheet.share()),
    };
  });

  const post = opened && held.find(({ id }) => isSame(id, opened.id));
  return { sheets, layer: post ? opened.draw(post, close, sheets) : null };
}
