/*
 * Shows a paged list of posts with a checkbox each, and a floating bar that changes the selected
 * ones together. The selection lives with the caller, in `chosen`; this component narrows it to
 * posts in the list and reports new selections through `onChoose`. A press on the bar goes through
 * `askFor`, which opens a dialog; its confirmation runs `confirm`, and only a successful change
 * ends in `onDone`. The paging props pass straight through to `PagedList`.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Dialog } from '@/components/overlay/Dialog';
import { outOfReach } from '@/components/overlay/outOfReach';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { Icon } from '@/components/picture/Icon';
import { PressArea } from '@/components/press/PressArea';
import { LiveText } from '@/components/text/LiveText';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { FeedPost } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';
import { ConstantData } from '@/core/text/ConstantData';

import { changePosts, postChanges, type PostChange } from '../changePosts';
import { ManagedPost } from './ManagedPost';

const NO_MORE = 'No more post at the moment';

interface ManagedPostsProps extends Pick<
  ComponentProps<typeof PagedList<FeedPost>>,
  'items' | 'hasMore' | 'growing' | 'loadMore' | 'refresh' | 'refreshing' | 'failed'
> {
  /** True for the list of hidden posts. */
  areHidden?: boolean;
  /** True while another list covers this one. */
  covered?: boolean;
  /** The ids of the selected posts, in the order in which they were selected. */
  chosen: Id[];
  /**
   * Gets the whole new selection, not just the id that was toggled.
   */
  onChoose: (ids: Id[]) => void;
  /** Called when the selected posts have been changed. */
  onDone: () => void;
}

/** The member's posts to select from, with buttons that hide or delete the selected ones. */
export function ManagedPosts({
  areHidden = false,
  covered = false,
  chosen,
  onChoose,
  onDone,
  ...pages
}: ManagedPostsProps) {
  // A single id, so at most one post plays. Covering the list turns `playing` off but keeps the
  // id, so it is true again for that post afterwards.
  const [playing, setPlaying] = useState<Id | null>(null);
  // The dialog needs a selection besides this, so it vanishes if a refresh takes the last selected
  // post out of the list.
  const [asked, setAsked] = useState<PostChange>();
  const { busy, run } = useTask();
  // Ids whose posts aren't in the list don't count: with `chosen` [7, 3, 9] and only 3 and 9
  // loaded, this is [3, 9], still in the order of selection. Before the items arrive, it is empty.
  const selected = chosen.filter((id) => pages.items?.some((post) => post.id === id));
  const offered: PostChange[] = areHidden ? ['unhide', 'delete'] : ['hide', 'delete'];

  function toggle(id: Id) {
    // A dialog that is still open was about the posts that were selected before.
    setAsked(undefined);
    // Works on `chosen` rather than `selected`, so ids outside the list survive a toggle. From [4,
    // 9], pressing 4 gives [9] and pressing 6 gives [4, 9, 6].
    onChoose(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);
  }
  const askFor = (change: PostChange) =>
    selected.length > 0
      ? setAsked(change)
      : showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_POST);
  const confirm = (change: PostChange) =>
    run(async () => {
      // Without success, the question and the selection stay, so that the member can confirm
      // again.
      if (!(await changePosts(change, selected, areHidden))) return;
      setAsked(undefined);
      // The selection isn't cleared here; that is left to the caller.
      onDone();
    });

  return (
    <View style={styles.page} {...outOfReach(covered)}>
      {!!pages.items?.length && (
        <>
          <View style={styles.count}>
            <LiveText role="status" style={CommonStyle.fontMedium16Grey}>
              {`${selected.length} selected`}
            </LiveText>
            <Text style={CommonStyle.fontRegular13Grey7070}>Make changes to this post</Text>
          </View>
          <View style={styles.bar}>
            {offered.map((change) => (
              <PressArea
                key={change}
                label={postChanges[change].name}
                onPress={() => askFor(change)}
                style={styles.button}
              >
                <Icon source={postChanges[change].picture} size={24} color={Colors.Common_White} />
              </PressArea>
            ))}
          </View>
        </>
      )}
      <PagedList
        {...pages}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ManagedPost
            post={item}
            chosen={selected.includes(item.id)}
            onPress={() => toggle(item.id)}
            playing={playing === item.id && !covered}
            onPlay={() => setPlaying(item.id)}
          />
        )}
        onEndReachedThreshold={0.2}
        initialNumToRender={3}
        // Without a picture, which would move the text down.
        emptyText={NO_MORE}
        endText={NO_MORE}
        spaceBelow={BAR + 2 * GAP + edges.bottom}
        contentContainerStyle={styles.list}
      />
      {asked && selected.length > 0 && (
        <Dialog
          title={postChanges[asked].title}
          text={postChanges[asked].text}
          onConfirm={() => confirm(asked)}
          onCancel={() => setAsked(undefined)}
        />
      )}
      {busy && <ProgressBar />}
    </View>
  );
}

const GAP = moderateScale(15);
/**
 * The list's `spaceBelow` lets the last post scroll clear of the bar. Unscaled, with a bottom
 * inset of 34, the bar spans from 49 to 105 above the lower edge, and 56 + 2 * 15 + 34 = 120
 * leaves one `GAP` above it.
 */
const BAR = moderateScale(56);

const styles = StyleSheet.create({
  page: { flex: 1 },
  count: { gap: 2, padding: GAP, paddingBottom: moderateScale(10) },
  list: { gap: GAP, paddingHorizontal: GAP },
  // Covers the posts, but comes before them for the Tab key and screen readers.
  bar: {
    position: 'absolute',
    zIndex: 1,
    bottom: GAP + edges.bottom,
    alignSelf: 'center',
    flexDirection: 'row',
    height: BAR,
    paddingHorizontal: moderateScale(10),
    borderRadius: BAR / 2,
    backgroundColor: Colors.Common_Red,
    boxShadow: '0 3px 10px rgba(0, 0, 0, 0.3)',
  },
  button: { width: moderateScale(64), alignItems: 'center', justifyContent: 'center' },
});
