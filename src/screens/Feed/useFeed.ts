import { useEffect } from 'react';

import { getMultipleProfileData } from '@/core/data/people';
import { feed } from '@/core/data/posts';
import { usePages } from '@/core/hooks/usePages';
import { useStore } from '@/core/store/Store';

/** A list this short was never longer: no further page is asked for. */
const SHORTEST_PAGE = 6;

/** The home feed: the posts of last time at once, then the server's, page by page. */
export function useFeed() {
  const { items: posts, hasMore, ...list } = usePages(feed);
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  useEffect(() => {
    if (token) void feed.renew();
  }, [token]);

  const isLong = (posts?.length ?? 0) > SHORTEST_PAGE;
  return { posts, atEnd: !hasMore, hasMore: hasMore && isLong, ...list };
}

/** Fetches the profiles of authors who have turned up in the feed for the first time. */
export function useAuthorProfiles() {
  const missing = useStore((state) => state.dashboardReducer.postProfilesIds);
  useEffect(() => {
    if (missing) void getMultipleProfileData(missing);
  }, [missing]);
}
