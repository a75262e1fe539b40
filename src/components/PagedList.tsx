import { type Ref, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  StyleSheet,
  Text,
  View,
} from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { EmptyState } from './EmptyState';
import type { PictureSource } from './ImageAssets';
import { PressArea } from './PressArea';
import { PullToRefresh } from './PullToRefresh';
import { moderateScale } from './ScreenSizing';

type OwnDoing =
  | 'data'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'onEndReached'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

interface PagedListProps<Item> extends Omit<FlatListProps<Item>, OwnDoing> {
  /** null until the first page has come. */
  items: Item[] | null | undefined;
  hasMore?: boolean;
  loadMore?: () => void;
  refresh?: () => unknown;
  /** Left out, the sign of refreshing goes after half a second, whatever the answer. */
  refreshing?: boolean;
  /** The last try brought nothing. */
  failed?: boolean;
  emptyText?: string;
  emptyPicture?: PictureSource;
  /** How large the sign is that more rows are coming. */
  moreSign?: 'small' | 'large';
  /** Below the last row, once a list longer than `endAfter` has been read to its end. */
  endText?: string;
  endAfter?: number;
  /** Room below the last row, such as for the tab bar. */
  spaceBelow?: number;
  ref?: Ref<FlatList<Item>>;
}

/**
 * A list that grows as it is read. It takes what `usePagedList` gives, or the same from the store; all
 * else goes to the list itself.
 */
export function PagedList<Item>({
  items,
  hasMore = false,
  loadMore = () => undefined,
  refresh,
  refreshing,
  failed = false,
  emptyText = 'No Data Found',
  emptyPicture,
  moreSign = 'large',
  endText,
  endAfter = 0,
  spaceBelow = 0,
  contentContainerStyle,
  ...list
}: PagedListProps<Item>) {
  const [waiting, showWaiting] = useWaitingSign();
  const busy = refreshing ?? waiting;
  const rows = items?.length ?? 0;
  const start = () => {
    showWaiting();
    refresh?.();
  };
  const retryMore = () => {
    showWaiting();
    loadMore();
  };

  const empty = () => {
    if (items) return <EmptyState text={emptyText} picture={emptyPicture} />;
    if (failed && !busy) {
      const again = refresh && { text: 'Try again', onPress: start };
      return <EmptyState text="This list could not be loaded." action={again} />;
    }
    return <ActivityIndicator color={Colors.Common_Red} style={styles.first} />;
  };
  const footer = () => {
    if (rows === 0) return null;
    if (hasMore && failed && !waiting) {
      return (
        <PressArea onPress={retryMore}>
          <Text style={styles.end}>More could not be loaded. Try again</Text>
        </PressArea>
      );
    }
    if (hasMore) return <ActivityIndicator size={moreSign} color={Colors.Common_Red} />;
    return endText && rows > endAfter ? <Text style={styles.end}>{endText}</Text> : null;
  };

  return (
    <FlatList
      onEndReachedThreshold={0.9}
      keyboardShouldPersistTaps="handled"
      {...list}
      data={items ?? []}
      onEndReached={() => hasMore && !failed && loadMore()}
      refreshControl={
        refresh && (
          <PullToRefresh enabled={!!items} refreshing={busy && !!items} onRefresh={start} />
        )
      }
      ListEmptyComponent={empty()}
      ListFooterComponent={<View style={{ paddingBottom: spaceBelow }}>{footer()}</View>}
      contentContainerStyle={[rows === 0 && styles.empty, contentContainerStyle]}
    />
  );
}

const SIGN_STAYS = 500;

function useWaitingSign() {
  const [shown, setShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const show = () => {
    clearTimeout(timer.current);
    setShown(true);
    timer.current = setTimeout(() => setShown(false), SIGN_STAYS);
  };
  return [shown, show] as const;
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  first: { flexGrow: 1, padding: moderateScale(30) },
  end: {
    ...CommonStyle.fontRegular13Grey9999,
    padding: moderateScale(18),
    textAlign: 'center',
  },
});
