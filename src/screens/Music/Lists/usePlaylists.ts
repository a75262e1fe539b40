import { useCallback, useEffect, useState } from 'react';

import { useStore } from '@/core/store/Store';

import { getPlaylistData, playlistOrder } from '../data';

/** In which order the member wants their playlists; undefined until that has been read. */
export function usePlaylistOrder() {
  const [order, setOrder] = useState<number>();
  useEffect(() => void playlistOrder.read().then((kept) => setOrder((now) => now ?? kept)), []);
  const arrange = (chosen: number) => {
    setOrder(chosen);
    void playlistOrder.write(chosen);
  };
  return [order, arrange] as const;
}

/**
 * The member's playlists and how many songs they like. They are read anew whenever somebody comes back to
 * them: what lies above them changes both. In another order the former one shows until they have come.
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
