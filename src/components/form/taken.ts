/**
 * The text of a field after a change, if it has a maximum length. A full field ignores further letters. A
 * pasted text that is too long isn't cut, because a part of an address would be a wrong address. The form
 * then shows an error.
 */
export const taken = (text: string, before = '', longest = Infinity) =>
  text.length > longest && text.length === before.length + 1 ? before : text;
