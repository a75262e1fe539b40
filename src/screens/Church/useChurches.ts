import { useEffect, useEffectEvent, useState } from 'react';

import { GetCurrentLocation } from '@/core/data/location';
import { churchesAround, pointOf } from '@/core/data/places';
import { useLookup } from '@/core/hooks/useLookup';
import { useTask } from '@/core/hooks/useTask';
import type { Place } from '@/core/records/places';
import { useStore } from '@/core/store/Store';
import type { Point } from '@/platform/system/location';

import { calculateDistance } from './distance';

/** In kilometres. The churches of one place are also shown for another place if it is nearer than this. */
const SAME_PLACE = 0.5;
/** In kilometres. A church that is further away isn't nearby. */
const NEARBY = 10;
/** In milliseconds. The button that locates the member stays busy for at least this time. */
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

/** The churches around the member, or around a place that they have chosen. */
export function useChurches() {
  const here = useStore((state) => state.nearbyChurchReducer.currentLocationDetailsFromLatLong);
  const known = useStore((state) => state.nearbyChurchReducer.locationNearByChurch);
  const [place, lookAt] = useState<Place | null>(null);
  const { busy: locating, run } = useTask();
  const [times, setTimes] = useState(0);

  const centre = place ?? here;
  const point = centre && pointOf(centre);
  // The churches in the store may be those of an earlier place.
  const isAround = (church: Place) =>
    point !== null && calculateDistance(point, pointOf(church)) < NEARBY;
  const { about, found, failed, reload } = useLookup(
    point && { ...point, times },
    churchesAround,
    known?.some(isAround) ? known : null,
  );

  /**
   * Shows the churches where the member is. If the member chooses another place meanwhile, the app stays
   * there.
   */
  async function find(waits = false) {
    const isFound = await GetCurrentLocation(waits);
    if (isFound) lookAt((now) => (now === place ? null : now));
    return isFound;
  }
  /** Loads the churches again, even if the member hasn't moved. */
  async function findAgain() {
    if (await find(true)) setTimes(times + 1);
  }
  const begin = useEffectEvent(() => void run(() => find()));
  useEffect(() => begin(), []);

  function churches() {
    // If no address was found for the place, no churches can be found either.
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
