import type { RefObject } from 'react';

/** Does nothing on phones, where a focused field opens the keyboard over the page. */
export function useFirstField(_page: RefObject<unknown>) {}
