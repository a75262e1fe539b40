/*
 * Lists the kept files, and lets the member play or delete each of them. File names tie the state
 * together: `names` holds the files, `asked` the one that the dialog is about, and `deleting`
 * those that are being removed. A deletion goes from the button to the dialog and then to
 * `remove`, which reads the list again.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Dialog } from '@/components/overlay/Dialog';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { showToast } from '@/core/device/toast';
import { openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { keptAddress } from '@/platform/files/keptVideos';

import { KeptRow } from './components/KeptRow';
import { deleteVideo, NO_DOWNLOADS, shownName, WRONG } from './downloads';
import { useKept } from './useKept';

/** The downloaded videos, to be played or deleted. */
export function WatchMyDownloads({ route }: ScreenProps<'WatchMyDownloads'>) {
  const { names, read } = useKept();
  // Undefined while no dialog is open.
  const [asked, ask] = useState<string>();
  // Holds several names, because a second video can be deleted while the first is still being
  // removed.
  const [deleting, setDeleting] = useState<string[]>([]);

  // The address has to be known before the screen opens, since the player takes it from the route.
  // If it can't be found, no screen opens and the row shows a message.
  const play = async (name: string) => {
    const link = { type: 'local', myVideos: await keptAddress(name) } as const;
    openFrom(route, 'WatchLocalVideo', { link, localName: shownName(name) });
  };
  // Closes the dialog first and locks the row before the file is touched. A failed deletion is
  // reported but doesn't stop the steps after it, so the row is freed again and the list shows
  // what is really there.
  const remove = async (name: string) => {
    ask(undefined);
    setDeleting((others) => [...others, name]);
    await deleteVideo(name).catch(() => showToast(WRONG));
    // The row stays locked until the new list is there. Otherwise a deleted video could be pressed
    // for a moment.
    await read();
    // Takes out just this name from the latest state: with ['a', 'b'], the end of 'a' leaves 'b'
    // locked.
    setDeleting((others) => others.filter((other) => other !== name));
  };

  return (
    <Page dark header={<MainModuleHeader title="My Downloads" />}>
      <PagedList
        dark
        items={names}
        keyExtractor={(name) => name}
        renderItem={({ item: name }) => {
          // Locks both the row and its button, so that a video is neither played nor deleted again
          // while it is being removed.
          const isBusy = deleting.includes(name);
          return (
            <KeptRow
              name={name}
              disabled={isBusy}
              onPress={() => play(name).catch(() => showToast(WRONG))}
              end={
                <PressArea
                  label={`Delete ${shownName(name)}`}
                  disabled={isBusy}
                  onPress={() => ask(name)}
                  style={styles.button}
                >
                  {isBusy ? (
                    <ActivityIndicator color={Colors.Common_White} />
                  ) : (
                    <Icon source={ImageAssets.deleteRed} size={22} color={Colors.NEW_RED} />
                  )}
                </PressArea>
              }
            />
          );
        }}
        emptyText={NO_DOWNLOADS}
        emptyPicture={ImageAssets.box}
      />
      {asked !== undefined && (
        <Dialog
          title="Velloras"
          text="Are you sure, want to delete this video ?"
          confirmText="OK"
          onConfirm={() => void remove(asked)}
          onCancel={() => ask(undefined)}
        />
      )}
    </Page>
  );
}

/**
 * The fixed size keeps the row still when the spinner takes the place of the icon.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
