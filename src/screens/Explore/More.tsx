/*
 * Renders the menu as one scrolling page. Its rows come from the lists quickLinks, miniApps and
 * appRows, and a press hands the whole entry to openEntry, which starts the entry's fetches and
 * opens its route. Two rows work differently: the profile row opens the profile by itself, and
 * Logout sets state here, which puts a question over the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStore } from '@/core/store/Store';
import { useTabBar } from '@/navigation/useTabBar';
import { LogoutQuestion } from '@/shared/account/LogoutQuestion';

import { AppRow } from './components/AppRow';
import { MiniAppRow } from './components/MiniAppRow';
import { ProfileRow } from './components/ProfileRow';
import { QuickLink } from './components/QuickLink';
import { prepareMiniApps } from './data';
import { appRows, miniApps, openEntry, quickLinks } from './entries';

/** The Explore menu. It leads to everything that has no tab of its own. */
export function More() {
  // Undefined until the store holds a profile. The profile row is left out until then and appears
  // when the store changes.
  const profile = useStore((state) => state.globalReducer.myProfileData?.profile);
  const [leaving, setLeaving] = useState(false);
  useTabBar('hidden');
  // The empty dependency list keeps the callback the same between renders, so the data is prepared
  // when the screen gains focus and not after each render. A focus effect may return only a
  // cleanup function, so void drops the promise.
  useFocusEffect(useCallback(() => void prepareMiniApps(), []));

  // The rows of appRows have their label as key, because two of them share the route CmsPage. The
  // other two lists use the route, which must stay unique within each of them.
  return (
    <Page title="Explore">
      <ScrollView>
        {profile && <ProfileRow profile={profile} />}

        <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
          Quick Links
        </Text>
        <View style={styles.quickLinks}>
          {quickLinks.map((link) => (
            <QuickLink key={link.route} {...link} onPress={() => openEntry(link)} />
          ))}
        </View>

        {miniApps.map((app) => (
          <MiniAppRow key={app.route} {...app} onPress={() => openEntry(app)} />
        ))}

        <View style={styles.appRows}>
          {appRows.map((row) => (
            <AppRow key={row.label} {...row} onPress={() => openEntry(row)} />
          ))}
          <AppRow
            label="Logout"
            picture={Pictures.explorelogout}
            onPress={() => setLeaving(true)}
          />
        </View>
      </ScrollView>
      {leaving && <LogoutQuestion onCancel={() => setLeaving(false)} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: moderateScale(18), marginHorizontal: moderateScale(18) },
  quickLinks: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: moderateScale(16),
    paddingVertical: moderateScale(16),
    paddingHorizontal: moderateScale(8),
  },
  appRows: { paddingVertical: moderateScale(14) },
});
