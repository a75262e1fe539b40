/*
 * Shows the top stories of one category as wide cards, each of which opens its story. The category
 * id from the route selects both the list to load and the front page from which stories are
 * borrowed meanwhile.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import { open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { StoryList } from './components/StoryList';
import { TopStoryComp } from './components/TopStoryComp';
import { GetDashboardNews, GetNewsTopStories } from './data';
import { useLettingGo } from './useLettingGo';

/** All top stories of a category. Until they are loaded, the stories of its front page are shown. */
export function TopStoryLisitng({ route }: ScreenProps<'TopStoryLisitng'>) {
  const { categoryId } = route.params;
  const { value, ...list } = useStored(GetNewsTopStories, categoryId);
  useLettingGo('GET_NEWS_TOP_STORIES');
  // The ?? below replaces just null and undefined, so a loaded list that is empty is kept and not
  // covered by the stories of the front page. If the front page isn't known either, items is
  // undefined.
  return (
    <Page title="Top Stories">
      <StoryList
        {...list}
        items={value ?? GetDashboardNews.known(categoryId)?.top_stories}
        emptyText="No Top stories available"
        renderItem={({ item }) => (
          <View style={styles.story}>
            <TopStoryComp
              isWide
              item={item}
              onPress={() => open('TopStoryDetail', { newsId: item.id })}
            />
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  story: { paddingHorizontal: 15, paddingVertical: moderateScale(8) },
});
