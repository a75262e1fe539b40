import { useEffect } from 'react';

import { change, Store } from '@/core/store/Store';

/** Empties what the store holds for one screen, however that is left. */
export function useLettingGo(type: 'GET_NEWS_DETAILS' | 'GET_NEWS_TOP_STORIES') {
  useEffect(() => () => void Store.dispatch(change(type, null)), [type]);
}
