import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

/** The smallest width and height that a finger can press well. */
const LEAST = 44;
const missing = (size: number) => Math.max(0, (LEAST - size) / 2);

/** Properties for a pressable view. If the view is small, a press slightly beside its edges counts too. */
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
