/** Debounce: a search begins once the one who types pauses. */
import { useCallback, useEffect, useState } from 'react';

interface SearchOptions {
  /** The ms after which one who types pauses; 0 searches at each change. */
  pause?: number;
  /** Searches for the text with the blanks around it. */
  asTyped?: boolean;
}

/**
 * What a member types to search, and what is searched for: the same without the blanks around it, once
 * they pause. An emptied field counts at once.
 */
export function useSearch({ pause = 500, asTyped = false }: SearchOptions = {}) {
  const [text, setText] = useState('');
  const [settled, settle] = useState('');

  const type = useCallback((next: string) => {
    setText(next);
    if (next.trim() === '') settle('');
  }, []);
  /** Searches without a pause. */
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
