import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { showToast } from '../device/toast';

/**
 * A layer above a screen, such as a sheet, whose data is loaded before it opens. It closes when the member
 * leaves the screen. It doesn't open if the member has left, or opened something else, before the data came.
 */
export function useFetchedLayer<Layer extends object>() {
  const [layer, setLayer] = useState<Layer | null>(null);
  const wanted = useRef<Promise<Layer>>(undefined);

  const close = useCallback(() => {
    wanted.current = undefined;
    setLayer(null);
  }, []);
  useFocusEffect(useCallback(() => close, [close]));

  const open = useCallback(async (fetching: Promise<Layer>) => {
    wanted.current = fetching;
    const fetched = await fetching.catch(() => null);
    if (wanted.current !== fetching) return;
    if (fetched) setLayer(fetched);
    else showToast('This could not be opened. Please try again.');
  }, []);

  return { layer, open, close };
}
