/*
 * Keeps the member's position, the place found for it and the churches nearby, each null until it
 * is set.
 */
import type { Position } from '@/platform/system/location';

import type { Place } from '../../records/places';
import { key } from './slice';

/**
 * Only the churches travel in the `payload` field of their action; `change` takes that name from
 * the row.
 */
export const nearbyChurchKeys = {
  currentLocation: key('USER_CURRENT_LOCATION_IN_LAT_LONG', null as Position | null),
  currentLocationDetailsFromLatLong: key('LOCATION_DETAILS_FROM_LAT_LONG', null as Place | null),
  locationNearByChurch: key('LOCATION_NEARBY_CHURCH', null as Place[] | null, 'payload'),
};
