import { id, list, type Of, optional, record, type Shape, someOf, text } from './shape';

/** The number 0 stands for no value, and the text "0" for none of them. */
const value: Shape<string> = {
  read: (given) => (given === 0 ? undefined : text.read(given) || undefined),
};
const count: Shape<string> = { ...value, empty: '' };

/** A song or a video with which a member shows a talent. */
export const talent = record({
  media_id: id,
  title: text,
  /** Of whoever shows it. */
  full_name: text,
  /** "1" to "5", see `talentTypes`. */
  talent_type: text,
  /** The folder of its file on the server, and the file. */
  file_path: text,
  filename: text,
  thumnail_path: text,
  thumnail: text,
  /** Hours, minutes and seconds, such as "0:02:30". */
  length: text,
  view: count,
  /** On the server's clock. */
  created_date: text,
  /** How many members gave each score. */
  excellent: count,
  good: count,
  bad: count,
  /** The member's own score; any other text than "1", "2" and "3" stands for none. */
  action: text,
});
export interface Talent extends Of<typeof talent> {}

export const talents = list<Talent>(talent);
export const talentHome = record({ banner: optional(talent), recent: talents, star: talents });

/** Some answers have each half in a list. */
const alone = <Value>({ read, empty }: Shape<Value>): Shape<Value> => ({
  read: (given) => read(Array.isArray(given) ? given[0] : given),
  empty,
});

/** What members think of a talent, after one of them has said so. */
export const opinions = record({
  your_count: alone(someOf({ action: value })),
  total_count: alone(someOf({ excellent: value, good: value, bad: value })),
});
