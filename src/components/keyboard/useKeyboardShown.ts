import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { platformName } from '@/platform/system/device';

// Only iPhones send an event before the keyboard moves.
const tense = platformName === 'ios' ? 'Will' : 'Did';

/** Whether the on-screen keyboard is open. */
export function useKeyboardShown(): boolean {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(`keyboard${tense}Show`, () => setShown(true)),
      Keyboard.addListener(`keyboard${tense}Hide`, () => setShown(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return shown;
}
