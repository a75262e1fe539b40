import { useCallback, useEffect, useState } from 'react';

import { useStore } from '@/core/store/Store';

import { getPlaylistData, playlistOrder } from '../data';

/** The order of the member's playlists, kept on the device; undefined until it has been read. */
export function usePlaylistOrder() {
  const [order, setOrder] = useState<number>();
  useEffect(() => void playlistOrder.read().then((kept) => setOrder((now) => now ?? kept)), []);
  const arrange = (chosen: number) => {
    // `usePlaylists` reads them in a new order.
    if (chosen === order) void getPlaylistData(chosen);
    setOrder(chosen);
    void playlistOrder.write(chosen);
  };
  return [order, arrange] as const;
}

/**
 * The member's playlists, and the number of liked songs. Both are read anew whenever the member comes
 * back to them, since the pages above change them. A new order shows once the server has answered.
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
