import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { Page } from '@/components/Page';
import { PressArea } from '@/components/PressArea';
import { SearchHeader } from '@/components/SearchHeader';
import { moderateScale } from '@/components/ScreenSizing';

import { GetReferralList } from '../data';
import { HowItWorksSection } from './components/HowItWorksSection';
import { MyReferralsTab } from './components/MyReferralsTab';

const TABS = ['How It Works', 'My Referrals'] as const;

/** The referral programme: the member's code to hand on, and who has registered with it. */
export function Referrals() {
  const [tab, setTab] = useState<(typeof TABS)[number]>('How It Works');
  const [search, setSearch] = useState('');

  const load = useCallback(
    () => GetReferralList({ page: 1, search: search || undefined }),
    [search],
  );
  useEffect(() => void load(), [load]);

  const searchFor = (text: string) => {
    setSearch(text);
    if (text) setTab('My Referrals');
  };

  return (
    <Page header={<SearchHeader title="Referrals" search={search} onSearch={searchFor} />}>
      <View role="tablist" style={styles.tabs}>
        {TABS.map((name) => (
          <PressArea
            key={name}
            role="tab"
            aria-selected={name === tab}
            onPress={() => setTab(name)}
            style={[styles.tab, name === tab && styles.current]}
          >
            <Text style={[CommonStyle.fontMedium14Grey9999, name === tab && { color: Colors.RED }]}>
              {name}
            </Text>
          </PressArea>
        ))}
      </View>
      {tab === 'How It Works' ? <HowItWorksSection /> : <MyReferralsTab onRefresh={load} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.LineGreyColor,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: moderateScale(16),
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: Colors.RED },
});
