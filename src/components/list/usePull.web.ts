import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** How far a list has to be pulled down to load it again, in pixels. */
export const FAR = 70;

type TouchHandler = (event: GestureResponderEvent) => void;
export type TouchEvents = Partial<
  Record<'onTouchStart' | 'onTouchMove' | 'onTouchEnd' | 'onTouchCancel', TouchHandler>
>;

/**
 * Follows a finger that pulls a list down beyond its first row. `touches` are properties for the list, and
 * call those that it has already.
 */
export function usePull(list: TouchEvents = {}, onPulled: () => void) {
  const start = useRef<{ x: number; y: number }>(null);
  const [pulled, setPulled] = useState(0);

  const end = () => {
    start.current = null;
    setPulled(0);
  };
  const touches: TouchEvents = {
    onTouchStart: (event) => {
      list.onTouchStart?.(event);
      const { pageX: x, pageY: y } = event.nativeEvent.touches[0];
      const { scrollTop } = event.currentTarget as unknown as Element;
      start.current = scrollTop <= 0 ? { x, y } : null;
    },
    onTouchMove: (event) => {
      list.onTouchMove?.(event);
      if (!start.current) return;
      const { pageX, pageY } = event.nativeEvent.touches[0];
      const across = Math.abs(pageX - start.current.x);
      const down = pageY - start.current.y;
      // The finger scrolls the list, or turns the pages of something in it.
      if (pulled === 0 && across > down) start.current = null;
      // The list follows more slowly than the finger.
      else setPulled(Math.max(0, Math.min(down / 2, FAR)));
    },
    onTouchEnd: (event) => {
      list.onTouchEnd?.(event);
      if (pulled === FAR) onPulled();
      end();
    },
    onTouchCancel: (event) => {
      list.onTouchCancel?.(event);
      end();
    },
  };
  return { pulled, touches };
}
