import type { RefObject } from 'react';

/** A phone moves its screen reader into a modal view by itself. */
export function useFocusWithin(_box: RefObject<unknown>, _open: boolean) {}
