import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBack } from '@/platform/screen/back';

import { useLatest } from './useLatest';

/** Calls `act` when the back key is pressed on this screen. With undefined, the key closes the screen. */
export function useBackKey(act: (() => unknown) | undefined) {
  const latest = useLatest(act);
  const isOn = act !== undefined;
  useFocusEffect(
    useCallback(() => {
      if (!isOn) return undefined;
      return onBack(() => {
        latest.current?.();
        return true;
      });
    }, [isOn, latest]),
  );
}
