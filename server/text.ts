/** A text without the marks on its letters, so that "manana" finds "Mañana". */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase();

/** What a file is called that belongs to a name. */
export const fileName = (name: string) =>
  plain(name)
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');
