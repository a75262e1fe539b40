/*
 * Shows pictures as small tiles and remembers the path of the one that is enlarged. A press on a
 * tile stores its path, which brings up the full-screen view, and closing that view clears the
 * path again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ProfilePicFullScreen } from '@/components/media/ProfilePicFullScreen';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { pictureOf } from '../data';

interface PictureTilesProps {
  pictures: Parameters<typeof pictureOf>[0][];
  /** What a picture shows, such as "certificate". */
  name: string;
}

/** Small pictures, three in a row. Pressing one shows it on the full screen. */
export function PictureTiles({ pictures, name }: PictureTilesProps) {
  // Holds a path and not a position, so the large picture stays the same even if the list changes
  // meanwhile.
  const [shown, show] = useState<string>();
  return (
    <View style={styles.tiles}>
      {pictures.map((picture, place) => (
        <PressArea
          key={place}
          label={`Show ${name} ${place + 1}`}
          onPress={() => show(pictureOf(picture))}
          style={styles.tile}
        >
          <Picture source={pictureOf(picture)} style={styles.picture} />
        </PressArea>
      ))}
      {shown && <ProfilePicFullScreen imageurl={shown} visiblestatus={() => show(undefined)} />}
    </View>
  );
}

/**
 * Three tiles take 93% of the width, which leaves 7% for the two gaps between them. A fourth tile
 * wraps onto the next row.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  tile: { width: '31%' },
  picture: {
    width: '100%',
    height: moderateScale(80),
    borderWidth: 1,
    borderColor: Colors.LineGreyColor,
    borderRadius: moderateScale(8),
  },
});
