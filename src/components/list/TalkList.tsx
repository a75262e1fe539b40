import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';

export interface TalkListProps<Item> {
  /** The newest first. */
  items: Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** What screen readers call the list. */
  label: string;
  /** The oldest of the items is near. */
  onOldest: () => void;
  ref?: Ref<TalkListHandle>;
}

export interface TalkListHandle {
  /** Jumps there: what comes or gets its height on the way would end a glide too early. */
  showNewest: () => void;
}

/** What comes while an older item is read doesn't push that away. */
const STAYS = { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

/** A list that begins with its newest item at the lower edge, and grows upwards as it is read. */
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
