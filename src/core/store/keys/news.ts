/*
 * Declares the news values of the store, each with the action type that sets it.
 */
import type {
  NewsCategory,
  NewsDashboard,
  NewsDetail,
  NewsItem,
  SavedNewsItem,
} from '../../records/news';
import { key } from './slice';

/**
 * The casts widen null, so that a row can also hold its loaded records.
 */
export const newsKeys = {
  newsCategories: key('GET_NEWS_CATEGORIES', null as NewsCategory[] | null),
  newsDashboard: key('GET_NEWS_DASHBOARD', null as NewsDashboard | null),
  newsTopStories: key('GET_NEWS_TOP_STORIES', null as NewsItem[] | null),
  newsDetails: key('GET_NEWS_DETAILS', null as NewsDetail | null),
  newsSaved: key('GET_SAVED_NEWS', null as SavedNewsItem[] | null),
};
