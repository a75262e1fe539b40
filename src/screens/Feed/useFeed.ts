import { useEffect } from 'react';

import { getMultipleProfileData } from '@/core/data/members';
import { getProfileData } from '@/core/data/ownProfile';
import { feed } from '@/core/data/posts';
import { useStoredList } from '@/core/hooks/useStoredList';
import { current, useStore } from '@/core/store/Store';

import { askUnreadCount } from './useUnreadCount';

/** A feed no longer than this has only one page. */
const SHORTEST_PAGE = 6;

/**
 * The home feed: first the posts saved last time, then the server's, page by page. A refresh also asks for
 * the member's own profile if it is missing.
 */
export function useFeed() {
  const { items: posts, hasMore, ...list } = useStoredList(feed);
  const refresh = () => {
    if (!current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')) void getProfileData();
    // Messages that were read on another device don't count any more.
    askUnreadCount();
    return list.refresh();
  };

  const isLong = (posts?.length ?? 0) > SHORTEST_PAGE;
  return { posts, atEnd: !hasMore, ...list, hasMore: hasMore && isLong, refresh };
}

/** Fetches the profiles of authors who have turned up in the feed for the first time. */
export function useAuthorProfiles() {
  const missing = useStore((state) => state.dashboardReducer.postProfilesIds);
  useEffect(() => {
    if (missing) void getMultipleProfileData(missing);
  }, [missing]);
}
