import { newsPictures, scenes } from '../media/index.ts';
import { Table } from '../table.ts';
import { localText, now, timeOn } from '../times.ts';
import { type NewsText, newsTexts } from './texts/index.ts';

interface Category {
  id: number;
  category_name: string;
}

export interface Story {
  id: number;
  category: number;
  title: string;
  location: string;
  isTop: boolean;
  pictures: string[];
  /** HTML. */
  text: string;
  published: number;
}

export const categories = new Table<Category>();
const stories = new Table<Story>();

export const storyNamed = stories.get;

/** The ids don't start at 1, to reveal code that confuses an id with a position in a list. */
const FIRST = 21;

const pictures = new Map<string, string>(
  [...scenes, ...newsPictures].map(({ name, image }) => [name, image]),
);

/** When a story appeared. If the time is still to come today, the story gets the present time. */
const published = ({ day, time }: NewsText) => Math.min(timeOn(-day, time), now());

const paragraphs = (text: string) =>
  text
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim())
    .map((paragraph) => (paragraph.startsWith('<ul>') ? paragraph : `<p>${paragraph}</p>`))
    .join('');

export function seedStories() {
  let id = FIRST;
  for (const [category_name, texts] of Object.entries(newsTexts)) {
    const category = categories.add({ category_name });
    for (const text of texts) {
      stories.add({
        id: id++,
        category: category.id,
        title: text.title,
        location: text.location,
        isTop: text.top ?? false,
        pictures: text.pictures.map((name) => pictures.get(name)!),
        text: paragraphs(text.text),
        published: published(text),
      });
    }
  }
}

/** The stories of a category, divided into top stories and others. The latest come first. */
export function section({ id }: Category) {
  const own = stories.rows
    .filter(({ category }) => category === id)
    .sort((one, other) => other.published - one.published);
  return { top: own.filter(({ isTop }) => isTop), news: own.filter(({ isTop }) => !isTop) };
}

/** The record of a story in a list. */
export const storyRecord = (
  { id, title, location, pictures, published }: Story,
  isSaved: boolean,
) => ({
  id,
  title,
  location,
  file_names: pictures[0],
  created_date: localText(published),
  saved: isSaved ? '1' : '0',
});

export const storyDetail = (story: Story, isSaved: boolean) => ({
  ...storyRecord(story, isSaved),
  file_names: story.pictures,
  updated_date: localText(story.published),
  description: story.text,
});
