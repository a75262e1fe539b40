import { useCallback, useEffect, useState } from 'react';

import { useStore } from '@/core/store/Store';

import { getPlaylistData } from '../data';

/**
 * The member's playlists and how many songs they like. They are read anew whenever somebody comes back to
 * them: what lies above them changes both. In another order the former one shows until they have come.
 */
export function usePlaylists(order: number, isOnTop: boolean) {
  const playlists = useStore(({ orvomusicReducer }) => orvomusicReducer.PlayListData);
  const likes = useStore(({ orvomusicReducer }) => orvomusicReducer.LikesCount);
  const [failed, setFailed] = useState(false);
  const load = useCallback(async () => {
    setFailed(false);
    setFailed((await getPlaylistData(order)) === null);
  }, [order]);
  useEffect(() => {
    if (isOnTop) void load();
  }, [isOnTop, load]);
  return { playlists, likes, failed, load };
}
