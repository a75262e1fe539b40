import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** True if animations should be off: the system is set to less motion, or the setting isn't known yet. */
export function useStillness() {
  const [still, setStill] = useState(true);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setStill);
  }, []);
  return still;
}
