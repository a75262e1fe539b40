import { useIsFocused } from '@react-navigation/native';
import { type FocusEvent, type MouseEvent, type ReactNode, useEffect, useRef } from 'react';

import { focusAt, type FocusPlace, placeOf } from '@/components/press/focusPlaces';

const DOUBLE_CLICK = 500;

/**
 * Ignores the second click of a double click whose first one has opened this screen. When the member
 * returns to the screen, the keyboard's focus returns to its former place.
 */
export function ScreenInFront({ children }: { children: ReactNode }) {
  const focused = useIsFocused();
  const cameAt = useRef(0);
  const left = useRef<HTMLElement>(null);
  const place = useRef<FocusPlace>(null);
  useEffect(() => {
    if (!focused) return undefined;
    cameAt.current = performance.now();
    const frame = requestAnimationFrame(() => {
      const { activeElement, body } = document;
      // A tab that has just been left lets go of the focus a little later.
      const isFree = activeElement === body || activeElement?.closest('[inert]');
      if (isFree && place.current) focusAt(place.current);
    });
    return () => {
      cancelAnimationFrame(frame);
      place.current = left.current && placeOf(left.current);
    };
  }, [focused]);

  const take = (event: MouseEvent) => {
    const isNew = performance.now() - cameAt.current < DOUBLE_CLICK;
    if (isNew && event.detail > 1) event.stopPropagation();
  };
  const remember = ({ target }: FocusEvent<HTMLElement>) => {
    // Fields are left out, since a focused field opens the keyboard on a phone.
    left.current = target.matches('input, textarea') ? null : target;
  };
  return (
    <div
      data-screen
      style={{ display: 'contents' }}
      onClickCapture={take}
      onFocusCapture={remember}
    >
      {children}
    </div>
  );
}
