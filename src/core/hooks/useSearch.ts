import { useCallback, useEffect, useState } from 'react';

interface SearchOptions {
  /** How many ms to wait after the last letter; 0 searches at each letter. */
  pause?: number;
  /** Keeps spaces at the beginning and the end of the text. */
  asTyped?: boolean;
}

/**
 * The text of a search field, with debounce. `text` is what the member types, for the field. `search` is what
 * to search for: it follows when the member stops typing, or at once when the field is emptied.
 */
export function useSearch({ pause = 500, asTyped = false }: SearchOptions = {}) {
  const [text, setText] = useState('');
  const [settled, settle] = useState('');

  const type = useCallback((next: string) => {
    setText(next);
    if (next.trim() === '') settle('');
  }, []);
  /** Fills in a text and searches for it at once. */
  const searchFor = useCallback((next: string) => {
    setText(next);
    settle(next);
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => settle(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);

  const wanted = pause === 0 ? text : settled;
  return { text, search: asTyped ? wanted : wanted.trim(), type, searchFor };
}
