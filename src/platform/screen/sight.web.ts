/*
 * Lets the browser report when a view comes into sight or leaves it, without a timer.
 */
import type { ViewInstance } from 'react-native';

export function onSight(view: ViewInstance, listener: (isSeen: boolean) => void): () => void {
  // Several changes can arrive together, oldest first, so the last one counts.
  const observer = new IntersectionObserver((changes) =>
    listener(changes[changes.length - 1].isIntersecting),
  );
  observer.observe(view as unknown as Element);
  return () => observer.disconnect();
}
