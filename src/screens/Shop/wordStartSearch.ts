import { useState } from 'react';

/** All ASCII characters except letters, digits and blanks. A search that contains one finds nothing. */
const SIGNS = /[!-/:-@[-`{-~]/;

/** The products with a word in their name that starts with the text. Upper and lower case are the same. */
export function filterItems<Item extends { product_name: string }>(items: Item[], text: string) {
  if (text === '') return items;
  if (SIGNS.test(text)) return [];
  // `text` contains no special characters here, so it needs no escaping.
  const wordStart = new RegExp(`\\b${text}`, 'i');
  return items.filter(({ product_name: name }) => wordStart.test(name));
}

/**
 * A search in items that were loaded before. When they are loaded again, all are shown until the text
 * changes.
 */
export function useProductSearch<Item extends { product_name: string }>(items: Item[] | null) {
  const [search, setSearch] = useState({ text: '', within: items });
  const areReloaded = search.within !== null && search.within !== items;
  return {
    search: search.text,
    onChangeSearch: (text: string) => setSearch({ text: text.trimStart(), within: items }),
    shown: items && (areReloaded ? items : filterItems(items, search.text)),
  };
}
