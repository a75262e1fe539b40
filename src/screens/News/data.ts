import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import {
  newsCategory,
  type NewsCategory,
  newsDashboard,
  newsDetail,
  type NewsDetail,
  newsItem,
  type NewsItem,
  savedNewsItem,
  type SavedNewsItem,
} from '@/core/records/news';
import { type Id, list } from '@/core/records/shape';

import { stories, storiesOfPage } from './saving';

/** The categories. They are only loaded again from the Explore menu. */
export const GetNewsCategories = storedValue({
  path: ApiList.GET_NEWS_CATEGORIES,
  urlencoded: true,
  reads: list<NewsCategory>(newsCategory),
  into: 'GET_NEWS_CATEGORIES',
  freshFor: Infinity,
});

/** The front page of a category, loaded again when the member comes back to it. */
export const GetDashboardNews = storedValue({
  path: ApiList.GET_NEWS_DASHBOARD,
  urlencoded: true,
  fields: (category_id: Id) => ({ category_id }),
  reads: newsDashboard,
  into: 'GET_NEWS_DASHBOARD',
  kind: storiesOfPage,
  onFocus: true,
});

export const GetNewsTopStories = storedValue({
  path: ApiList.GET_NEWS_TOP_STORIES,
  urlencoded: true,
  fields: (category_id: Id) => ({ category_id }),
  reads: list<NewsItem>(newsItem),
  into: 'GET_NEWS_TOP_STORIES',
});

/** One story. It may be opened by a link, so an ended login doesn't sign the member out here. */
export const GetNewsDetails = storedValue({
  path: ApiList.GET_NEWS_DETAILS,
  urlencoded: true,
  fields: (news_id: Id) => ({ news_id }),
  reads: newsDetail,
  into: 'GET_NEWS_DETAILS',
  kind: stories.alone<NewsDetail>(),
  outlivesLogin: true,
});

/** The saved stories, loaded again when the member comes back from one of them. */
export const GetNewsSaved = storedValue({
  path: ApiList.GET_NEWS_COMMENT_SAVED,
  urlencoded: true,
  fields: () => ({ type: 1 }),
  reads: list<SavedNewsItem>(savedNewsItem),
  into: 'GET_SAVED_NEWS',
  onFocus: true,
});
