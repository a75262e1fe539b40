import { type RefObject, useLayoutEffect, useRef, useState } from 'react';

import { focusAt, type FocusPlace, placeOf } from './focusPlaces';

/**
 * The place on the screen to which the focus returns when all dialogs and sheets are closed. Needed if one
 * dialog has opened another one, and is no longer there itself.
 */
let beneath: FocusPlace | undefined;

/** Moves the focus into a dialog or sheet (`box`) when it opens, and back when it closes. */
export function useFocusWithin(box: RefObject<unknown>, open: boolean) {
  // Read during the first render: after that, a field in the box may have the focus.
  const [opener] = useState(() => placeOf(document.activeElement ?? document.body));
  const before = useRef(opener);

  useLayoutEffect(() => {
    const element = box.current as HTMLElement | null;
    if (open) before.current = enter(element, before.current);
    else leave(element, before.current);
  }, [box, open]);

  useLayoutEffect(
    () => () => {
      // The box was removed without closing first. The former element can have the focus after this render.
      queueMicrotask(() => {
        if (document.activeElement === document.body) focusAt(before.current);
      });
    },
    [],
  );
}

/** Moves the focus into a box. Returns the place where it was before. */
function enter(box: HTMLElement | null, before: FocusPlace) {
  const { activeElement, body } = document;
  const isWithin = box?.contains(activeElement) ?? false;
  const place = isWithin ? before : placeOf(activeElement ?? body);
  if (place.element !== body && !place.element.closest('[role=dialog]')) beneath = place;
  if (!isWithin) box?.focus({ preventScroll: true });
  return place;
}

/** Moves the focus out of a box, unless another element has it already. */
function leave(box: HTMLElement | null, before: FocusPlace) {
  const { activeElement, body } = document;
  if (activeElement !== body && !box?.contains(activeElement)) return;
  if (beneath && focusAt(beneath)) beneath = undefined;
  focusAt(before);
  // If there is no such element, remove the focus: the next screen in front then takes it.
  if (box?.contains(document.activeElement)) (document.activeElement as HTMLElement).blur();
}
