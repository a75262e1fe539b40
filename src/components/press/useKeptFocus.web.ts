import { useEffect } from 'react';

import { type FocusPlace, isReachable, placeOf, successorAt } from './focusPlaces';

function isInWindow(element: HTMLElement) {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
}

/**
 * When the focused element disappears, such as a row of a list, what follows gets the focus. If something else is
 * loading in its place, that gets the focus later. A button that was disabled for a while gets it back.
 */
export function useKeptFocus() {
  useEffect(() => {
    let place: FocusPlace | null = null;
    const remember = ({ target }: FocusEvent) => {
      const element = target as HTMLElement;
      const dialog = element.closest('[role=dialog]');
      // A press can remove its row, and cover the page with a spinner. What follows gets the focus after that.
      if (place && !place.element.isConnected && dialog && dialog !== place.page) return;
      // Only for people who use a keyboard. After a tap, a focused field would open the one of a phone.
      const isByKey = element.matches(':focus-visible:not(input, textarea)');
      place = isByKey ? placeOf(element) : null;
    };
    // A press elsewhere can take the focus from an element without giving it to another one.
    const forget = ({ target }: PointerEvent) => {
      if (!place?.element.contains(target as Node)) place = null;
    };
    const observer = new MutationObserver((changes) => {
      if (!place || document.activeElement !== document.body) return;
      const { element } = place;
      if (element.isConnected) {
        // A button can be disabled while it is busy, and has the focus again afterwards.
        const isSwitched = changes.some(
          ({ type, target }) => type === 'attributes' && target === element,
        );
        if (isSwitched) element.focus({ preventScroll: true });
        return;
      }
      const next = successorAt(place);
      if (next && !isReachable(next)) return;
      place = null;
      // A list also removes rows that the person has scrolled far away. The focus must not scroll back.
      if (next && isInWindow(next)) next.focus();
    });
    document.addEventListener('focusin', remember);
    document.addEventListener('pointerdown', forget);
    observer.observe(document.body, {
      childList: true,
      subtree: true,
      attributeFilter: ['disabled'],
    });
    return () => {
      document.removeEventListener('focusin', remember);
      document.removeEventListener('pointerdown', forget);
      observer.disconnect();
    };
  }, []);
}
