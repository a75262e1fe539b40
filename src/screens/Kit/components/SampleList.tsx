/*
 * Feeds a paged list with numbered rows made on the spot, using a timer in place of a request. The
 * length of the list is the only record of progress: it gives the next ids and tells whether more
 * can be loaded.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Avatar } from '@/components/picture/Avatar';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

const PAGE = 20;
const LAST = 60;
/**
 * Ids follow on from `start`: page(20) gives 21 to 40.
 */
const page = (start: number) =>
  Array.from({ length: PAGE }, (_, index) => ({ id: start + index + 1 }));

/** Three pages of rows. Each page takes a moment to load. */
export function SampleList() {
  const [items, setItems] = useState(page(0));
  const loadMore = () => {
    setTimeout(() => {
      // Reads the list when the timer fires, not when loading began. Two overlapping loads
      // therefore append 21 to 40 and then 41 to 60 instead of repeating ids, and a load that
      // fires at 60 rows changes nothing.
      setItems((now) => (now.length < LAST ? [...now, ...page(now.length)] : now));
    }, 800);
  };

  return (
    <PagedList
      items={items}
      hasMore={items.length < LAST}
      loadMore={loadMore}
      refresh={() => setItems(page(0))}
      endText="No more data at the moment"
      renderItem={({ item }) => (
        <View style={styles.row}>
          <Avatar source={null} size={36} />
          <Text style={CommonStyle.fontRegular14Grey}>Row {item.id}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    ...inRow(12),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(15),
  },
});
