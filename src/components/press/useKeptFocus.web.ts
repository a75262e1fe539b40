import { useEffect } from 'react';

import { focusOneOf, placesFrom } from './focusPlaces';

function isInWindow(place: HTMLElement) {
  const { top, right, bottom, left } = place.getBoundingClientRect();
  return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
}

/** When the focused element disappears, such as a row of a list, the next one gets the focus. */
export function useKeptFocus() {
  useEffect(() => {
    let places: HTMLElement[] = [];
    const remember = ({ target }: FocusEvent) => {
      const element = target as HTMLElement;
      // Only for people who use a keyboard. After a tap, a focused field would open the one of a phone.
      const isByKey = element.matches(':focus-visible:not(input, textarea)');
      places = isByKey ? placesFrom(element) : [];
    };
    const observer = new MutationObserver(() => {
      const isGone = places.length > 0 && !places[0].isConnected;
      if (!isGone || document.activeElement !== document.body) return;
      const next = places.find(({ isConnected }) => isConnected);
      // A list also removes rows that the person has scrolled far away. The focus must not scroll back.
      if (next && isInWindow(next)) focusOneOf(places);
      else places = [];
    });
    document.addEventListener('focusin', remember);
    observer.observe(document.body, { childList: true, subtree: true });
    return () => {
      document.removeEventListener('focusin', remember);
      observer.disconnect();
    };
  }, []);
}
