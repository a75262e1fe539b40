import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';

export interface TalkListProps<Item> {
  /** The items, the newest first. */
  items: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** The name of the list for screen readers. */
  label: string;
  /** Called when the person has almost scrolled to the oldest item. Load older ones then. */
  onOldest: () => void;
  ref?: Ref<TalkListHandle>;
}

export interface TalkListHandle {
  /** Scrolls to the newest item without an animation, which new items could stop too early. */
  showNewest: () => void;
}

/** Keeps the visible items in place when a new one arrives. */
const STAYS = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

/** The list of a conversation. The newest item is at the bottom; older ones load while scrolling up. */
export function TalkList<Item>({
  items,
  keyOf,
  renderItem,
  label,
  onOldest,
  ref,
}: TalkListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(ref, () => ({
    showNewest: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
  }));
  return (
    <FlatList
      ref={list}
      inverted
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      aria-label={label}
      onEndReached={onOldest}
      onEndReachedThreshold={2}
      initialNumToRender={14}
      maxToRenderPerBatch={12}
      windowSize={15}
      maintainVisibleContentPosition={STAYS}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: moderateScale(8) } });
