/*
 * Puts the feed together: title bar, list of posts, writing menu and the hooks that load data
 * beside it. While there are no posts, a placeholder takes the place of the list and tells an
 * empty feed from a failed or unfinished load. Whether the writing menu is open is kept here,
 * because the title bar, the tab bar and the layer behind the menu depend on it too. Helper hooks
 * below supply the invitation and the scrolling.
 */
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';

import { BehindMenu } from '@/components/overlay/BehindMenu';
import { Later } from '@/components/page/Later';
import { Page } from '@/components/page/Page';
import { width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useShareLink } from '@/core/hooks/useShareLink';
import type { FeedPost } from '@/core/records/posts';
import { useStore } from '@/core/store/Store';
import type { ScreenProps } from '@/navigation/routes';
import { TAB_BAR_SPACE, useTabBar, useTabPress } from '@/navigation/useTabBar';
import { PostList } from '@/shared/posts/components/PostList';

import { FeedHeader } from './components/FeedHeader';
import { FeedPlaceholder } from './components/FeedPlaceholder';
import { FeedTitleBar } from './components/FeedTitleBar';
import { useLift, WritingMenu } from './components/WritingMenu';
import { useAuthorProfiles, useFeed } from './useFeed';
import { usePreloads } from './usePreloads';
import { useUnreadCount } from './useUnreadCount';

/** The home feed. */
export function Dashboard({ route }: ScreenProps<'Dashboard'>) {
  // What remains in pages goes to PostList as it is. The placeholder also takes failed and refresh
  // from it, so both must stay among the values that useFeed returns.
  const { posts, atEnd, ...pages } = useFeed();
  const { busy, invite } = useInvitation();
  const [menuOpen, setMenuOpen] = useState(false);
  const list = useScrollToTop(route.params);
  // Connects the list with the writing menu: PostList gets counters as a ref and reports through
  // setAtTop, and lift goes to WritingMenu. The hook is given the newest post, or undefined while
  // there is none.
  const { counters, lift, setAtTop } = useLift(posts?.[0]);
  useTabBar(menuOpen ? 'still' : 'shown');

  // The title bar gets no share function until at least one post is there. An empty array has
  // length 0 and leads to the placeholder, just as a missing one does, but only the empty array
  // sets isEmpty.
  return (
    <Page
      header={<FeedTitleBar bare={menuOpen} onShare={posts?.length ? invite : undefined} />}
      busy={busy}
    >
      <BehindMenu isOpen={menuOpen} setOpen={setMenuOpen}>
        {posts?.length ? (
          <PostList
            ref={list}
            place="feed"
            items={posts}
            {...pages}
            countersRef={counters}
            onTop={setAtTop}
            endText={atEnd ? 'No more post at the moment' : undefined}
            spaceBelow={TAB_BAR_SPACE}
            ListHeaderComponent={FeedHeader}
            contentContainerStyle={styles.content}
          />
        ) : (
          <FeedPlaceholder
            isEmpty={posts?.length === 0}
            failed={pages.failed}
            onRetry={() => void pages.refresh()}
          />
        )}
      </BehindMenu>
      <Later>
        <WritingMenu lift={lift} isOpen={menuOpen} setOpen={setMenuOpen} />
        <FeedDuties />
      </Later>
    </Page>
  );
}

/** Loads data while the feed is open. As a component of its own, it doesn't render the feed again. */
function FeedDuties() {
  useAuthorProfiles();
  useUnreadCount();
  usePreloads();
  return null;
}

/** Shares a link by which friends register, with the member's referral code. */
function useInvitation() {
  const referid = useStore((state) => state.dashboardReducer.profileData?.data.referral_code);
  const { busy, shareLink } = useShareLink();
  const invite = () => {
    // The code is missing until the profile is in the store. An empty code is treated in the same
    // way, so no link without a code is shared.
    if (referid) void shareLink({ type: 'refer', referid });
    else showToast('Your profile is still loading. Please try again.');
  };
  return { busy, invite };
}

/** Scrolls to the newest post when the feed's tab is pressed, or when another screen asks for it. */
function useScrollToTop(params: ScreenProps<'Dashboard'>['route']['params']) {
  const list = useRef<FlatList<FeedPost>>(null);
  // While the placeholder is shown, no list is mounted and the ref is null. The call then does
  // nothing.
  const scroll = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useTabPress(scroll);
  // Depends on the whole params object and not on backToTop. If another screen asks twice, the
  // flag is true both times, but a new object still makes the effect run and the list scroll
  // again.
  useEffect(() => {
    if (params?.backToTop) scroll();
  }, [params]);
  return list;
}

const styles = StyleSheet.create({
  content: { paddingBottom: width / 4 },
});
