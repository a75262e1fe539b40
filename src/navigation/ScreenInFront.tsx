import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';

/** The longest time between the two taps of a double tap, in ms. */
const DOUBLE_TAP = 300;

/**
 * Ignores taps in the first moment after a screen has opened. They are the second half of a double tap on
 * the screen before. Scrolling works at once.
 */
export function ScreenInFront({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  const cameAt = useRef(0);
  useEffect(() => {
    if (focused) cameAt.current = performance.now();
  }, [focused]);
  return (
    <View
      style={CommonStyle.displayFlex}
      onStartShouldSetResponderCapture={() => performance.now() - cameAt.current < DOUBLE_TAP}
    >
      {children}
    </View>
  );
}
