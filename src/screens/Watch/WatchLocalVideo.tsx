/*
 * Plays a kept video and lists the other ones below it. The route brings the first address and
 * title; afterwards a press on a row replaces both together, so the player and the list always
 * refer to the same video.
 */
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import { PlayerPage } from '@/components/media/PlayerPage';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { showToast } from '@/core/device/toast';
import type { ScreenProps } from '@/navigation/routes';
import { releaseFile } from '@/platform/files/files';
import { keptAddress } from '@/platform/files/keptVideos';

import { KeptRow } from './components/KeptRow';
import { ShelfTitle } from './components/ShelfTitle';
import { NO_DOWNLOADS, shownName, WRONG } from './downloads';
import { useKept } from './useKept';

/** Plays downloaded videos, also without a connection. */
export function WatchLocalVideo({ route }: ScreenProps<'WatchLocalVideo'>) {
  const { link, localName } = route.params;
  const [playing, setPlaying] = useState({ address: link.myVideos, title: localName });
  const { names, read } = useKept();
  // Runs when another address is played and when the screen closes, each time with the address
  // that was in use until then. It must not release the new address, which the player still needs.
  useEffect(() => () => releaseFile(playing.address), [playing.address]);

  // The state changes only after the address was found. If that fails, the current video stays,
  // and the row shows a message.
  const play = async (name: string) =>
    setPlaying({ address: await keptAddress(name), title: shownName(name) });

  // The list leaves out the current video by comparing shown titles, as the state holds no file
  // name.
  return (
    <PlayerPage uri={playing.address} title={playing.title}>
      <Loaded
        dark
        value={names}
        failed={false}
        onRetry={read}
        emptyText={NO_DOWNLOADS}
        emptyPicture={ImageAssets.box}
      >
        {(files) => (
          <FlatList
            data={files.filter((name) => shownName(name) !== playing.title)}
            keyExtractor={(name) => name}
            renderItem={({ item: name }) => (
              <KeptRow name={name} onPress={() => play(name).catch(() => showToast(WRONG))} />
            )}
            ListHeaderComponent={<ShelfTitle>More Downloads</ShelfTitle>}
          />
        )}
      </Loaded>
    </PlayerPage>
  );
}
