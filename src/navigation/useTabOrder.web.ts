import { type RefObject, useEffect } from 'react';

const STOPS = '[tabindex="0"], a[href], button, input, textarea, select';

const isReachable = (element: HTMLElement) =>
  element.tabIndex >= 0 && !element.closest('[inert]') && element.getClientRects().length > 0;

/** Where the Tab key stops, in the order of the page: the header, the tab bar, the content. */
function stopsAround(bar: HTMLElement) {
  const all = [...bar.parentElement!.querySelectorAll<HTMLElement>(STOPS)].filter(isReachable);
  const place = (element: HTMLElement) => {
    if (element.closest('[role=banner]')) return 0;
    return bar.contains(element) ? 1 : 2;
  };
  return [0, 1, 2].flatMap((wanted) => all.filter((element) => place(element) === wanted));
}

/** Lets the Tab key come to the tab bar before a list that may have no end, though it lies behind it. */
export function useTabOrder(bar: RefObject<unknown>) {
  useEffect(() => {
    const move = (event: KeyboardEvent) => {
      const element = bar.current as HTMLElement | null;
      if (event.key !== 'Tab' || event.defaultPrevented || !element) return;
      const stops = stopsAround(element);
      const focused = document.activeElement as HTMLElement;
      const index = stops.indexOf(focused);
      if (index < 0 && focused !== document.body) return;
      // Where nothing has the focus yet, this is the first stop.
      const next = stops[index + (event.shiftKey ? -1 : 1)];
      if (!next) return;
      event.preventDefault();
      next.focus();
    };
    document.addEventListener('keydown', move);
    return () => document.removeEventListener('keydown', move);
  }, [bar]);
}
