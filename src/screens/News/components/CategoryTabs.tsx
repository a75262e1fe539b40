/*
 * Draws the categories as a horizontal strip of tabs and reports a pressed one through onChange.
 * It keeps no selection of its own, so the caller has to pass the new category back as current.
 * Tabs are identified by the category name: useTabAtStart gets the current name, and each tab
 * notes its layout under its own.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { TAB_EDGE, useTabAtStart } from '@/components/list/useTabAtStart';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { NewsCategory } from '@/core/records/news';

interface CategoryTabsProps {
  categories: NewsCategory[];
  current: NewsCategory;
  onChange: (category: NewsCategory) => void;
}

/** The categories as tabs. */
export function CategoryTabs({ categories, current, onChange }: CategoryTabsProps) {
  const { strip, noteTab } = useTabAtStart(current.category_name);
  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {categories.map((category) => {
        // Compares names and not objects, since a category that came from the search needn't be
        // the same object as the one in this list. The names have to be distinct, or two tabs
        // would be marked as current.
        const isCurrent = category.category_name === current.category_name;
        return (
          <PressArea
            key={category.id}
            role="tab"
            aria-selected={isCurrent}
            onLayout={noteTab(category.category_name)}
            onPress={() => onChange(category)}
            style={[styles.tab, isCurrent && styles.current]}
          >
            <Text style={[CommonStyle.fontMedium15, isCurrent ? styles.red : styles.grey]}>
              {category.category_name}
            </Text>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default, so flexGrow 0 keeps the strip from taking the height of the page.
 * Each tab has a border of 3 that is transparent until the tab is current, so the labels don't
 * shift when the selection changes.
 */
const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  tabs: { gap: moderateScale(22), paddingTop: moderateScale(6), paddingHorizontal: TAB_EDGE },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: Colors.Common_Red },
  red: { color: Colors.Common_Red },
  grey: { color: Colors.PhotoBorderColor },
});
