import { type ReactNode, type Ref, useEffect, useMemo, useRef } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type ListRenderItem,
  type ListRenderItemInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  View,
} from 'react-native';

import type { PictureSource } from '../picture/ImageAssets';
import { PressArea } from '../press/PressArea';
import { EmptyState } from '../status/EmptyState';
import { Failure } from '../status/Failure';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { PullToRefresh } from './PullToRefresh';

type OwnDoing =
  | 'data'
  | 'onRefresh'
  | 'refreshing'
  | 'refreshControl'
  | 'onEndReached'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'onScroll'
  | 'ListEmptyComponent'
  | 'ListFooterComponent';

interface PagedListProps<Item> extends Omit<FlatListProps<Item>, OwnDoing> {
  /** null until the first page has come. */
  items: Item[] | null | undefined;
  hasMore?: boolean;
  /** The next page is loading. */
  growing?: boolean;
  loadMore?: () => unknown;
  refresh?: () => unknown;
  refreshing?: boolean;
  /** The last request failed. */
  failed?: boolean;
  failedText?: string;
  emptyText?: string;
  emptyPicture?: PictureSource;
  /** The size of the spinner below the last row while more rows load. */
  moreSign?: 'small' | 'large';
  /** Shown below the last row when there are no more pages, if the list has more than `endAfter` rows. */
  endText?: string;
  endAfter?: number;
  /** Empty space below the last row, for example for the tab bar. */
  spaceBelow?: number;
  /** For a dark background. */
  dark?: boolean;
  ref?: Ref<FlatList<Item>>;
}

/**
 * A list that loads more rows when the person scrolls to its end. Pass it the result of `useStoredList` or
 * `usePagedList`. Other properties are passed on to the `FlatList`.
 */
export function PagedList<Item>({
  items,
  hasMore = false,
  growing = false,
  loadMore = () => undefined,
  refresh,
  refreshing = false,
  failed = false,
  failedText = 'This list could not be loaded.',
  emptyText = 'No Data Found',
  emptyPicture,
  moreSign = 'large',
  endText,
  endAfter = 0,
  spaceBelow = 0,
  dark = false,
  onEndReachedThreshold = 0.9,
  contentContainerStyle,
  renderItem,
  ...list
}: PagedListProps<Item>) {
  const rows = items?.length ?? 0;
  const { onFooterLayout, ...growth } = useGrowth(
    rows,
    Math.max(0, Number(onEndReachedThreshold)),
    renderItem,
    () => hasMore && !growing && !failed && loadMore(),
  );

  const waiting = dark ? Colors.Common_White : Colors.Common_Red;
  const end = dark ? CommonStyle.fontRegular13Grey9999 : CommonStyle.fontRegular13Grey7070;
  const empty = () => {
    if (items) return <EmptyState dark={dark} text={emptyText} picture={emptyPicture} />;
    if (failed && !refreshing) return <Failure dark={dark} text={failedText} onRetry={refresh} />;
    return <ActivityIndicator color={waiting} style={styles.first} />;
  };
  const footer = () => {
    if (rows === 0) return null;
    if (hasMore && failed && !growing) {
      return (
        <PressArea onPress={loadMore}>
          <Text style={[styles.end, end]}>More could not be loaded. Try again</Text>
        </PressArea>
      );
    }
    if (hasMore) return <ActivityIndicator size={moreSign} color={waiting} />;
    return endText && rows > endAfter ? <Text style={[styles.end, end]}>{endText}</Text> : null;
  };

  return (
    <FlatList
      // Rows more than four screens away from the visible ones aren't kept.
      windowSize={9}
      onEndReachedThreshold={onEndReachedThreshold}
      keyboardShouldPersistTaps="handled"
      {...list}
      {...growth}
      data={items ?? []}
      refreshControl={
        refresh && (
          <PullToRefresh enabled={!!items} refreshing={refreshing && !!items} onRefresh={refresh} />
        )
      }
      ListEmptyComponent={empty()}
      ListFooterComponent={
        <View onLayout={onFooterLayout} style={{ paddingBottom: spaceBelow }}>
          {footer()}
        </View>
      }
      contentContainerStyle={[rows === 0 && styles.empty, contentContainerStyle]}
    />
  );
}

/**
 * Loads more rows while the end of the list is at most `near` screens away. FlatList reports its end only
 * once for each number of rows, which isn't enough if a page brings no new rows or the first page doesn't
 * fill the screen.
 */
function useGrowth<Item>(
  rows: number,
  near: number,
  renderItem: ListRenderItem<Item> | null | undefined,
  grow: () => unknown,
) {
  const reachedWith = useRef(0);
  const drawn = useRef(0);
  const height = useRef(0);
  const content = useRef(0);
  const footer = useRef(0);
  useEffect(() => {
    if (rows > 0 && reachedWith.current === rows) grow();
  });
  const reachEnd = () => {
    reachedWith.current = rows;
    grow();
  };
  /** Called when one of the two heights changes. In a browser they are 0 while the list is covered. */
  const measure = () => {
    // The rows are drawn a few at a time. The height is final only when all of them have been drawn.
    const isWhole = content.current > 0 && drawn.current >= rows;
    if (isWhole && content.current <= height.current * (1 + near)) reachEnd();
  };
  return {
    renderItem: useMemo(() => {
      const draw = oncePerItem(renderItem);
      return (row: ListRenderItemInfo<Item>) => {
        drawn.current = Math.max(drawn.current, row.index + 1);
        return draw(row);
      };
    }, [renderItem]),
    onEndReached: reachEnd,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      height.current = nativeEvent.layout.height;
      measure();
    },
    onContentSizeChange: (_width: number, size: number) => {
      content.current = rows > 0 ? size : 0;
      measure();
    },
    onFooterLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      footer.current = nativeEvent.layout.height;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
      const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (below <= footer.current) reachEnd();
    },
  };
}

/** Returns the same element for the same item, so that React doesn't draw all rows again during scrolling. */
function oncePerItem<Item>(renderItem: ListRenderItem<Item> | null | undefined) {
  const rows = new Map<number, { item: Item; element: ReactNode }>();
  return (row: ListRenderItemInfo<Item>) => {
    const before = rows.get(row.index);
    if (before?.item === row.item) return before.element;
    const element = renderItem?.(row) ?? null;
    rows.set(row.index, { item: row.item, element });
    return element;
  };
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1 },
  first: { flexGrow: 1, padding: moderateScale(30) },
  end: {
    padding: moderateScale(18),
    textAlign: 'center',
  },
});
