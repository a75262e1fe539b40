import { useEffect } from 'react';

import { change } from '@/core/store/Store';

/** Clears a value of the store when its screen closes. */
export function useLettingGo(type: 'GET_NEWS_DETAILS' | 'GET_NEWS_TOP_STORIES') {
  useEffect(() => () => change(type, null), [type]);
}
