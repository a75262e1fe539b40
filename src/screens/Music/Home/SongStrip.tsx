import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { artistsOf } from '@/core/data/songs';
import { useLatest } from '@/core/hooks/useLatest';
import type { MusicAlbum } from '@/core/records/music';

import { Cover } from '../components/Cover';

interface SongStripProps<Item extends MusicAlbum> {
  title: string;
  /** The text of the button that opens the whole list. */
  more: string;
  onMore: () => void;
  /** Songs or albums. Only the first ones are shown. */
  items: Item[] | null | undefined;
  onPress: (item: Item, index: number) => void;
}

const SHOWN = 10;

/** A row of covers on the music home. Without items, it isn't shown. */
export function SongStrip<Item extends MusicAlbum>(props: SongStripProps<Item>) {
  const { title, more, onMore, items, onPress } = props;
  const press = useLatest(onPress);
  // Each list that arrives draws the whole page again, and this many covers take a while on a slow phone.
  const covers = useMemo(
    () => (
      <CommonFlatlist
        data={items?.slice(0, SHOWN)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <PressArea onPress={() => press.current(item, index)} style={styles.card}>
            <Cover image={item.image} size={150} />
            <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium14White}>
              {item.name}
            </Text>
            <Text numberOfLines={linesOf(1)} style={CommonStyle.fontRegular12Grey9999}>
              {artistsOf(item)}
            </Text>
          </PressArea>
        )}
      />
    ),
    [items, press],
  );
  if (!items?.length) return null;
  return (
    <View>
      <View style={styles.head}>
        <Text role="heading" style={[CommonStyle.fontMedium20White, styles.title]}>
          {title}
        </Text>
        <PressArea label={`${more}: ${title}`} onPress={onMore} style={styles.more}>
          <Text style={styles.moreText}>{more}</Text>
        </PressArea>
      </View>
      {covers}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    ...inRow(10),
    paddingLeft: moderateScale(15),
    paddingTop: moderateScale(14),
  },
  title: { flex: 1 },
  more: { minHeight: 44, justifyContent: 'center', paddingHorizontal: moderateScale(15) },
  moreText: { ...CommonStyle.fontRegular13White, color: Colors.GREYCCCC },
  card: { width: moderateScale(150), gap: moderateScale(4) },
});
