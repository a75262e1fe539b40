import { useCallback, useEffect, useRef, useState } from 'react';

/** For so many ms after a song was tapped, no other tap is taken for one that wants another song. */
export function useTapLock(time: number) {
  const [isLocked, setLocked] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const lock = useCallback(() => {
    clearTimeout(timer.current);
    setLocked(true);
    timer.current = setTimeout(() => setLocked(false), time);
  }, [time]);
  return { isLocked, lock };
}
