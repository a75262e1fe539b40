import { useEffect, useEffectEvent, useState } from 'react';

import { GetCurrentLocation } from '@/core/data/location';
import { churchesAround, pointOf } from '@/core/data/places';
import { useLookup } from '@/core/hooks/useLookup';
import { useTask } from '@/core/hooks/useTask';
import type { Place } from '@/core/records/places';
import { useStore } from '@/core/store/Store';
import type { Point } from '@/platform/location';

import { calculateDistance } from './distance';

/** Whoever has walked no further, in kilometres, has the same churches around. */
const SAME_PLACE = 0.5;
/** No church that is nearby lies further away, in kilometres. */
const NEARBY = 10;
/** Finding the member again within this time would only bring the same. */
const PAUSE = 1500;

export interface NearChurch {
  church: Place;
  /** In kilometres. */
  distance: number;
}

const nearestFirst = (churches: Place[], point: Point): NearChurch[] =>
  churches
    .map((church) => ({ church, distance: calculateDistance(point, pointOf(church)) }))
    .sort((a, b) => a.distance - b.distance);

/** The churches around the place that the member looks at: at first where they are. */
export function useChurches() {
  const here = useStore((state) => state.nearbyChurchReducer.currentLocationDetailsFromLatLong);
  const known = useStore((state) => state.nearbyChurchReducer.locationNearByChurch);
  const [place, lookAt] = useState<Place | null>(null);
  const { busy: locating, run } = useTask();
  const [times, setTimes] = useState(0);

  const centre = place ?? here;
  const point = centre && pointOf(centre);
  // The churches that are known may still be those of an earlier place.
  const isAround = (church: Place) =>
    point !== null && calculateDistance(point, pointOf(church)) < NEARBY;
  const { about, found, failed, reload } = useLookup(
    point && { ...point, times },
    churchesAround,
    known?.some(isAround) ? known : null,
  );

  /** Leaves the place that is looked at, unless the member chooses another one meanwhile. */
  async function find(waits = false) {
    const isFound = await GetCurrentLocation(waits);
    if (isFound) lookAt((now) => (now === place ? null : now));
    return isFound;
  }
  /** Looks for the churches anew even where the member hasn't moved. */
  async function findAgain() {
    if (await find(true)) setTimes(times + 1);
  }
  const begin = useEffectEvent(() => void run(() => find()));
  useEffect(() => begin(), []);

  function churches() {
    // A place without an address has no churches either.
    if (!point) return known && [];
    const isHere = about && calculateDistance(about, point) < SAME_PLACE;
    return isHere ? found && nearestFirst(found, point) : null;
  }

  return {
    centre,
    lookAt,
    locating,
    locate: () =>
      run(() => Promise.all([findAgain(), new Promise((end) => setTimeout(end, PAUSE))])),
    churches: churches(),
    failed: point ? failed : !locating,
    reload,
  };
}
