/** The books of which the sample has chapters, in their order. */
const shelf: [book: string, ...chapters: number[]][] = [
  ['Exodus', 14],
  ['Ruth', 2],
  ['1 Samuel', 17],
  ['1 Kings', 3],
  ['Esther', 4],
  ['Daniel', 6],
  ['Jonah', 1],
  ['Luke', 2, 15],
  ['John', 6],
  ['Acts', 2, 27],
];

export interface Chapter {
  id: number;
  name: string;
  book: number;
}

export const books = shelf.map(([name], index) => ({ id: index + 1, name }));

export const chapters: Chapter[] = shelf.flatMap(([name, ...numbers], index) =>
  numbers.map((number) => ({
    id: (index + 1) * 100 + number,
    name: `${name} ${number}`,
    book: index + 1,
  })),
);

export const chapterNamed = (name: string) => chapters.find((chapter) => chapter.name === name)!;
