import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBack } from '@/platform/back';

import { useLatest } from './useLatest';

/** What the back key does while the screen is in front; without anything it closes the screen. */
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
