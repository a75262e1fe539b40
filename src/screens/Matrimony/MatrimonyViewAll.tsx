/*
 * Shows one list of matches as a grid of two columns, loaded page by page. The route's `viewType`
 * picks the first list, and the chosen tab supplies the path that `usePagedList` reads from. The
 * search text filters the loaded rows by full name on the device and never reaches the server.
 * Connecting goes through `take`, which is given the refresh of the current list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { SearchHeader } from '@/components/page/SearchHeader';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { usePagedList } from '@/core/hooks/usePagedList';
import { type MatchEntry, matchEntry } from '@/core/records/matrimony';
import { contains } from '@/core/text/AppUtils';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { MatchCard } from './components/MatchCard';
import { MatchTabs } from './components/MatchTabs';
import { matches } from './matches';
import { fullName } from './texts';
import { matchTabs } from './useMatches';
import { useSteps } from './useSteps';

/** The list with the `viewType` 1 comes first. */
const lists = [...matchTabs, { title: 'Featured', path: ApiList.GET_MATRI_FEATURED_MATCHES }];

/** All matches of one list. With the `viewType` 0 there are tabs for all lists. */
export function MatrimonyViewAll({ route }: ScreenProps<'MatrimonyViewAll'>) {
  const { viewType } = route.params;
  // `viewType` counts from 1, so 1 gives `lists[0]`. With 0 the index is -1, which finds nothing
  // and falls back to the first list. The value only sets the starting tab: a later change of the
  // route's parameter doesn't move it.
  const [tab, showTab] = useState(lists[viewType - 1] ?? lists[0]);
  // Kept apart from the tab, so the same search stays in force when another list is chosen.
  const [search, setSearch] = useState('');
  const found = usePagedList<MatchEntry>({
    path: tab.path,
    urlencoded: true,
    reads: matchEntry,
    idOf: ({ user_id }) => user_id,
    lastPageOf: ({ total_page }) => Number(total_page),
    kind: matches,
    quiet: false,
  });
  const { busy, take } = useSteps(found.refresh);

  return (
    <Page
      busy={busy}
      header={
        <SearchHeader
          text={search}
          onType={setSearch}
          autoFocus={false}
          onBack={() => open('MatrimonyMain')}
        />
      }
    >
      {viewType === 0 && <MatchTabs tabs={lists} current={tab} onChange={showTab} />}
      <PagedList
        {...found}
        items={found.items?.filter((match) => contains(fullName(match), search))}
        // A search only filters the pages that have been loaded.
        hasMore={found.hasMore && !search}
        numColumns={2}
        keyExtractor={({ user_id }) => String(user_id)}
        renderItem={({ item }) => (
          <MatchCard
            match={item}
            onPress={() => open('MatrimonyProfilelDetail', { id: item.user_id })}
            onConnect={() => take('connect', item)}
            style={styles.card}
          />
        )}
        onEndReachedThreshold={0.1}
        emptyText="No Data Found"
        emptyPicture={ImageAssets.MatriNoData}
        columnWrapperStyle={styles.row}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

/**
 * Two cards take 2 / 2.25 of the width. On a screen of 390 that is about 347, and the remaining 43
 * has to hold the padding at both sides and the space between the cards. A wider card or more
 * padding can make the row overflow.
 */
const styles = StyleSheet.create({
  card: { width: width / 2.25 },
  row: { justifyContent: 'space-between' },
  list: { gap: moderateScale(12), padding: moderateScale(15) },
});
