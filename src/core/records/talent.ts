import { id, list, type Of, optional, record, type Shape, someOf, text } from './shape';

/** A text that may be missing: the server sends the number 0 for that. The text "0" is a real value. */
const value: Shape<string> = {
  read: (given) => (given === 0 ? undefined : text.read(given) || undefined),
};
const count: Shape<string> = { ...value, empty: '' };

/** A song or a video in which a member shows a talent. */
export const talent = record({
  media_id: id,
  title: text,
  /** The name of the member who has uploaded it. */
  full_name: text,
  /** "1" to "5", see `talentTypes`. */
  talent_type: text,
  /** The folder of the file on the server. The name of the file follows. */
  file_path: text,
  filename: text,
  thumnail_path: text,
  thumnail: text,
  /** Hours, minutes and seconds, such as "0:02:30". */
  length: text,
  view: count,
  /** In the server's time zone. */
  created_date: text,
  /** How many members have given each rating. */
  excellent: count,
  good: count,
  bad: count,
  /** The member's own rating: "1", "2" or "3". Any other text means none. */
  action: text,
});
export interface Talent extends Of<typeof talent> {}

export const talents = list<Talent>(talent);
export const talentHome = record({ banner: optional(talent), recent: talents, star: talents });

/** A single value that some answers put into a list. */
const alone = <Value>({ read, empty }: Shape<Value>): Shape<Value> => ({
  read: (given) => read(Array.isArray(given) ? given[0] : given),
  empty,
});

/** The ratings of a talent, as the server sends them after the member has rated it. */
export const opinions = record({
  your_count: alone(someOf({ action: value })),
  total_count: alone(someOf({ excellent: value, good: value, bad: value })),
});
