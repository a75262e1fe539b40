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
import { saveNews, stories } from '../saving';
import { NewsSection } from './NewsSection';
import { StoryList } from './StoryList';
import { TopStoryComp } from './TopStoryComp';

interface FrontPageProps {
  categoryId: Id;
  onShare: (story: NewsItem) => void;
}

/** What is new in a category. */
export function FrontPage({ categoryId, onShare }: FrontPageProps) {
  const { value, ...page } = useFrontPage(categoryId);
  const save = async (story: NewsItem) => {
    await saveNews(story);
    void GetDashboardNews(categoryId);
  };
  return (
    <StoryList
      // Each begins at its top.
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

/** The pages that were read stay at hand: a tab that is turned back to shows at once, and is read anew. */
function useFrontPage(categoryId: Id) {
  const { value, ...page } = useStored(GetDashboardNews, categoryId);
  const [read, keep] = useState<[Id, NewsDashboard][]>([]);
  useEffect(() => {
    if (value) keep((now) => [[categoryId, value], ...now.filter(([id]) => id !== categoryId)]);
  }, [categoryId, value]);
  useEffect(
    () =>
      stories.follow((next) =>
        keep((now) =>
          now.map(([id, kept]) => [id, { ...kept, news: next(kept.news) as NewsItem[] }]),
        ),
      ),
    [],
  );
  const kept = read.find(([id]) => id === categoryId)?.[1];
  return { value: value ?? kept ?? null, ...page };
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
