import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useSyncExternalStore } from 'react';

import { edges } from '../theme/safeArea';
import { moderateScale } from '../theme/ScreenSizing';

interface ToastPlace {
  // Distances from the edges of the app.
  top: number;
  left: number;
  right: number;
  /** Covers so much altogether. */
  minHeight?: number;
}

/** A page without a header has its heading there. */
const usual: ToastPlace = {
  top: edges.top + moderateScale(32),
  left: moderateScale(12),
  right: moderateScale(12),
};

/** What pages offer, the latest first; one that isn't in front has nothing to offer. */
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

/** Gives what tells of such a place on the page around it. */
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
