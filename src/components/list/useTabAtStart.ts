import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native';

import { moderateScale } from '../theme/ScreenSizing';
import { useMouseScroll } from './useMouseScroll';

/** The space before the first tab. */
export const TAB_EDGE = moderateScale(15);

/** Scrolls a row of tabs so that the selected one is at its start, where it is always fully visible. */
export function useTabAtStart(current: string) {
  const strip = useRef<ScrollViewInstance>(null);
  const places = useRef(new Map<string, number>());
  useMouseScroll(strip);
  useEffect(() => {
    const x = places.current.get(current);
    if (x !== undefined) strip.current?.scrollTo({ x: x - TAB_EDGE, animated: true });
  }, [current]);
  const noteTab =
    (name: string) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      void places.current.set(name, nativeEvent.layout.x);
  return { strip, noteTab };
}
