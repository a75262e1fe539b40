import { type ReactNode, useEffect, useState } from 'react';

/** What the first picture of a screen can do without. It comes in the frame after that. */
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
