/*
 * Shows the member's uploads in two tabs, which are filled from one request. Each entry of `tabs`
 * names the list that it takes from the answer, and `tab` holds the position of the open one.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';

import { TopTabs } from '@/components/list/TopTabs';
import { MediaRow } from '@/components/media/MediaRow';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { lengthLabel } from '@/components/text/playingTime';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { watchUploads } from '@/core/records/watch';

import { stillOf, watchVideo } from './data';

/**
 * `list` has to be a key of the loaded record, and the order here is the order of the tabs.
 */
const tabs = [
  { title: 'Pending', list: 'pending' },
  { title: 'Approved', list: 'approved' },
] as const;

/** The videos that the member has uploaded, approved or not. */
export function WatchMyUploadedVideos() {
  // Starts with 0, the pending videos.
  const [tab, showTab] = useState(0);
  const { data, failed, reload } = useLoad(
    { path: ApiList.GETUPLOADED, reads: watchUploads, quiet: 'refusals' },
    { onFocus: true },
  );
  // Without data the value is undefined, whereas a list without uploads is an empty array; this
  // lets `Loaded` tell the two cases apart. Both pages share `failed` and `reload`, so trying
  // again in one tab loads the lists of both.
  const pages = tabs.map(({ title, list }) => ({
    title,
    page: (
      <Loaded
        dark
        value={data?.[list]}
        failed={failed}
        onRetry={reload}
        emptyText="You haven't uploaded anything yet"
        emptyPicture={ImageAssets.box}
      >
        {(contents) => (
          <FlatList
            data={contents}
            keyExtractor={({ media_id }) => String(media_id)}
            renderItem={({ item }) => (
              <MediaRow
                source={stillOf(item)}
                title={item.main_title}
                detail={lengthLabel(item.length)}
                onPress={() => watchVideo(item)}
              />
            )}
          />
        )}
      </Loaded>
    ),
  }));
  return (
    <Page dark header={<MainModuleHeader title="My Uploaded Videos" />}>
      <TopTabs dark tabs={pages} current={tab} onChange={showTab} />
    </Page>
  );
}
