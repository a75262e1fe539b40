import { useCallback, useEffect, useRef, useState } from 'react';

import { getDashboardPostData, getMultipleProfileData } from '@/core/data/DashboardActions';
import { Store, useStore, useStoreDispatch } from '@/core/store/Store';

/** A list this short was never longer: no further page is asked for. */
const SHORTEST_PAGE = 6;

/** The home feed: the posts of last time at once, then the server's, page by page. */
export function useFeed() {
  const dispatch = useStoreDispatch();
  const posts = useStore((state) => state.dashboardReducer.dashboardPostData);
  const atEnd = useStore(
    ({ dashboardReducer }) => dashboardReducer.postPageNo >= dashboardReducer.postToLastPage,
  );
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  const [failed, setFailed] = useState(false);
  const turn = useRef(0);
  const asking = useRef(false);

  const refresh = useCallback(async () => {
    const mine = ++turn.current;
    asking.current = false;
    setFailed(false);
    await dispatch(getDashboardPostData(token, 1));
    if (mine !== turn.current) return;
    setFailed(Store.getState().dashboardReducer.dashboardPostData === null);
  }, [dispatch, token]);

  useEffect(() => {
    if (token) void refresh();
  }, [refresh, token]);

  const loadMore = useCallback(async () => {
    if (asking.current) return;
    const mine = turn.current;
    const next = Store.getState().dashboardReducer.postPageNo + 1;
    asking.current = true;
    setFailed(false);
    const answered = await dispatch(getDashboardPostData(token, next));
    if (mine !== turn.current) return;
    asking.current = false;
    setFailed(!answered);
  }, [dispatch, token]);

  return {
    posts,
    atEnd,
    hasMore: !atEnd && (posts?.length ?? 0) > SHORTEST_PAGE,
    failed,
    refresh,
    loadMore,
  };
}

/** Fetches the profiles of authors who have turned up in the feed for the first time. */
export function useAuthorProfiles() {
  const dispatch = useStoreDispatch();
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  const missing = useStore((state) => state.dashboardReducer.postProfilesIds);

  useEffect(() => {
    if (missing) void dispatch(getMultipleProfileData(token, missing));
  }, [dispatch, missing, token]);
}
