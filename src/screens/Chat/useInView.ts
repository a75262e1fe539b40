import { useIsFocused } from '@react-navigation/native';

import { useAppInFront } from '@/core/hooks/useAppInFront';

/** Whether the screen can be seen: no other one covers it, and the app is in front. */
export function useInView() {
  const isInFront = useAppInFront();
  return useIsFocused() && isInFront;
}
