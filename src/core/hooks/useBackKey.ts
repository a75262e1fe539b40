import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { onBack } from '@/platform/back';

/** What the back key does while the screen is in front; without anything it closes the screen. */
export function useBackKey(act: (() => unknown) | undefined) {
  const latest = useRef(act);
  latest.current = act;
  const isOn = act !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (!isOn) return undefined;
      return onBack(() => {
        latest.current?.();
        return true;
      });
    }, [isOn]),
  );
}
