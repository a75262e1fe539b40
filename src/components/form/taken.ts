/**
 * The new text of a field with a maximum length. A full field ignores further letters. A pasted text isn't
 * cut, because a part of an address would be a wrong address; the form then shows an error.
 */
export const taken = (text: string, before = '', longest = Infinity) =>
  text.length > longest && text.length === before.length + 1 ? before : text;
