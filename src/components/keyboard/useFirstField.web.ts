import { type RefObject, useLayoutEffect } from 'react';

interface Page {
  getScrollableNode: () => unknown;
}

/**
 * Focuses the first text field when a page opens. Does nothing on a touch screen, where the keyboard would
 * open, or if the form begins with something else than a text field.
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
