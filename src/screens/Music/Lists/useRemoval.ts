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

/** Removes songs from a list. One disappears at once, and comes back if the server keeps it. */
export function useRemoval({ list, id, path, idField, closesWhenEmpty, onEmpty }: RemovalOptions) {
  const [leaving, setLeaving] = useState<Id[]>([]);

  async function remove(song: MusicTrack) {
    if (!path) return;
    setLeaving((ids) => [...ids, song.id]);
    const fields = { track_id: song.id, ...(idField && { [idField]: id }) };
    const isOut = (await ask({ path, fields })).kind === 'done';
    // The known list still holds the song, which stays hidden until the list has been read anew.
    if (isOut && !(await list.renew({ all: true }))) return;
    setLeaving((ids) => ids.filter((other) => !isSame(other, song.id)));
    if (isOut && closesWhenEmpty && list.rows()?.length === 0) onEmpty();
  }

  const stays = (song: MusicTrack) => !leaving.some((other) => isSame(other, song.id));
  return { stays, remove };
}
