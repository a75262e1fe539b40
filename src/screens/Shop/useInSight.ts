import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/**
 * Tells whether a part of a scrolling page is fully visible. The scrolling view takes the properties in `page`,
 * and one of its direct children those in `part`.
 */
export function useInSight() {
  const [isInSight, setInSight] = useState(false);
  const page = useRef({ top: 0, height: 0 });
  const part = useRef<{ y: number; height: number }>(null);

  const look = () => {
    if (!part.current) return;
    const { y, height } = part.current;
    const { top, height: seen } = page.current;
    // Rounded sizes can be off by half a point.
    setInSight(y >= top - 0.5 && y + height <= top + seen + 0.5);
  };

  return {
    isInSight,
    page: {
      scrollEventThrottle: 32,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        page.current.height = nativeEvent.layout.height;
        look();
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        page.current.top = nativeEvent.contentOffset.y;
        look();
      },
    },
    part: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        part.current = nativeEvent.layout;
        look();
      },
    },
  };
}
