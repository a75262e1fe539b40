import { useState } from 'react';

/** A search with any of these finds nothing: all ASCII characters but letters, digits and blanks. */
const SIGNS = /[!-/:-@[-`{-~]/;

/** The products that have a word in their name that starts with the text, in upper or lower case. */
export function filterItems<Item extends { product_name: string }>(items: Item[], text: string) {
  if (text === '') return items;
  if (SIGNS.test(text)) return [];
  // Without those characters, the text needs no escaping.
  const wordStart = new RegExp(`\\b${text}`, 'i');
  return items.filter(({ product_name: name }) => wordStart.test(name));
}

/** Filters items that have been loaded. A newly loaded list is shown in full until the text changes. */
export function useProductSearch<Item extends { product_name: string }>(items: Item[] | null) {
  const [search, setSearch] = useState({ text: '', within: items });
  const isOlder = search.within !== null && search.within !== items;
  return {
    search: search.text,
    onChangeSearch: (text: string) => setSearch({ text: text.trimStart(), within: items }),
    shown: items && !isOlder ? filterItems(items, search.text) : items,
  };
}
