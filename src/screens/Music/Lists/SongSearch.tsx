import { type ReactElement, useState } from 'react';

import { PagedList } from '@/components/list/PagedList';
import { Pictures } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { ApiList } from '@/core/connection/ApiList';
import { songs } from '@/core/data/songs';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useSearch } from '@/core/hooks/useSearch';
import { player } from '@/core/music/player';
import { type MusicTrack, musicTrack } from '@/core/records/music';

import { FindField } from '../components/FindField';
import { SongRow } from '../components/SongRow';
import { useCurrentSong } from '../components/useCurrentSong';
import { useTapLock } from '../components/useTapLock';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { MusicPage } from './MusicPage';

const TITLE = 'Search';
const NOTHING = 'No Songs added yet.';

/** Searches for songs. Until something is typed, all songs are listed. */
export function SongSearch({ onClose }: { onClose: () => void }) {
  const { text, search, type } = useSearch({ asTyped: true });
  /** True after a press on the clear button. No songs are then listed until the next search. */
  const [isCleared, setCleared] = useState(false);
  if (isCleared && search !== '') setCleared(false);
  const clear = () => {
    type('');
    setCleared(true);
  };
  return (
    <MusicPage title={TITLE} onClose={onClose}>
      <FindField autoFocus placeholder="Search" text={text} onType={type} onClear={clear} />
      {isCleared ? (
        <EmptyState dark text={NOTHING} picture={Pictures.no_songs} />
      ) : (
        <Found search={search} />
      )}
    </MusicPage>
  );
}

interface FoundProps {
  search: string;
  /** Shown below the last song. Without it, only the first page is loaded. */
  endText?: string;
  /** See `player.play`. */
  isOlder?: boolean;
  /** Renders a song. By default, a row that plays it. */
  rowOf?: (song: MusicTrack) => ReactElement;
}

/** The results of a search for songs. */
export function Found({ search, endText, isOlder, rowOf }: FoundProps) {
  const { items, hasMore, refresh, ...reading } = usePagedList<MusicTrack>({
    path: ApiList.GET_SEARCH_TRACK,
    fields: { search: search || undefined },
    quiet: false,
    reads: musicTrack,
    idOf: ({ id }) => id,
    kind: songs,
  });
  const once = useTapLock(5000);
  const isCurrent = useCurrentSong();
  const play = (index: number) => {
    if (!items) return;
    const playing = { songs: items, index, title: TITLE, listType: 'SearchAllSong', isOlder };
    once(() => player.play(playing));
  };
  return (
    <PagedList
      {...reading}
      dark
      items={items}
      hasMore={hasMore && !!endText}
      refresh={reading.failed ? refresh : undefined}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: song, index }) =>
        rowOf?.(song) ?? (
          <SongRow song={song} isCurrent={isCurrent(song)} onPress={() => play(index)} />
        )
      }
      emptyText={
        search.trim()
          ? `${NOTHING}\n\nNo track available\nCurrently no track available to match search text.`
          : NOTHING
      }
      emptyPicture={Pictures.no_songs}
      endText={endText}
      spaceBelow={PLAYER_SPACE}
    />
  );
}
