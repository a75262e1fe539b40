import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CommonStyle } from '../theme/CommonStyle';
import { Pager } from './Pager';
import { TabTitles } from './TabTitles';

interface TopTabsProps {
  tabs: { title: string; page: ReactNode }[];
  /** The place of the tab that is shown. */
  current: number;
  onChange: (index: number) => void;
  /** Called for a press alone, also on the title of the page that is shown. */
  onPress?: () => void;
  /** For a dark ground. */
  dark?: boolean;
}

/** Pages below a row of their titles, turned by a press or by a swipe. */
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
