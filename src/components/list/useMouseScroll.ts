import type { RefObject } from 'react';

interface Scrolling {
  getScrollableNode: () => unknown;
}

/** Does nothing on phones, where fingers scroll the list. */
export function useMouseScroll(_list: RefObject<Scrolling | null>) {}
