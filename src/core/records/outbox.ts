/** The storage key of an entry begins with this. The id of its owner and its number follow. */
export const OUTBOX = 'outbox ';

/** The addresses of all files in a stored entry. */
export const filesIn = (copy: string | null): string[] => copy?.match(/(file|blob):[^"\\]+/g) ?? [];

/** Something that the member has written and that the server hasn't confirmed yet. */
export interface Entry<Content = unknown> {
  /** Unique, also between browser tabs, and the same at each try. Later entries have higher numbers. */
  number: number;
  /** The id of the member who wrote the entry; "" until the app knows it. It is only sent in their name. */
  owner: string;
  /** Such as "comment" or "message". */
  kind: string;
  content: Content;
  /**
   * A waiting entry is sent with the next connection, a refused one only if the member tries again. A sent
   * one stays until the device has stored it. If there is no space for it, it stays until the app is closed.
   */
  state: 'sending' | 'waiting' | 'refused' | 'sent';
  /** Why the server has refused the entry. */
  reason?: string;
}
