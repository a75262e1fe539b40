import { type ReactNode, useEffect, useState } from 'react';

/** Renders its children one frame later, so that the rest of a new screen appears sooner. */
export function Later({ children }: { children: ReactNode }) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setIsTime(true));
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return isTime && children;
}
