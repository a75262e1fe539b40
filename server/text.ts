/** Removes accents and the like, so that "manana" finds "Mañana". */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase();

/**
 * Returns a function that tells whether a text contains the searched one. Case, accents and spaces don't
 * matter.
 */
export function searchFor(search = '') {
  const wanted = plain(search).trim().replace(/\s+/g, ' ');
  return (text: string) => plain(text).includes(wanted);
}

/** Makes the name of a file from a title or the name of a person. */
export const fileName = (name: string) =>
  plain(name)
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');
