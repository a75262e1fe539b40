import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { platformName } from '@/platform/device';

// Only iPhones tell before the keyboard moves.
const tense = platformName === 'ios' ? 'Will' : 'Did';

/** Whether the keyboard on the screen is open. */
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
