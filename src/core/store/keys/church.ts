import { key } from '../slice';

export const nearbyChurchKeys = {
  currentLocation: key('USER_CURRENT_LOCATION_IN_LAT_LONG', null as unknown),
  currentLocationDetailsFromLatLong: key('LOCATION_DETAILS_FROM_LAT_LONG', null as unknown),
  locationNearByChurch: key('LOCATION_NEARBY_CHURCH', null as unknown, 'payload'),
};
