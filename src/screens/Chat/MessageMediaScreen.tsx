/*
 * Shows the pictures of one conversation as a grid with three columns and opens the pressed one in
 * full size. They are read on the device side through readPictures when the screen opens, and
 * again if the other member changes. The message field of each row serves as the address of its
 * picture, both for the tile and for the full view.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { ProfilePicFullScreen } from '@/components/media/ProfilePicFullScreen';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { readPictures } from '@/core/chat/reading';
import type { ChatMessageRow } from '@/core/records/chat';
import type { ScreenProps } from '@/navigation/routes';

/** The pictures that two members have sent to each other. */
export function MessageMediaScreen({ route }: ScreenProps<'MessageMediaScreen'>) {
  const { user_id } = route.params;
  const [pictures, setPictures] = useState<ChatMessageRow[]>([]);
  // The address of the picture in full view; undefined means that none is open.
  const [opened, open] = useState<string>();
  // A failed read is swallowed and leaves the pictures as they were, which at first means an empty
  // grid.
  useEffect(() => void readPictures(user_id).then(setPictures, () => undefined), [user_id]);

  return (
    <Page>
      <FlatList
        data={pictures}
        numColumns={3}
        keyExtractor={({ message_id }) => message_id}
        renderItem={({ item: { message } }) => (
          <PressArea label="Picture" onPress={() => open(message)}>
            <Picture
              source={message}
              placeholder={ImageAssets.dummyWallpaper}
              style={styles.tile}
            />
          </PressArea>
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
      {opened !== undefined && (
        <ProfilePicFullScreen imageurl={opened} visiblestatus={() => open(undefined)} />
      )}
    </Page>
  );
}

const SIDE = width * 0.3;
/**
 * Three tiles leave room for four gaps, two between them and one at each side. At a width of 400,
 * a tile is 120 and a gap is (400 - 360) / 4 = 10.
 */
const GAP = (width - 3 * SIDE) / 4;

const styles = StyleSheet.create({
  list: { gap: GAP, padding: GAP },
  row: { gap: GAP },
  tile: { width: SIDE, height: SIDE, borderRadius: moderateScale(10) },
});
