/*
 * Draws the caller's items side by side, with fixed gaps and margins. The caller supplies only the
 * data, the keys and the drawing of a card.
 */
import { useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import { useMouseScroll } from './useMouseScroll';

/** A row of cards that scrolls sideways. */
export function CommonFlatlist<Item>(
  props: Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'>,
) {
  // Shared by the FlatList, which fills it, and `useMouseScroll`, which gets the list through it.
  const list = useRef<FlatList<Item>>(null);
  useMouseScroll(list);
  return (
    <FlatList
      {...props}
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      ItemSeparatorComponent={Gap}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

/**
 * Stands outside the component so that it stays the same component type at each render. FlatList
 * puts it only between cards, so three cards have two gaps.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * `flexGrow: 0` keeps the row from taking the spare height of its parent, as a scroll view
 * otherwise would.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: moderateScale(5) },
  cards: { paddingHorizontal: moderateScale(15) },
  gap: { width: moderateScale(12) },
});
