/*
 * Shows a song's artists as a scrolling list inside a `MusicSheet`, each with a round `Cover` and
 * a name below it. It keeps no state: the parent passes the artists and decides when the sheet
 * goes.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import type { Artist } from '@/core/records/music';

import { Cover } from './Cover';
import { MusicSheet } from './MusicSheet';

interface ArtistsSheetProps {
  /**
   * Rows are keyed by their position, so an artist listed twice causes no clash of keys. The order
   * should stay the same while the sheet is open.
   */
  artists: Artist[];
  onClose: () => void;
}

/** A sheet with the artists of a song. */
export const ArtistsSheet = ({ artists, onClose }: ArtistsSheetProps) => (
  <MusicSheet title="Artists" onClose={onClose}>
    <CommonFlatlist
      data={artists}
      keyExtractor={(_artist, index) => String(index)}
      renderItem={({ item: { name, image } }) => (
        <View style={styles.artist}>
          <Cover image={image} size={72} round />
          <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontRegular13White, styles.name]}>
            {name}
          </Text>
        </View>
      )}
    />
  </MusicSheet>
);

const styles = StyleSheet.create({
  artist: {
    width: moderateScale(96),
    alignItems: 'center',
    gap: moderateScale(8),
    paddingVertical: moderateScale(8),
  },
  name: { textAlign: 'center' },
});
