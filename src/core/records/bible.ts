import { id, list, number, type Of, optional, record, reference, text } from './shape';

const bibleBook = record({ id, book_name: text });
export interface BibleBook extends Of<typeof bibleBook> {}
export const bibleBooks = list<BibleBook>(bibleBook);

const bibleChapter = record({ id, chapter_name: text });
export interface BibleChapter extends Of<typeof bibleChapter> {}
export const bibleChapters = list<BibleChapter>(bibleChapter);

/** A passage of the Bible. */
export const bibleVerse = record({
  name: text,
  /** HTML. */
  description: text,
  book_name: text,
  chapter_name: text,
  verses_id: reference,
  chapter_id: reference,
});
export interface BibleVerse extends Of<typeof bibleVerse> {}
export const bibleVerses = list<BibleVerse>(bibleVerse);

/** A timed reading. Its times are in the device's time zone, not in UTC. */
const readingPlanEntry = record({
  start_time: text,
  /** "" while the member is still reading. */
  end_time: text,
  /** In minutes. */
  total_time: optional(number),
});
export interface ReadingPlanEntry extends Of<typeof readingPlanEntry> {}
export const readingPlan = list<ReadingPlanEntry>(readingPlanEntry);
