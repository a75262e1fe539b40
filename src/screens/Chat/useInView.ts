import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { isInForeground, onForeground } from '@/platform/foreground';

/** Whether the screen can be seen: no other one covers it, and the app is in front. */
export function useInView() {
  const [inFront, setInFront] = useState(isInForeground);
  useEffect(() => onForeground(setInFront), []);
  return useIsFocused() && inFront;
}
