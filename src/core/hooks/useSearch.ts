import { useCallback, useEffect, useState } from 'react';

const PAUSE = 500;

/**
 * What a member types to search, and what is searched for: the same without the blanks around it, once
 * they pause. An emptied field counts at once.
 */
export function useSearch() {
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');

  const type = useCallback((next: string) => {
    setText(next);
    if (next.trim() === '') setSearch('');
  }, []);
  /** Searches without a pause. */
  const searchFor = useCallback((next: string) => {
    setText(next);
    setSearch(next.trim());
  }, []);

  useEffect(() => {
    const timer = setTimeout(() => setSearch(text.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);

  return { text, search, type, searchFor };
}
