import { id, list, type Of, optional, record, reference, text } from './shape';

// Times are those of the server's own clock.

export const newsCategory = record({ id, category_name: text });
export interface NewsCategory extends Of<typeof newsCategory> {}

/** A story as lists show it. */
export const newsItem = record({
  id,
  /** The headline, which may hold HTML. */
  title: text,
  /** Where it comes from. */
  location: text,
  /** The path of one picture. */
  file_names: text,
  created_date: text,
  /** "1" once the member has saved it. */
  saved: text,
});
export interface NewsItem extends Of<typeof newsItem> {}

/** The front page of a category. */
export const newsDashboard = record({
  news: list<NewsItem>(newsItem),
  top_stories: list<NewsItem>(newsItem),
});
export interface NewsDashboard extends Of<typeof newsDashboard> {}

/** A story to read. */
export const newsDetail = record({
  id: reference,
  title: text,
  location: text,
  /** The paths of its pictures. */
  file_names: list(text),
  updated_date: text,
  /** HTML. */
  description: text,
  saved: text,
});
export interface NewsDetail extends Of<typeof newsDetail> {}

/** A story that the member has put aside. */
export const savedNewsItem = record({
  /** That of the story. */
  id,
  /** That of its place among the saved ones. */
  saved_id: optional(id),
  title: text,
  location: text,
  file_name: text,
  saved_date: text,
});
export interface SavedNewsItem extends Of<typeof savedNewsItem> {}
