import { useCallback, useEffect, useState } from 'react';

import { useStore } from '@/core/store/Store';

import { getPlaylistData, playlistOrder } from '../data';

/** The order of the member's playlists. It is stored on the device, and undefined until it has been read. */
export function usePlaylistOrder() {
  const [order, setOrder] = useState<number>();
  useEffect(() => void playlistOrder.read().then((kept) => setOrder((now) => now ?? kept)), []);
  const arrange = (chosen: number) => {
    // If the order changes, `usePlaylists` loads the playlists.
    if (chosen === order) void getPlaylistData(chosen);
    setOrder(chosen);
    void playlistOrder.write(chosen);
  };
  return [order, arrange] as const;
}

/**
 * The member's playlists, and the number of liked songs. Both are loaded again each time the member returns
 * from another page, which may have changed them.
 */
export function usePlaylists(order: number | undefined, isOnTop: boolean) {
  const playlists = useStore(({ orvomusicReducer }) => orvomusicReducer.PlayListData);
  const likes = useStore(({ orvomusicReducer }) => orvomusicReducer.LikesCount);
  const [failed, setFailed] = useState(false);
  const load = useCallback(async () => {
    if (order === undefined) return;
    setFailed(false);
    setFailed((await getPlaylistData(order)) === null);
  }, [order]);
  useEffect(() => {
    if (isOnTop) void load();
  }, [isOnTop, load]);
  return { playlists, likes, failed, load };
}
