import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { CommonStyle } from '@/components/theme/CommonStyle';

/** As long as a double tap takes, and shorter than anybody needs to find something on a screen. */
const DOUBLE_TAP = 300;

/**
 * Takes the taps of a screen's first moment in front: the second half of a double tap was meant for the
 * screen before. Lists scroll all the same.
 */
export function ScreenInFront({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  const cameAt = useRef(0);
  useEffect(() => {
    if (focused) cameAt.current = Date.now();
  }, [focused]);
  return (
    <View
      style={CommonStyle.displayFlex}
      onStartShouldSetResponderCapture={() => Date.now() - cameAt.current < DOUBLE_TAP}
    >
      {children}
    </View>
  );
}
