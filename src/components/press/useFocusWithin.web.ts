import { type RefObject, useLayoutEffect, useRef } from 'react';

import { focusOneOf, placesFrom } from './focusPlaces';

/** Where the focus was on the screen beneath all boxes. One that follows another can return only there. */
let beneath: HTMLElement[] = [];

/** Moves the keyboard's focus into the box while it is open, and then back to where it was. */
export function useFocusWithin(box: RefObject<unknown>, open: boolean) {
  const before = useRef<Element | null>(null);

  useLayoutEffect(() => {
    const element = box.current as HTMLElement | null;
    const { activeElement, body } = document;
    const within = element?.contains(activeElement) ?? false;
    if (open && !within) {
      before.current = activeElement;
      const isBeneath = activeElement !== body && !activeElement?.closest('[role=dialog]');
      if (isBeneath) beneath = placesFrom(activeElement);
      element?.focus({ preventScroll: true });
    } else if (!open && (within || activeElement === body)) {
      if (focusOneOf(beneath)) beneath = [];
      (before.current as HTMLElement | null)?.focus({ preventScroll: true });
      // Where the place has gone, the screen that comes to the front takes the focus once it is free.
      if (within && element?.contains(document.activeElement)) {
        (document.activeElement as HTMLElement).blur();
      }
    }
  }, [box, open]);
}
