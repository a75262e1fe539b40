import { key } from './slice';

export const newsKeys = {
  newsCategories: key('GET_NEWS_CATEGORIES', null as unknown),
  newsDashboard: key('GET_NEWS_DASHBOARD', null as unknown),
  newsTopStories: key('GET_NEWS_TOP_STORIES', null as unknown),
  newsDetails: key('GET_NEWS_DETAILS', null as unknown),
  newsSaved: key('GET_SAVED_NEWS', null as unknown),
};
