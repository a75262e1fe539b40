import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether nothing may move by itself: the person asked for less motion, or that isn't known yet. */
export function useStillness() {
  const [still, setStill] = useState(true);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setStill);
  }, []);
  return still;
}
