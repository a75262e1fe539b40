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
    <View role="tablist" style={[styles.titles, dark && styles.dark]}>
      {tabs.map(({ title }, index) => (
        <PressArea
          key={index}
          role="tab"
          aria-selected={index === current}
          onPress={() => {
            onPress?.();
            onChange(index);
          }}
          style={[styles.title, index === current && styles.selected]}
        >
          <Text
            style={[
              index === current ? CommonStyle.fontMedium13Grey : CommonStyle.fontMedium13Grey9999,
              dark && index === current && styles.white,
              styles.text,
            ]}
          >
            {title}
          </Text>
        </PressArea>
      ))}
    </View>
    <TabTitles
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

const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  dark: { borderBottomColor: Colors.White_Opacity_10 },
  white: { color: Colors.Common_White },
  title: {
    flex: 1,
    minHeight: moderateScale(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: 2,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  text: { textAlign: 'center' },
  selected: { borderBottomColor: Colors.Common_Red },
});
