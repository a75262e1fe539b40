/*
 * Shows the stored albums on a page with a search field. `Loaded` receives the albums, the failure
 * and the retry, and hands the albums to `FoundByName`, which narrows them by the typed text. A
 * press on a row turns its album into a layer and passes that to `onOpen`.
 */
import { useState } from 'react';

import { Loaded } from '@/components/status/Loaded';
import { artistsOf } from '@/core/data/songs';
import { useStored } from '@/core/hooks/useStored';

import { FindField } from '../components/FindField';
import { FoundByName } from '../components/FoundByName';
import { MusicRow } from '../components/MusicRow';
import { getAlbumList } from '../data';
import { albumLayer, type OpenLayer } from '../layers';
import { PLAYER_SPACE } from '../Player/MusicPlayer';
import { MusicPage } from './MusicPage';

interface AlbumListProps {
  onOpen: OpenLayer;
  onClose: () => void;
}

/** All albums, with a search by name. */
export function AlbumList({ onOpen, onClose }: AlbumListProps) {
  const { value, failed, reload } = useStored(getAlbumList, 1);
  // The field shows the text exactly as typed, and only a trimmed copy goes to the filter, so "
  // blue " searches for "blue".
  const [text, type] = useState('');
  return (
    <MusicPage title="Albums" onClose={onClose}>
      <FindField placeholder="Find Albums" text={text} onType={type} />
      <Loaded dark value={value?.data} failed={failed} onRetry={reload}>
        {(albums) => (
          <FoundByName
            items={albums}
            text={text.trim()}
            spaceBelow={PLAYER_SPACE}
            renderItem={({ item: album }) => (
              <MusicRow
                image={album.image}
                title={album.name}
                detail={artistsOf(album)}
                onPress={() => onOpen(albumLayer(album))}
              />
            )}
          />
        )}
      </Loaded>
    </MusicPage>
  );
}
