import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { showToast } from '../device/toast';

/**
 * What lies over a screen, such as a sheet, and is fetched when it opens. It closes when the screen is left,
 * and whatever is fetched too late for that, or after something else was opened, stays closed.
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
