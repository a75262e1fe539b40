/** An entry lies on the device under this, the id of its owner and its number. */
export const OUTBOX = 'outbox ';

/** The files that a kept entry names. */
export const filesIn = (copy: string | null): string[] => copy?.match(/(file|blob):[^"\\]+/g) ?? [];

/** Something that the member wrote and that isn't known to have arrived. */
export interface Entry<Content = unknown> {
  /** Belongs to it alone, in every tab and at every try, and grows with time. */
  number: number;
  /** The member who wrote it; "" until the app knows who that is. Nobody else ever sends it. */
  owner: string;
  /** What it is, such as a comment. */
  kind: string;
  content: Content;
  /** A waiting one goes out by itself with the next connection, a refused one only if the member says so. */
  state: 'sending' | 'waiting' | 'refused';
  /** What was said against it. */
  reason?: string;
}
