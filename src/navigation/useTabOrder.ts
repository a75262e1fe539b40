import type { RefObject } from 'react';

/** Screen readers on phones follow what they see. */
export function useTabOrder(_bar: RefObject<unknown>) {}
