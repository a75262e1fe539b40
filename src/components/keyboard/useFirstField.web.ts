import { type RefObject, useLayoutEffect } from 'react';

interface Page {
  getScrollableNode: () => unknown;
}

/**
 * Puts the cursor into a page's first field as it opens, unless that calls up a keyboard or something has
 * to be chosen before it.
 */
export function useFirstField(page: RefObject<Page | null>) {
  useLayoutEffect(() => {
    const box = page.current?.getScrollableNode() as HTMLElement | undefined;
    if (!box || box.contains(document.activeElement)) return;
    if (!matchMedia('(pointer: fine)').matches) return;
    const first = box.querySelector<HTMLElement>('input, textarea, [role="radio"]');
    if (first?.matches('input, textarea')) first.focus({ preventScroll: true });
  }, [page]);
}
