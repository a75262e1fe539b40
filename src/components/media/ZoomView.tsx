/*
 * Turns touches, wheel and keys into a scale and an offset, which drive animated values without
 * rendering React again. `createZoom` runs once and keeps the gesture's state in its closure, with
 * `place` as the current position. Gestures under way go through `show`, which limits the offset
 * and applies it at once; taps, keys and resets go through `glideTo`, which animates. The
 * callbacks are read from a ref at the moment of use, so they stay current.
 */
import { type ReactNode, type RefObject, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

import { useLatest } from '@/core/hooks/useLatest';
import { useNativeDriver } from '@/platform/screen/animation';

import { height, width } from '../theme/ScreenSizing';

interface ZoomViewProps {
  children: ReactNode;
  /** Called by a single tap. A double tap zooms. */
  onTap?: () => void;
  onSwipeDown?: () => void;
  onLongPress?: () => void;
}

interface Zoom {
  scale: number;
  x: number;
  y: number;
}

const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const CLOSEST = 5;
/**
 * In milliseconds, and also the delay before `onTap` is called, since a second tap may still
 * follow.
 */
const DOUBLE_TAP = 300;
const LONG_PRESS = 500;
const STILL = 8;
const SWIPED = 90;

/** Limits how far a zoomed picture can be moved, so that it stays in the window. */
function withinReach(way: number, side: number, scale: number): number {
  // The scaled content overhangs the window by this much on either side: 400 wide at scale 2 gives
  // 200. At scale 1 it is 0, so nothing can move.
  const reach = (side * (scale - 1)) / 2;
  return Math.min(reach, Math.max(-reach, way));
}

type Touches = GestureResponderEvent['nativeEvent']['touches'];

function spread([first, second]: Touches): number {
  if (!first || !second) return 0;
  return Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
}

/** Lets the person zoom its content by pinch, double tap or mouse wheel, and move it while it is zoomed. */
export function ZoomView({ children, ...callbacks }: ZoomViewProps) {
  const latest = useLatest(callbacks);
  const [zoom] = useState(() => createZoom(latest));

  return (
    <Animated.View
      {...zoom.handlers}
      {...(zoom.inBrowsers as object)}
      accessible
      role="img"
      aria-label="Picture"
      style={[styles.view, { transform: zoom.transform }]}
    >
      {children}
    </Animated.View>
  );
}

function createZoom(callbacks: RefObject<Omit<ZoomViewProps, 'children'>>) {
  const scale = new Animated.Value(1);
  const x = new Animated.Value(0);
  const y = new Animated.Value(0);
  let place = WHOLE;
  // The position from which a drag or a pinch is calculated, so that rounding and limits don't add
  // up from move to move.
  let start = WHOLE;
  let startSpread = 0;
  let lastTap = -Infinity;
  let singleTap: ReturnType<typeof setTimeout> | undefined;
  let longPress: ReturnType<typeof setTimeout> | undefined;
  let held = false;

  const show = (next: Zoom) => {
    place = {
      scale: next.scale,
      x: withinReach(next.x, width, next.scale),
      y: withinReach(next.y, height, next.scale),
    };
    scale.setValue(place.scale);
    x.setValue(place.x);
    y.setValue(place.y);
  };
  const glideTo = (next: Zoom) => {
    // Set before the animation ends, so a gesture that begins meanwhile calculates from the
    // target.
    place = next;
    const to = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, bounciness: 0, useNativeDriver });
    Animated.parallel([to(scale, next.scale), to(x, next.x), to(y, next.y)]).start();
  };
  const enlargedTo = (size: number, from: Zoom): Zoom => {
    const next = Math.min(CLOSEST, Math.max(1, size));
    // Scaling the offset too keeps the same point in the middle of the window: from scale 2 and x
    // 30 to scale 3, x becomes 45.
    const ratio = next / from.scale;
    return next === 1 ? WHOLE : { scale: next, x: from.x * ratio, y: from.y * ratio };
  };
  const tapped = () => {
    const now = performance.now();
    clearTimeout(singleTap);
    if (now - lastTap < DOUBLE_TAP) {
      glideTo(place.scale > 1 ? WHOLE : enlargedTo(2.5, place));
      // Makes a third quick tap the first of a new pair instead of another double tap.
      lastTap = -Infinity;
    } else {
      lastTap = now;
      singleTap = setTimeout(() => callbacks.current.onTap?.(), DOUBLE_TAP);
    }
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      start = place;
      startSpread = 0;
      held = false;
      longPress = setTimeout(() => {
        // Tells the release to do nothing more, otherwise lifting the finger would also count as a
        // tap.
        held = true;
        callbacks.current.onLongPress?.();
      }, LONG_PRESS);
    },
    onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
      if (Math.hypot(dx, dy) > STILL || touches.length > 1) clearTimeout(longPress);
      if (touches.length > 1) {
        const now = spread(touches);
        // The first move with two fingers sets the base. If they are then 100 apart and later 150,
        // the scale grows by 1.5. `startSpread` stays set until the next grant, so a finger left
        // over from a pinch moves nothing.
        if (startSpread === 0) {
          start = place;
          startSpread = now;
        }
        show(enlargedTo((start.scale * now) / startSpread, start));
      } else if (startSpread === 0) {
        // The unzoomed picture only follows a finger downwards, and `place` stays as it was, so a
        // short swipe can glide back.
        if (place.scale > 1) show({ ...place, x: start.x + dx, y: start.y + dy });
        else y.setValue(Math.max(0, dy));
      }
    },
    onPanResponderRelease: (_event, { dx, dy }) => {
      clearTimeout(longPress);
      if (held) return;
      if (startSpread === 0 && Math.hypot(dx, dy) < STILL) tapped();
      else if (place.scale === 1 && startSpread === 0 && dy > SWIPED)
        callbacks.current.onSwipeDown?.();
      else if (place.scale === 1) glideTo(WHOLE);
    },
    onPanResponderTerminate: () => {
      clearTimeout(longPress);
      if (place.scale === 1) glideTo(WHOLE);
    },
  });

  // With the scale last, the offsets stay in screen distances, as the finger's movement and
  // `withinReach` need.
  return {
    handlers: panHandlers,
    transform: [{ translateX: x }, { translateY: y }, { scale }],
    /** Properties for the mouse wheel and the keyboard. They have no effect on phones. */
    inBrowsers: {
      tabIndex: 0,
      // The exponent makes equal turns cancel out within the limits: a `deltaY` of 100 multiplies
      // by about 0.78, and -100 by about 1.28.
      onWheel: ({ deltaY }: { deltaY: number }) =>
        show(enlargedTo(place.scale * Math.exp(-deltaY / 400), place)),
      onKeyDown: ({ key }: { key: string }) => {
        if (key === '+' || key === '=') glideTo(enlargedTo(place.scale * 1.5, place));
        if (key === '-') glideTo(enlargedTo(place.scale / 1.5, place));
        if (key === 'Enter') callbacks.current.onLongPress?.();
        if (key === ' ') callbacks.current.onTap?.();
      },
    },
  };
}

const styles = StyleSheet.create({
  // Otherwise a pinch zooms the whole page in a browser.
  view: { touchAction: 'none' } as ViewStyle,
});
