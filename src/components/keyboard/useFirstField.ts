import type { RefObject } from 'react';

/** A phone's keyboard would come up over the page, so its fields wait to be tapped. */
export function useFirstField(_page: RefObject<unknown>) {}
