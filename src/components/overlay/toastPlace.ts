import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';

interface ToastPlace {
  // Distances from the edges of the app.
  top: number;
  left: number;
  right: number;
  /** Lets a toast cover a whole row. */
  minHeight?: number;
}

/** On a page without a header, this covers no more than the heading. */
const usual: ToastPlace = {
  top: edges.top + moderateScale(32),
  left: moderateScale(12),
  right: moderateScale(12),
};

/** What pages offer, the latest first. A page that isn't in front offers nothing. */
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

/** Where a toast covers nothing that can be pressed. */
export const useToastPlace = () => useSyncExternalStore(follow, placeInFront);

/** Gives a function by which a page offers a place of its own, which holds while the page is in front. */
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
