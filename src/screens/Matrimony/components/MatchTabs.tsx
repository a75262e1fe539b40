/*
 * Draws a row of tabs that scrolls sideways and marks the current one. The component keeps no
 * selection itself: a press calls `onChange`, and the mark moves when the caller passes another
 * `current`. `useTabAtStart` gets the current title, the scroll view and the layout of each tab.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { TAB_EDGE, useTabAtStart } from '@/components/list/useTabAtStart';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';

/**
 * `current` must be one of the objects in `tabs`, since they are compared by identity; an equal
 * copy would leave all tabs unmarked. Titles must be unique, because they are the React keys and
 * the names under which layouts are noted.
 */
interface MatchTabsProps<Tab> {
  tabs: readonly Tab[];
  current: Tab;
  onChange: (tab: Tab) => void;
}

/** Tabs as a row of pills, one for each list of people. */
export function MatchTabs<Tab extends { title: string }>({
  tabs,
  current,
  onChange,
}: MatchTabsProps<Tab>) {
  const { strip, noteTab } = useTabAtStart(current.title);
  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {tabs.map((tab) => (
        <PressArea
          key={tab.title}
          role="tab"
          aria-selected={tab === current}
          onLayout={noteTab(tab.title)}
          onPress={() => onChange(tab)}
          style={[styles.tab, tab === current && styles.selected]}
        >
          <Text
            style={tab === current ? CommonStyle.fontMedium13White : CommonStyle.fontMedium13Grey}
          >
            {tab.title}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows and shrinks by default. Both are turned off for the strip, or it would
 * share the free height of the page with the list below.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  tabs: {
    gap: moderateScale(8),
    paddingHorizontal: TAB_EDGE,
    paddingTop: moderateScale(18),
    paddingBottom: moderateScale(4),
  },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: moderateScale(18),
    borderRadius: 22,
    backgroundColor: Colors.BUTTON_BG,
  },
  selected: { backgroundColor: Colors.Common_Red },
});
