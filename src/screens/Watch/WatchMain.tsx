/*
 * Loads the banners and both shelves of the start page with one request. `Loaded` surrounds the
 * banners and the trending videos, while the upload card and the latest videos stand below it and
 * check the result themselves. The icons in the header open the screens for searching, downloads
 * and uploads.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { Pager } from '@/components/list/Pager';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { type WatchContent, watchHome } from '@/core/records/watch';
import { open } from '@/navigation/open';

import { BannerSlide } from './components/BannerSlide';
import { ShelfTitle } from './components/ShelfTitle';
import { UploadCard } from './components/UploadCard';
import { VideoCard } from './components/VideoCard';

/**
 * `as const` keeps the routes as literal types, so that `open` accepts them as names of screens.
 */
const ways = [
  { picture: ImageAssets.search, label: 'Search', route: 'WatchSearch' },
  { picture: ImageAssets.downloadWhite, label: 'My Downloads', route: 'WatchMyDownloads' },
  { picture: ImageAssets.addWhite1, label: 'Upload', route: 'WatchSelectTestmonial' },
  { picture: ImageAssets.myDetailsWhite, label: 'My Uploads', route: 'WatchMyUploadedVideos' },
] as const;

/** The films and series of the community. */
export function WatchMain() {
  // As long as `data` is null, pulling to refresh is off and the latest videos are left out. The
  // upload card appears after a failure as well, so a member can upload even if the lists can't be
  // loaded.
  const { data, failed, refreshing, reload } = useLoad(
    { path: ApiList.WATCH_OTT, reads: watchHome, quiet: 'refusals' },
    { onFocus: true },
  );
  // Takes the route out of each entry and puts a press handler in its place; picture and label are
  // passed on unchanged.
  const icons = ways.map(({ route, ...icon }) => ({ ...icon, onPress: () => open(route) }));
  return (
    <Page dark header={<MainModuleHeader title="True stories" icons={icons} />}>
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={
          <PullToRefresh enabled={data !== null} refreshing={refreshing} onRefresh={reload} />
        }
      >
        <Loaded dark value={data} failed={failed} onRetry={reload}>
          {({ banner, trending }) => (
            <>
              {banner.length > 0 && (
                <Pager
                  pages={banner}
                  keyOf={({ media_id }) => String(media_id)}
                  renderPage={(content) => <BannerSlide content={content} />}
                  turnsAfter={4}
                  dots="red"
                  dotsStyle={styles.dots}
                />
              )}
              <Shelf title="Trending" contents={trending} />
            </>
          )}
        </Loaded>
        {/* While the lists load, nothing is shown that they would push down. */}
        {(data || failed) && <UploadCard />}
        {data && <Shelf title="Latest Uploaded" contents={data.latest} />}
      </ScrollView>
    </Page>
  );
}

/**
 * `contents` may be empty, in which case the title isn't shown either.
 */
interface ShelfProps {
  title: string;
  contents: WatchContent[];
}

/**
 * Gives `false` for an empty list, which React renders as nothing. The comparison with 0 matters:
 * `contents.length &&` would give the number 0, which React Native can't show outside a `Text`.
 * The ids are keys within one shelf, so the same video may appear in both shelves.
 */
const Shelf = ({ title, contents }: ShelfProps) =>
  contents.length > 0 && (
    <>
      <ShelfTitle>{title}</ShelfTitle>
      <CommonFlatlist
        data={contents}
        keyExtractor={({ media_id }) => String(media_id)}
        renderItem={({ item }) => <VideoCard content={item} />}
      />
    </>
  );

/**
 * `flexGrow` lets short content fill the height of the page. The dots are taken out of the layout
 * and lie over the banner, so they add no height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: moderateScale(30) },
  dots: { position: 'absolute', right: moderateScale(15), bottom: moderateScale(22) },
});
