import { newTestament } from './newTestament.ts';
import { oldTestament } from './oldTestament.ts';

/** The chapters by name, each with its verses by title, in reading order. */
export type Book = Record<string, Record<string, string>>;

const shelf = Object.entries({ ...oldTestament, ...newTestament });

export const books = shelf.map(([name], index) => ({ id: index + 1, name }));

/** Only a few chapters, retold for this app. */
export const chapters = shelf.flatMap(([book_name, book], index) =>
  Object.entries(book).map(([name, texts], place) => {
    const id = (index + 1) * 100 + place + 1;
    const verses = Object.entries(texts).map(([title, text], number) => ({
      verses_id: id * 100 + number + 1,
      chapter_id: id,
      book_name,
      chapter_name: name,
      name: title,
      description: `<p>${text}</p>`,
    }));
    return { id, name, book: index + 1, verses };
  }),
);

export const chapterNamed = (name: string) => chapters.find((chapter) => chapter.name === name)!;
