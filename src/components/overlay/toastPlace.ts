import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';

interface ToastPlace {
  // The distances from the edges of the app.
  top: number;
  left: number;
  right: number;
  /** Makes a short toast as high as the row that it covers. */
  minHeight?: number;
}

/** The place on pages without a `Header`. The toast covers the heading there, but no buttons. */
const usual: ToastPlace = {
  top: edges.top + moderateScale(32),
  left: moderateScale(12),
  right: moderateScale(12),
};

/** Functions that return a page's place for toasts while the page is in front; the latest page first. */
const offers: (() => ToastPlace | undefined)[] = [];
const followers = new Set<() => void>();

const tell = () => followers.forEach((follower) => follower());
const follow = (follower: () => void) => {
  followers.add(follower);
  return () => void followers.delete(follower);
};

function placeInFront() {
  for (const offer of offers) {
    const place = offer();
    if (place) return place;
  }
  return usual;
}

/** The place for toasts on the present screen, where they cover no buttons. */
export const useToastPlace = () => useSyncExternalStore(follow, placeInFront);

/** Returns a function that sets the place for toasts while this page is in front. */
export function useOfferToastPlace() {
  const screen = useContext(NavigationContext);
  const place = useRef<ToastPlace>(undefined);

  useEffect(() => {
    const offer = () => ((screen?.isFocused() ?? true) ? place.current : undefined);
    offers.unshift(offer);
    tell();
    return () => {
      offers.splice(offers.indexOf(offer), 1);
      tell();
    };
  }, [screen]);

  return useCallback((offered: ToastPlace) => {
    place.current = offered;
    tell();
  }, []);
}
