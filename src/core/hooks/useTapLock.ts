import { useEffect, useRef, useState } from 'react';

/** Keeps controls from being pressed again for a while: `lock` begins it, and `locked` says that it lasts. */
export function useTapLock(milliseconds: number) {
  const [locked, setLocked] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const lock = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setLocked(false), milliseconds);
    setLocked(true);
  };
  return { locked, lock };
}
