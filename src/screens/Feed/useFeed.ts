import { useEffect } from 'react';

import { getMultipleProfileData } from '@/core/data/members';
import { getProfileData } from '@/core/data/ownProfile';
import { feed } from '@/core/data/posts';
import { useStoredList } from '@/core/hooks/useStoredList';
import { current, useStore } from '@/core/store/Store';

import { askUnreadCount } from './useUnreadCount';

/** If the feed has at most this many posts, there is only one page. */
const SHORTEST_PAGE = 6;

/**
 * The home feed. It shows the stored posts until the server has sent new ones, page by page. A refresh also
 * loads the member's own profile if it is missing.
 */
export function useFeed() {
  const { items: posts, hasMore, ...list } = useStoredList(feed);
  const refresh = () => {
    if (!current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')) void getProfileData();
    // The member may have read messages on another device.
    askUnreadCount();
    return list.refresh();
  };

  const isLong = (posts?.length ?? 0) > SHORTEST_PAGE;
  return { posts, atEnd: !hasMore, ...list, hasMore: hasMore && isLong, refresh };
}

/** Loads the profiles of authors who are new in the feed. */
export function useAuthorProfiles() {
  const missing = useStore((state) => state.dashboardReducer.postProfilesIds);
  useEffect(() => {
    if (missing) void getMultipleProfileData(missing);
  }, [missing]);
}
