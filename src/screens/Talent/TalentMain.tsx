/*
 * Shows the landing page for talents: a banner, a strip of recent uploads, a card that invites to
 * upload, and a strip of star talents. One request feeds both strips and the banner. `Loaded`
 * draws the banner and the recent uploads, while the star strip below the upload card tests the
 * same `data` by itself. A tap on a strip's card goes through `useTalentOpening`, which waits for
 * the view to be counted before it navigates, but the header icons navigate directly.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { MediaCard } from '@/components/media/MediaCard';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { SectionTitle } from '@/components/page/SectionTitle';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { Fact } from '@/components/text/Fact';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type Talent, talentHome } from '@/core/records/talent';
import { open } from '@/navigation/open';

import { BannerCard } from './components/BannerCard';
import { UploadCard } from './components/UploadCard';
import { pictureOf, useTalentOpening } from './data';

const ways = [
  { picture: ImageAssets.addWhite1, label: 'Upload', route: 'TalentContentUpload' },
  { picture: ImageAssets.search, label: 'Search', route: 'TalentSearch' },
] as const;

/** The songs and videos with which members show their talents. */
export function TalentMain() {
  // `data` can be null, so pulling down is enabled only once there is something to refresh. Until
  // then `reload` is offered through the retry of `Loaded`.
  const { data, failed, refreshing, reload } = useLoad(
    { path: ApiList.GETDASHBOARDTALENT, reads: talentHome, quiet: 'refusals' },
    { onFocus: true },
  );
  const openTalent = useTalentOpening();
  // `route` is split off here, so an icon receives just its picture, label and press handler.
  const icons = ways.map(({ route, ...icon }) => ({ ...icon, onPress: () => open(route) }));
  // This is a function called during rendering, not a component. A component declared in here
  // would have a new identity at each render, and React would then mount its list again and lose
  // the scroll position.
  const strip = (talents: Talent[]) => (
    <CommonFlatlist
      data={talents}
      keyExtractor={({ media_id }) => String(media_id)}
      renderItem={({ item }) => (
        <MediaCard
          light
          source={pictureOf(item)}
          title={item.title}
          text={item.full_name}
          onPress={() => openTalent(item)}
        />
      )}
    />
  );
  // The upload card stands outside `Loaded`, so it is there with or without data. The headings are
  // tied to the length of their lists, so an empty list leaves no lone heading.
  return (
    <Page header={<MainModuleHeader title="Explore your Talent" icons={icons} />}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <PullToRefresh enabled={data !== null} refreshing={refreshing} onRefresh={reload} />
        }
      >
        <Loaded value={data} failed={failed} onRetry={reload}>
          {({ banner, recent }) => (
            <>
              {!!banner?.talent_type && <BannerCard talent={banner} />}
              {recent.length > 0 && (
                <>
                  <View role="heading" style={styles.title}>
                    <Fact
                      icon={ImageAssets.trendingFire}
                      size={20}
                      color={Colors.DOT_RED}
                      textStyle={CommonStyle.fontMedium18Grey}
                    >
                      Recently Uploaded
                    </Fact>
                  </View>
                  {strip(recent)}
                </>
              )}
            </>
          )}
        </Loaded>
        {/* Without the lists it is at the lower end of the page, so that they hardly move it. */}
        <UploadCard />
        {data && data.star.length > 0 && (
          <>
            <SectionTitle
              title="Star Talent"
              more="View all"
              onMore={() => open('TalentStarViewAll')}
            />
            {strip(data.star)}
          </>
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: moderateScale(30) },
  title: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: moderateScale(8),
    paddingHorizontal: moderateScale(15),
  },
});
