import { ask } from '@/core/connection/request';
import type { StoredList } from '@/core/data/storedList';
import { useLeaving } from '@/core/hooks/useLeaving';
import type { MusicTrack } from '@/core/records/music';
import type { Id } from '@/core/records/shape';

import type { Removal } from '../songLists';

interface RemovalOptions extends Partial<Removal> {
  list: StoredList<MusicTrack>;
  id: Id;
  onEmpty: () => void;
}

/** Removes songs from a list. A song disappears at once, and comes back if the server refuses. */
export function useRemoval({ list, id, path, idField, closesWhenEmpty, onEmpty }: RemovalOptions) {
  const { stays, letGo } = useLeaving();

  async function remove(song: MusicTrack) {
    if (!path) return;
    const fields = { track_id: song.id, ...(idField && { [idField]: id }) };
    await letGo(song.id, async () => {
      const answer = await ask({ path, fields });
      if (answer.kind !== 'done') return false;
      list.takeOut(song.id);
      await list.renew({ all: true });
      if (closesWhenEmpty && list.rows()?.length === 0 && !list.hasMore()) onEmpty();
      // The song isn't hidden any longer, so that it appears if the member adds it again.
      return false;
    });
  }

  return { stays: (song: MusicTrack) => stays(song.id), remove };
}
