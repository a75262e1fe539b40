import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** A finger's width and height. */
const LEAST = 44;
const missing = (size: number) => Math.max(0, (LEAST - size) / 2);

/** Lets something small be pressed beside its edges too. */
export function useReach() {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const [across, down] = [missing(layout.width), missing(layout.height)];
    if (across !== (hitSlop?.left ?? 0) || down !== (hitSlop?.top ?? 0)) {
      setHitSlop({ top: down, right: across, bottom: down, left: across });
    }
  };
  return { hitSlop, onLayout };
}
