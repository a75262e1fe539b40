import { type RefObject, useEffect } from 'react';

import { isReachable, STOPS } from '@/components/press/focusPlaces';

/** The elements that the Tab key visits, in this order: header, tab bar, content. */
function stopsAround(bar: HTMLElement) {
  const all = [...bar.parentElement!.querySelectorAll<HTMLElement>(STOPS)].filter(isReachable);
  const place = (element: HTMLElement) => {
    if (element.closest('[role=banner]')) return 0;
    return bar.contains(element) ? 1 : 2;
  };
  return [0, 1, 2].flatMap((wanted) => all.filter((element) => place(element) === wanted));
}

/**
 * Lets the Tab key reach the tab bar before the content of the page. In the document the bar comes last,
 * and a long list would have to be passed first.
 */
export function useTabOrder(bar: RefObject<unknown>) {
  useEffect(() => {
    const move = (event: KeyboardEvent) => {
      const element = bar.current as HTMLElement | null;
      if (event.key !== 'Tab' || event.defaultPrevented || !element) return;
      const stops = stopsAround(element);
      const focused = document.activeElement as HTMLElement;
      const index = stops.indexOf(focused);
      if (index < 0 && focused !== document.body) return;
      // If nothing has the focus yet, `index` is -1, and this is the first element.
      const next = stops[index + (event.shiftKey ? -1 : 1)];
      if (!next) return;
      event.preventDefault();
      next.focus();
    };
    document.addEventListener('keydown', move);
    return () => document.removeEventListener('keydown', move);
  }, [bar]);
}
