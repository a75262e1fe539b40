/*
 * Loads the news categories and shows them as tabs above the front page of the selected one. The
 * selection lives in useCategory and comes from the route parameters or from a pressed tab. The
 * tabs and the front page are drawn from that same value, so they can't disagree. Sharing goes
 * through useShareLink, whose busy state is handed to the page.
 */
import { useEffect, useState } from 'react';

import { MainModuleHeader } from '@/components/page/MainModuleHeader';
import { Page } from '@/components/page/Page';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Loaded } from '@/components/status/Loaded';
import { useShareLink } from '@/core/hooks/useShareLink';
import { useStored } from '@/core/hooks/useStored';
import type { NewsCategory } from '@/core/records/news';
import { open } from '@/navigation/open';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';

import { CategoryTabs } from './components/CategoryTabs';
import { FrontPage } from './components/FrontPage';
import { GetNewsCategories } from './data';

/** The home of the news: the categories, and the front page of one of them. */
export function NewsMain({ route }: ScreenProps<'NewsMain'>) {
  const { value, failed, reload } = useStored(GetNewsCategories);
  const [chosen, choose] = useCategory(route.params);
  const { busy, shareLink } = useShareLink();
  return (
    <Page header={<MainModuleHeader title="News" icons={ways} />} busy={busy}>
      <Loaded
        value={value}
        failed={failed}
        failedText="The news could not be loaded."
        onRetry={reload}
        emptyText="No News available."
        emptyPicture={Pictures.no_news}
      >
        {(categories) => {
          // Until a tab or the search has chosen a category, the first one is used. Its id is read
          // right below, so without a choice the list needs at least one entry.
          const category = chosen ?? categories[0];
          return (
            <>
              <CategoryTabs categories={categories} current={category} onChange={choose} />
              <FrontPage
                categoryId={category.id}
                onShare={({ id }) => void shareLink({ type: 'news', newsId: id })}
              />
            </>
          );
        }}
      </Loaded>
    </Page>
  );
}

const ways = [
  { label: 'Search', picture: ImageAssets.search, onPress: () => open('NewsSearch') },
  { label: 'Saved news', picture: ImageAssets.saveFilled, onPress: () => open('SavedNews') },
];

/**
 * The selected category. A category from the search is applied only once, so that the member can then select
 * another tab.
 */
function useCategory(params: ParamsOf<'NewsMain'>) {
  const [chosen, choose] = useState<NewsCategory | undefined>(params?.selectedCategory);
  // useState reads its initial value just once, so this effect applies parameters that arrive
  // while the screen is mounted. It depends on params and not on chosen: if the search gave
  // category 3 and the member then pressed category 5, 5 stays until new parameters come.
  // Parameters without a category leave the choice alone.
  useEffect(() => {
    if (params?.selectedCategory) choose(params.selectedCategory);
  }, [params]);
  return [chosen, choose] as const;
}
