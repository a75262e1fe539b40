import { useState } from 'react';

/** Signs with which no search finds anything: all that a keyboard has besides letters, digits and blanks. */
const SIGNS = /[!-/:-@[-`{-~]/;

/** The products with a word in their names that begins with the text, in capital letters or in small ones. */
export function filterItems<Item extends { product_name: string }>(items: Item[], text: string) {
  if (text === '') return items;
  if (SIGNS.test(text)) return [];
  // Free of signs, the text means itself in a pattern.
  const wordStart = new RegExp(`\\b${text}`, 'i');
  return items.filter(({ product_name: name }) => wordStart.test(name));
}

/** A search in what has come already. What comes later shows whole, until the text changes. */
export function useProductSearch<Item extends { product_name: string }>(items: Item[] | null) {
  const [search, setSearch] = useState({ text: '', within: items });
  const isOlder = search.within !== null && search.within !== items;
  return {
    search: search.text,
    onChangeSearch: (text: string) => setSearch({ text: text.trimStart(), within: items }),
    shown: items && !isOlder ? filterItems(items, search.text) : items,
  };
}
