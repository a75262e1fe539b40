import { type RefObject, useLayoutEffect, useRef } from 'react';

import { focusOneOf, placesFrom } from './focusPlaces';

/**
 * Where the focus was on the screen beneath all boxes, and what lies around that place. When one box takes
 * over from another, only this is left to return to.
 */
let beneath: HTMLElement[] = [];

/** Moves the keyboard's focus into the box while it is open, and then back to where it was. */
export function useFocusWithin(box: RefObject<unknown>, open: boolean) {
  // Read while the box is drawn: once it is there, a field in it may have taken the focus.
  const before = useRef(document.activeElement);

  useLayoutEffect(() => {
    const element = box.current as HTMLElement | null;
    if (open) before.current = enter(element, before.current);
    else leave(element, before.current);
  }, [box, open]);

  useLayoutEffect(
    () => () => {
      // It has gone without closing first. The place beneath it is free again once all is drawn.
      queueMicrotask(() => {
        if (document.activeElement === document.body) focus(before.current);
      });
    },
    [],
  );
}

const focus = (place: Element | null) =>
  (place as HTMLElement | null)?.focus({ preventScroll: true });

/** Moves the focus into a box, and gives the place that it had before. */
function enter(box: HTMLElement | null, before: Element | null) {
  const { activeElement, body } = document;
  const isWithin = box?.contains(activeElement) ?? false;
  const place = isWithin ? before : activeElement;
  if (place !== body && !place?.closest('[role=dialog]')) beneath = placesFrom(place);
  if (!isWithin) focus(box);
  return place;
}

/** Moves the focus out of a box, unless it is elsewhere already. */
function leave(box: HTMLElement | null, before: Element | null) {
  const { activeElement, body } = document;
  if (activeElement !== body && !box?.contains(activeElement)) return;
  if (focusOneOf(beneath)) beneath = [];
  focus(before);
  // Where that place has gone, the screen that comes to the front takes the focus once nothing has it.
  if (box?.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
}
