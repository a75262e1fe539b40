/*
 * Lists the star talents on a page of their own. `useLoad` fetches them, `Loaded` chooses between
 * the list and a message, and a tap on a row opens the talent through `useTalentOpening`. A failed
 * load and an empty answer show the same text and picture.
 */
import { FlatList } from 'react-native';

import { PullToRefresh } from '@/components/list/PullToRefresh';
import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { talents } from '@/core/records/talent';

import { VideoCard } from './components/VideoCard';
import { useTalentOpening } from './data';

/** The talents with the best scores. */
export function TalentStarViewAll() {
  const { data, failed, refreshing, reload } = useLoad(
    { path: ApiList.TALENTSTARS, reads: talents, quiet: 'refusals' },
    { onFocus: true },
  );
  const openTalent = useTalentOpening();
  // The pull gesture belongs to the `FlatList`, which exists only when `Loaded` draws its content.
  // So it needs no `enabled` as in `TalentMain`.
  return (
    <Page header={<MainModuleHeader title="Star Talent" />}>
      <Loaded
        value={data}
        failed={failed}
        onRetry={reload}
        failedText="No Talent Found"
        failedPicture={ImageAssets.box}
        emptyText="No Talent Found"
        emptyPicture={ImageAssets.box}
      >
        {(stars) => (
          <FlatList
            data={stars}
            keyExtractor={({ media_id }) => String(media_id)}
            renderItem={({ item }) => <VideoCard talent={item} onPress={() => openTalent(item)} />}
            refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
          />
        )}
      </Loaded>
    </Page>
  );
}
