import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import {
  newsCategory,
  type NewsCategory,
  newsDashboard,
  newsDetail,
  newsItem,
  type NewsItem,
  savedNewsItem,
  type SavedNewsItem,
} from '@/core/records/news';
import { type Id, list } from '@/core/records/shape';

import { openStory, stories } from './saving';

/** The sections of the paper. They stay as they are until the menu asks for them again. */
export const GetNewsCategories = storedValue({
  path: ApiList.GET_NEWS_CATEGORIES,
  reads: list<NewsCategory>(newsCategory),
  into: 'GET_NEWS_CATEGORIES',
  freshFor: Infinity,
});

/** Reads the front page of a category, also when the member comes back to it. */
export const GetDashboardNews = storedValue({
  path: ApiList.GET_NEWS_DASHBOARD,
  fields: (category_id: Id) => ({ category_id }),
  reads: newsDashboard,
  into: 'GET_NEWS_DASHBOARD',
  kind: stories.within('news'),
  onFocus: true,
});

export const GetNewsTopStories = storedValue({
  path: ApiList.GET_NEWS_TOP_STORIES,
  fields: (category_id: Id) => ({ category_id }),
  reads: list<NewsItem>(newsItem),
  into: 'GET_NEWS_TOP_STORIES',
});

/** Reads one story. Whoever has only followed a link isn't signed out by it. */
export const GetNewsDetails = storedValue({
  path: ApiList.GET_NEWS_DETAILS,
  fields: (news_id: Id) => ({ news_id }),
  reads: newsDetail,
  into: 'GET_NEWS_DETAILS',
  kind: openStory,
  outlivesLogin: true,
});

/** Reads what the member has saved, also when they come back from a story. */
export const GetNewsSaved = storedValue({
  path: ApiList.GET_NEWS_COMMENT_SAVED,
  fields: () => ({ type: 1 }),
  reads: list<SavedNewsItem>(savedNewsItem),
  into: 'GET_SAVED_NEWS',
  onFocus: true,
});
