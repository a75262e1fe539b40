import { type RefObject, useLayoutEffect, useRef } from 'react';

import { focusOneOf, placesFrom } from './focusPlaces';

/** Where the focus was on the screen beneath all boxes. One that follows another can return only there. */
let beneath: HTMLElement[] = [];

/** Moves the keyboard's focus into the box while it is open, and then back to where it was. */
export function useFocusWithin(box: RefObject<unknown>, open: boolean) {
  // Asked for as the box is drawn: by the time it stands there, a field in it may have the focus.
  const before = useRef(document.activeElement);

  useLayoutEffect(() => {
    const element = box.current as HTMLElement | null;
    const { activeElement, body } = document;
    const within = element?.contains(activeElement) ?? false;
    if (open) {
      if (!within) before.current = activeElement;
      const place = before.current;
      if (place !== body && !place?.closest('[role=dialog]')) beneath = placesFrom(place);
      if (!within) element?.focus({ preventScroll: true });
    } else if (within || activeElement === body) {
      if (focusOneOf(beneath)) beneath = [];
      (before.current as HTMLElement | null)?.focus({ preventScroll: true });
      // Where the place has gone, the screen that comes to the front takes the focus once it is free.
      if (within && element?.contains(document.activeElement)) {
        (document.activeElement as HTMLElement).blur();
      }
    }
  }, [box, open]);

  useLayoutEffect(
    () => () => {
      // What has gone without closing first: the place beneath it is free again once all is drawn.
      queueMicrotask(() => {
        const place = before.current as HTMLElement | null;
        if (document.activeElement === document.body) place?.focus({ preventScroll: true });
      });
    },
    [],
  );
}
