/*
 * Shows one NGO under a cover picture and three tab titles. The route brings a short record and a
 * `type`; only the id and the name of that record are used, and the full record is loaded with the
 * id. The loaded NGO then goes to the component of the chosen tab, together with the flag that
 * also decides which button the header has.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { TabTitles } from '@/components/list/TabTitles';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { OurWork, ReachUs, WhoWeAre } from './components/DetailPages';
import { detailsOf, pictureOf } from './data';

/**
 * The chosen tab is kept as an index into this list, so the order here is both the order of the
 * titles and the link to the contents. A further tab needs just one more entry, whose component
 * accepts `ngo` and `isOwn`.
 */
const tabs = [
  { title: 'Who are we', Content: WhoWeAre },
  { title: 'Our Work', Content: OurWork },
  { title: 'Reach us out', Content: ReachUs },
];

/** An NGO in three tabs. Its owner can edit it; others will be able to donate. */
export function NgoDetails({ route }: ScreenProps<'NgoDetails'>) {
  const { ngoDetails, type } = route.params;
  // `NgoRegisterByMe` opens this page with type 0. With any other value the header offers "Give"
  // instead of "Edit".
  const isOwn = type === 0;
  const { data, failed, refreshing, reload } = useLoad(detailsOf(ngoDetails.id), { onFocus: true });
  const [tab, showTab] = useState(0);
  // The capital letter matters, since JSX takes a lower-case tag for a built-in element. Index 1
  // gives `OurWork`. A change of tab swaps the component type, so React drops whatever state the
  // former tab held.
  const { Content } = tabs[tab];

  // Until the full record is there, the title comes from the route, so the header has a name from
  // the first render.
  return (
    <Page
      title={data?.name ?? ngoDetails.name}
      actions={
        isOwn ? (
          <HeaderIcon
            label="Edit"
            picture={ImageAssets.editIcon}
            onPress={() => open('NgoEditMyDetails', { data: ngoDetails.id })}
          />
        ) : (
          <HeaderIcon
            label="Give"
            picture={ImageAssets.donateWhite}
            onPress={() => showToast('Coming Soon')}
          />
        )
      }
    >
      <Loaded
        value={data}
        failed={failed}
        failedText="This NGO could not be loaded."
        onRetry={reload}
      >
        {(ngo) => (
          <ScrollView
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
            contentContainerStyle={styles.page}
          >
            <Picture
              source={pictureOf(ngo)}
              placeholder={ImageAssets.dummyWallpaper}
              priority="high"
              style={styles.cover}
            />
            <TabTitles
              titles={tabs.map(({ title }) => title)}
              current={tab}
              onPress={showTab}
              raised
            />
            <Content ngo={ngo} isOwn={isOwn} />
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

/**
 * The cover has a ratio of 3 to 2: a window 390 wide gives a height of 260.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: moderateScale(24) },
  cover: { width, height: width / 1.5 },
});
