import type { RefObject } from 'react';

/** Does nothing on phones, whose screen readers find the tab bar without help. */
export function useTabOrder(_bar: RefObject<unknown>) {}
