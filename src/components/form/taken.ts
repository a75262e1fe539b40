/**
 * What a field holds after a change. A full one takes no further letter. A longer text that is pasted or
 * filled in stays whole, since part of an address is a different address; the form then says that it is too
 * long.
 */
export const taken = (text: string, before = '', longest = Infinity) =>
  text.length > longest && text.length === before.length + 1 ? before : text;
