import { useCallback, useRef, useState } from 'react';

import type { MusicAlbum } from '@/core/records/music';
import type { Id } from '@/core/records/shape';

import type { SongListName } from './songLists';

/** A page that is shown above the music home. */
export type Layer =
  | {
      kind: 'songs';
      list: SongListName;
      title: string;
      /** The id of the playlist, album or artist, or the name of the language. */
      id?: Id;
      /** Shown below each song instead of its artists. */
      by?: string;
    }
  | { kind: 'albums' }
  | { kind: 'library' }
  | { kind: 'search' };

export type OpenLayer = (layer: Layer) => void;

const isSameLayer = (a: Layer | undefined, b: Layer) => JSON.stringify(a) === JSON.stringify(b);

/** The pages above the music home, the top one last. A double tap opens only one. */
export function useLayers() {
  const [layers, setLayers] = useState<{ key: number; layer: Layer }[]>([]);
  const count = useRef(0);
  const open = useCallback<OpenLayer>((layer) => {
    const key = (count.current += 1);
    setLayers((now) => (isSameLayer(now.at(-1)?.layer, layer) ? now : [...now, { key, layer }]));
  }, []);
  const close = useCallback(
    (key: number) => setLayers((now) => now.filter((other) => other.key !== key)),
    [],
  );
  return { layers, open, close };
}

export const albumLayer = ({ id, name }: MusicAlbum): Layer => ({
  kind: 'songs',
  list: 'AlbumSongs',
  id,
  title: name,
});
