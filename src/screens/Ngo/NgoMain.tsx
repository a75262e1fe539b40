/*
 * Loads two things side by side: the dashboard with its banner and list, and the member's own
 * NGOs. The second result shapes much of the page: it decides the first header icon and yields the
 * owner id that is handed on whenever an NGO, the full list or the search is opened. The content
 * therefore waits until both are settled, though a failure to load the own NGOs doesn't block it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Pager } from '@/components/list/Pager';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { open } from '@/navigation/open';

import { NgoCard } from './components/NgoCard';
import { DASHBOARD, openNgo, OWN_NGOS } from './data';

/** The home of the NGOs. From here members open their own NGOs, or register a first one. */
export function NgoMain() {
  const dashboard = useLoad(DASHBOARD, { onFocus: true });
  const own = useLoad(OWN_NGOS, { onFocus: true });
  // The first own NGO is enough, as all of them belong to the same member. The id is '' for a
  // member without NGOs, but also while they are loading or after that failed; `isSettled` tells
  // the loading apart.
  const ownerId = own.data?.[0]?.user_id ?? '';
  /** As long as this is false, the app doesn't know which NGOs are the member's own. */
  const isSettled = own.data !== null || own.failed;
  // Both are loaded again at once, for a pull as well as for a retry, so that the dashboard and
  // the owner id stay in step.
  const reload = () => Promise.all([dashboard.reload(), own.reload()]);

  // No data and an empty list both lead to "Register an NGO". While the own NGOs are loading this
  // icon is busy, since the member may turn out to have some. After a failure it is usable again.
  const ownNgos = own.data?.length
    ? {
        label: 'My NGOs',
        picture: ImageAssets.boxWhite,
        onPress: () => open('NgoRegisterByMe', { data: own.data ?? [] }),
      }
    : {
        label: 'Register an NGO',
        picture: ImageAssets.addWhite1,
        busy: !isSettled,
        onPress: () => open('NgoRegistration'),
      };
  const icons = [
    ownNgos,
    {
      label: 'Donate',
      picture: ImageAssets.donateWhite,
      onPress: () => showToast('Coming soon.'),
    },
    {
      label: 'Search',
      picture: ImageAssets.search,
      // The search has to know which of the found NGOs are the member's own.
      busy: !isSettled,
      onPress: () => open('NgoSearch', { data: ownerId }),
    },
  ];

  // `Loaded` gets null until the own NGOs are settled, even if the dashboard came first. Otherwise
  // a card could be pressed while `ownerId` is still '', and the member's own NGO would be opened
  // without the id that marks it as theirs. Pulling is enabled only once there is a dashboard to
  // refresh.
  return (
    <Page header={<MainModuleHeader title="NGO's" icons={icons} />}>
      <ScrollView
        refreshControl={
          <PullToRefresh
            enabled={dashboard.data !== null}
            refreshing={dashboard.refreshing}
            onRefresh={reload}
          />
        }
        contentContainerStyle={styles.page}
      >
        <Loaded
          value={isSettled ? dashboard.data : null}
          failed={dashboard.failed}
          failedText="The NGOs could not be loaded."
          onRetry={reload}
        >
          {({ banner, ngo_list }) => (
            <>
              {banner.length > 0 && (
                <Pager
                  pages={banner}
                  keyOf={({ id }) => String(id)}
                  renderPage={(ngo) => (
                    <NgoCard ngo={ngo} look="wide" onPress={() => openNgo(ngo, ownerId)} />
                  )}
                  turnsAfter={4}
                  dots="red"
                  dotsStyle={styles.dots}
                />
              )}
              <Picture
                source={ImageAssets.donationimg}
                style={[styles.donation, banner.length === 0 && styles.first]}
              />
              {ngo_list.length > 0 && (
                <View>
                  <SectionTitle
                    title="NGO's"
                    more="View all"
                    onMore={() => open('NgoViewAll', { data: ownerId })}
                  />
                  <CommonFlatlist
                    data={ngo_list}
                    keyExtractor={({ id }) => String(id)}
                    renderItem={({ item }) => (
                      <NgoCard ngo={item} look="small" onPress={() => openNgo(item, ownerId)} />
                    )}
                  />
                </View>
              )}
            </>
          )}
        </Loaded>
      </ScrollView>
    </Page>
  );
}

/**
 * `first` stands in for the space above the donation picture when there is no banner. That picture
 * is 150 high on a window 360 wide.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(24) },
  dots: {
    justifyContent: 'flex-end',
    paddingHorizontal: moderateScale(15),
    paddingBottom: moderateScale(12),
  },
  donation: {
    height: width / 2.4,
    marginHorizontal: moderateScale(15),
    borderRadius: moderateScale(12),
  },
  first: { marginTop: moderateScale(15) },
});
