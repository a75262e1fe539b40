import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CommonStyle } from '../theme/CommonStyle';
import { Pager } from './Pager';
import { TabTitles } from './TabTitles';

interface TopTabsProps {
  tabs: { title: string; page: ReactNode }[];
  /** The index of the selected tab. */
  current: number;
  onChange: (index: number) => void;
  /** Called when a title is pressed, even that of the selected tab. Not called by a swipe. */
  onPress?: () => void;
  /** For a dark background. */
  dark?: boolean;
}

/** Tabs with their pages. The person changes the page by a press on its title or by a swipe. */
export const TopTabs = ({ tabs, current, onChange, onPress, dark }: TopTabsProps) => (
  <View style={CommonStyle.displayFlex}>
    <TabTitles
      dark={dark}
      titles={tabs.map(({ title }) => title)}
      current={current}
      onPress={(index) => {
        onPress?.();
        onChange(index);
      }}
    />
    <Pager
      pages={tabs}
      renderPage={({ page }) => page}
      page={current}
      onPage={onChange}
      jumps
      style={CommonStyle.displayFlex}
    />
  </View>
);
