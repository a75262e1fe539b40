import { useState } from 'react';

import { ask } from '@/core/connection/request';
import type { StoredList } from '@/core/data/storedList';
import type { MusicTrack } from '@/core/records/music';
import { type Id, isSame } from '@/core/records/shape';

import type { Removal } from '../songLists';

interface RemovalOptions extends Partial<Removal> {
  list: StoredList<MusicTrack>;
  id: Id;
  onEmpty: () => void;
}

/**
 * Takes songs out of a list. One is gone at once, and comes back to its place when the server doesn't take
 * it out.
 */
export function useRemoval({ list, id, path, idField, closesWhenEmpty, onEmpty }: RemovalOptions) {
  const [leaving, setLeaving] = useState<Id[]>([]);

  async function remove(song: MusicTrack) {
    if (!path) return;
    setLeaving((ids) => [...ids, song.id]);
    const fields = { track_id: song.id, ...(idField && { [idField]: id }) };
    const isOut = (await ask({ path, fields })).kind === 'done';
    // Until the list has been read without it, it stays hidden.
    if (isOut && !(await list.renew({ all: true }))) return;
    setLeaving((ids) => ids.filter((other) => !isSame(other, song.id)));
    if (isOut && closesWhenEmpty && list.rows()?.length === 0) onEmpty();
  }

  const stays = (song: MusicTrack) => !leaving.some((other) => isSame(other, song.id));
  return { stays, remove };
}
