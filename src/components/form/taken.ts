/**
 * What a field makes of a change. A full one takes no further letter; but a longer text that is pasted or
 * filled in stays whole, because a part of an address is another address. Its form then finds it too long.
 */
export const taken = (text: string, before = '', longest = Infinity) =>
  text.length > longest && text.length === before.length + 1 ? before : text;
