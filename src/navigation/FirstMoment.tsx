import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** As long as a double tap takes, and shorter than anybody needs to find something on a screen. */
const DOUBLE_TAP = 300;

/**
 * Takes the touches of a screen's first moment in front: the second half of a double tap was meant
 * for the screen before.
 */
export function FirstMoment({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  const [over, setOver] = useState(false);
  useEffect(() => {
    if (!focused) return undefined;
    const timer = setTimeout(() => setOver(true), DOUBLE_TAP);
    return () => {
      clearTimeout(timer);
      setOver(false);
    };
  }, [focused]);
  return (
    <>
      {children}
      {focused && !over && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </>
  );
}
