/*
 * Shows the comments of one post in a sheet and keeps what belongs to the sheet alone: which
 * comment is expanded and which one is being answered. The list comes from `useComments`, and
 * sending goes through the comment room, so a new comment reaches the list by way of the hook and
 * not from here. The field at the bottom gets the name of the answered comment's author, looked up
 * in the current list.
 */
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, type TextInputInstance, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { BottomSheet } from '@/components/overlay/BottomSheet';
import { Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { FeedPost, PostComment } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';
import { openProfile } from '@/navigation/openProfile';

import { Byline } from '../../components/Byline';
import type { CommentMode } from '../../usePostSheets';
import type { ShownComment } from '../commentList';
import { sendComment } from '../commentRoom';
import { useComments } from '../useComments';
import { CommentField } from './CommentField';
import { CommentItem } from './CommentItem';

interface PostCommentModelProps {
  post: FeedPost;
  /** "comment" if the member wants to write, "view" to read. */
  mode: CommentMode;
  /** False on an opened post and on profiles, where names can't be pressed. */
  authorsOpen: boolean;
  onClose: () => void;
}

/** The sheet with the comments on a post, and a field to write one. */
export function PostCommentModel({ post, mode, authorsOpen, onClose }: PostCommentModelProps) {
  const { comments, failed, load, like } = useComments(post);
  // Holds a single id, so expanding the replies of one comment collapses those of another.
  const [expanded, setExpanded] = useState<Id>();
  const [answered, setAnswered] = useState<Id>();
  const field = useFieldFocus(mode);
  const list = useRef<FlatList<ShownComment>>(null);

  // The sheet is closed before the profile is opened.
  const visit = (author: FeedPost | PostComment) => {
    onClose();
    openProfile(author);
  };
  // Only comments can be answered, so `id` is that of a comment and not of a reply. The cursor
  // goes into the field at once, without the delay that `useFieldFocus` needs while the sheet
  // opens.
  const answer = (id: Id) => {
    setAnswered(id);
    field.current?.focus();
  };
  // `answered` decides what is sent: undefined makes a comment, an id makes a reply to it. Only
  // after a comment does the list scroll to the top; after a reply it stays where the member was
  // reading. Then the answer is reset, so the next text is a comment again, and the field is
  // focused to go on writing.
  const send = (text: string) => {
    sendComment(post.id, text, answered);
    if (answered === undefined) list.current?.scrollToOffset({ offset: 0 });
    setAnswered(undefined);
    field.current?.focus();
  };

  return (
    <BottomSheet height={0.95} label="Comments" onClose={onClose}>
      <View style={styles.head}>
        <Byline post={post} size={35} onPress={authorsOpen ? () => visit(post) : undefined} />
        <PressArea label="Close comments" onPress={onClose}>
          <Picture source={Pictures.close} fit="contain" style={styles.close} />
        </PressArea>
      </View>
      <PagedList
        ref={list}
        items={comments}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CommentItem
            comment={item}
            expanded={isSame(item.id, expanded)}
            onExpand={() => setExpanded(item.id)}
            onAnswer={() => answer(item.id)}
            onLike={(reply) => like({ comment: item.id, reply })}
            onAuthor={authorsOpen ? visit : undefined}
          />
        )}
        failed={failed}
        refresh={failed ? load : undefined}
        emptyPicture={Pictures.no_chat}
        emptyText="No comments yet. Write the first one."
        contentContainerStyle={styles.list}
      />
      <CommentField
        ref={field}
        post={post.id}
        answered={comments?.find(({ id }) => isSame(id, answered))?.full_name}
        onCancelAnswer={() => setAnswered(undefined)}
        onSend={send}
      />
    </BottomSheet>
  );
}

/** In milliseconds. If the keyboard opened while the sheet is still moving, the sheet would jump. */
const STANDS = 400;

/** Puts the cursor into the field if the member wants to write. */
function useFieldFocus(mode: CommentMode) {
  // In "view" mode no timer is started. If the sheet is closed or the mode changes within the 400
  // ms, the cleanup stops the timer, so a late focus can't open the keyboard.
  const field = useRef<TextInputInstance>(null);
  useEffect(() => {
    if (mode === 'view') return undefined;
    const timer = setTimeout(() => field.current?.focus(), STANDS);
    return () => clearTimeout(timer);
  }, [mode]);
  return field;
}

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: EDGE,
    paddingHorizontal: EDGE,
    paddingBottom: moderateScale(12),
  },
  close: { width: moderateScale(24), height: moderateScale(24) },
  list: { paddingHorizontal: EDGE, paddingTop: moderateScale(6) },
});
