import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  PanResponder,
  type ViewInstance,
} from 'react-native';

import { width } from '@/components/theme/ScreenSizing';
import { useNativeDriver } from '@/platform/screen/animation';

import { FILES_TOP } from './components/StoryPage';

/** In milliseconds. A longer press only pauses the story. */
const TAP = 1000;
const STILL = 10;
const QUICK = 0.3;
/**
 * A tap left of `BACK` shows the previous file, and one right of `ON` the next file. Both are fractions of
 * the width.
 */
const BACK = 0.3;
const ON = 1 / 1.4;

/** On a long press, browsers would open a menu, and the press would end. */
const withoutMenu = {
  onContextMenu: (event: GestureResponderEvent) => {
    event.preventDefault();
    event.stopPropagation();
  },
};

interface StoryTouch {
  /** How many pages were turned. */
  slot: number;
  turn: (by: 1 | -1) => void;
  next: () => void;
  previous: () => void;
  /** Called when the pages have stopped moving. */
  settle: () => void;
  /** Called when a press begins. */
  onTouch: () => void;
}

/**
 * The gestures for stories. Holding pauses, a tap near an edge shows the previous or next file, and a
 * horizontal swipe shows another member. The sheet around the viewer handles swipes down.
 */
export function useStoryTouch(touch: StoryTouch) {
  const { slot } = touch;
  const view = useRef<ViewInstance>(null);
  const latest = useRef(touch);
  useEffect(() => {
    latest.current = touch;
  });
  const [held, setHeld] = useState(false);
  const [x] = useState(() => new Animated.Value(0));

  const settle = useEffectEvent(touch.settle);
  useEffect(() => {
    if (held) return;
    const [toValue, easing] = [-slot * width, Easing.out(Easing.cubic)];
    Animated.timing(x, { toValue, easing, duration: 260, useNativeDriver }).start(
      ({ finished }) => finished && settle(),
    );
  }, [x, slot, held]);

  const [{ panHandlers }] = useState(() => {
    let begun = 0;
    let sideways = false;
    /** The position of the pages when the press began. They may still have been moving. */
    let start = 0;
    const tap = (pageX: number, pageY: number) =>
      view.current?.measureInWindow((left, top) => {
        if (pageY - top < FILES_TOP) return;
        const part = (pageX - left) / width;
        if (part < BACK) latest.current.previous();
        else if (part > ON) latest.current.next();
      });

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        begun = performance.now();
        sideways = false;
        start = -latest.current.slot * width;
        x.stopAnimation((now) => (start = now));
        setHeld(true);
        latest.current.onTouch();
      },
      onPanResponderMove: (_event, { dx, dy }) => {
        sideways ||= Math.abs(dx) > STILL && Math.abs(dx) > Math.abs(dy);
        if (sideways) x.setValue(start + dx);
      },
      onPanResponderTerminationRequest: () => !sideways,
      onPanResponderTerminate: () => setHeld(false),
      onPanResponderRelease: (_event, { x0, y0, dx, dy, vx }) => {
        setHeld(false);
        const isFar = Math.abs(dx) > width / 4 || Math.abs(vx) > QUICK;
        if (sideways && isFar) latest.current.turn(dx < 0 ? 1 : -1);
        else if (Math.hypot(dx, dy) < STILL && performance.now() - begun <= TAP) tap(x0, y0);
      },
    });
  });

  return { view, held, x, handlers: { ...panHandlers, ...withoutMenu } };
}
