import { id, list, type Of, optional, record, reference, text } from './shape';

// All times are in the server's time zone.

export const newsCategory = record({ id, category_name: text });
export interface NewsCategory extends Of<typeof newsCategory> {}

/** A story in a list. */
export const newsItem = record({
  id,
  /** The headline, which may contain HTML. */
  title: text,
  /** The place that the story comes from. */
  location: text,
  /** The path of a single picture. */
  file_names: text,
  created_date: text,
  /** "1" if the member has saved the story. */
  saved: text,
});
export interface NewsItem extends Of<typeof newsItem> {}

/** The front page of a category. */
export const newsDashboard = record({
  news: list<NewsItem>(newsItem),
  top_stories: list<NewsItem>(newsItem),
});
export interface NewsDashboard extends Of<typeof newsDashboard> {}

/** A story with its whole text. */
export const newsDetail = record({
  id: reference,
  title: text,
  location: text,
  /** The paths of all pictures. */
  file_names: list(text),
  updated_date: text,
  /** HTML. */
  description: text,
  saved: text,
});
export interface NewsDetail extends Of<typeof newsDetail> {}

/** A story in the member's list of saved stories. */
export const savedNewsItem = record({
  /** The id of the story. */
  id,
  /** The id of the entry in the list of saved stories. */
  saved_id: optional(id),
  title: text,
  location: text,
  file_name: text,
  saved_date: text,
});
export interface SavedNewsItem extends Of<typeof savedNewsItem> {}
