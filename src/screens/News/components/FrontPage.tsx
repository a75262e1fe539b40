/*
 * Shows the news of a category as a list with its top stories in the header, and lets the member
 * save or share a story. The data comes from GetDashboardNews through useFrontPage, which holds a
 * map of pages by category id. Loaded values fill that map, and updates from storiesOfPage change
 * it. The map belongs to FrontPage and not to the list, so it survives when a new key rebuilds the
 * list for another category.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CommonFlatlist } from '@/components/list/CommonFlatlist';
import { SectionTitle } from '@/components/page/SectionTitle';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { NewsDashboard, NewsItem } from '@/core/records/news';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { GetDashboardNews } from '../data';
import { saveNews, storiesOfPage } from '../saving';
import { NewsSection } from './NewsSection';
import { StoryList } from './StoryList';
import { TopStoryComp } from './TopStoryComp';

interface FrontPageProps {
  categoryId: Id;
  onShare: (story: NewsItem) => void;
}

/** The front page of a category: its top stories, and the others below. */
export function FrontPage({ categoryId, onShare }: FrontPageProps) {
  const { value, ...page } = useFrontPage(categoryId);
  // The page is requested after the save has finished, so that the answer can already contain it.
  const save = async (story: NewsItem) => {
    await saveNews(story);
    void GetDashboardNews(categoryId);
  };
  return (
    <StoryList
      // Each category starts at the top.
      key={categoryId}
      {...page}
      items={value && value.news}
      emptyText={value?.top_stories.length ? '' : 'No News available.'}
      ListHeaderComponent={
        value?.top_stories.length ? (
          <TopStories items={value.top_stories} categoryId={categoryId} />
        ) : undefined
      }
      renderItem={({ item }) => (
        <View style={styles.story}>
          <NewsSection
            item={item}
            onPress={() => open('TopStoryDetail', { newsId: item.id })}
            onSavePress={() => void save(item)}
            onSharePress={() => onShare(item)}
          />
        </View>
      )}
    />
  );
}

/** Keeps the pages of all categories that were open, so that they show at once while they are reloaded. */
function useFrontPage(categoryId: Id) {
  const { value, ...reading } = useStored(GetDashboardNews, categoryId);
  const [pages, setPages] = useState(new Map<Id, NewsDashboard>());
  // A missing value is skipped, so a page that was kept earlier stays during a reload. The map is
  // copied because React skips the update if the state is the same object as before.
  useEffect(() => {
    if (value) setPages((now) => new Map(now).set(categoryId, value));
  }, [categoryId, value]);
  // Applies next to each kept page and not just to the open one, so a category that is selected
  // again later has the change as well. What follow returns serves as the cleanup of the effect.
  // The update starts from now, the latest map, so subscribing once is enough.
  useEffect(
    () =>
      storiesOfPage.follow<NewsDashboard>((next) =>
        setPages((now) => new Map([...now].map(([id, page]) => [id, next(page)]))),
      ),
    [],
  );
  // The kept page comes first, since it includes the updates from storiesOfPage. value fills in
  // for the first render with data, when the effect above hasn't stored it yet.
  return { value: pages.get(categoryId) ?? value, ...reading };
}

const TopStories = ({ items, categoryId }: { items: NewsItem[]; categoryId: Id }) => (
  <View style={styles.top}>
    <SectionTitle
      title="Top Stories"
      more="View All"
      onMore={() => open('TopStoryLisitng', { categoryId })}
    />
    <CommonFlatlist
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <TopStoryComp item={item} onPress={() => open('TopStoryDetail', { newsId: item.id })} />
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  top: {
    ...CommonStyle.paritionLine,
    paddingBottom: moderateScale(18),
    marginBottom: moderateScale(18),
  },
  story: { paddingHorizontal: 15 },
});
