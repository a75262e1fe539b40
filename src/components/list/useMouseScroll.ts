import type { RefObject } from 'react';

interface Scrolling {
  getScrollableNode: () => unknown;
}

/** Fingers scroll a list sideways without help. */
export function useMouseScroll(_list: RefObject<Scrolling | null>) {}
