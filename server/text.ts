/** A text without the marks on its letters, so that "manana" finds "Mañana". */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase();

/** Whether texts have what somebody looks for, whatever the capitals, the accents and the blanks. */
export function searchFor(search = '') {
  const wanted = plain(search).trim().replace(/\s+/g, ' ');
  return (text: string) => plain(text).includes(wanted);
}

/** What a file is called that belongs to a name. */
export const fileName = (name: string) =>
  plain(name)
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');
