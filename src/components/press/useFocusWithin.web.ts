import { type RefObject, useLayoutEffect, useRef } from 'react';

import { focusOneOf, placesFrom } from './focusPlaces';

/**
 * The elements on the screen to which the focus can return when all dialogs and sheets are closed, the best
 * first. Needed if one dialog has opened another one, and is no longer there itself.
 */
let beneath: HTMLElement[] = [];

/** Moves the focus into a dialog or sheet (`box`) when it opens, and back when it closes. */
export function useFocusWithin(box: RefObject<unknown>, open: boolean) {
  // Read during the first render: after that, a field in the box may have the focus.
  const before = useRef([document.activeElement as HTMLElement]);

  useLayoutEffect(() => {
    const element = box.current as HTMLElement | null;
    if (open) before.current = enter(element, before.current);
    else leave(element, before.current);
  }, [box, open]);

  useLayoutEffect(
    () => () => {
      // The box was removed without closing first. The former element can have the focus after this render.
      queueMicrotask(() => {
        if (document.activeElement === document.body) focusOneOf(before.current);
      });
    },
    [],
  );
}

/**
 * Moves the focus into a box. Returns the element that had it before, and those around it: its row may be
 * gone when the box closes.
 */
function enter(box: HTMLElement | null, before: HTMLElement[]) {
  const { activeElement, body } = document;
  const isWithin = box?.contains(activeElement) ?? false;
  const place = ((isWithin ? before[0] : activeElement) ?? body) as HTMLElement;
  const around = placesFrom(place);
  if (place !== body && !place.closest('[role=dialog]')) beneath = around;
  if (!isWithin) box?.focus({ preventScroll: true });
  return [place, ...around];
}

/** Moves the focus out of a box, unless another element has it already. */
function leave(box: HTMLElement | null, before: HTMLElement[]) {
  const { activeElement, body } = document;
  if (activeElement !== body && !box?.contains(activeElement)) return;
  if (focusOneOf(beneath)) beneath = [];
  focusOneOf(before);
  // If there is no such element, remove the focus: the next screen in front then takes it.
  if (box?.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
}
