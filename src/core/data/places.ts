import { openAddress, openMap } from '@/platform/files/links';
import type { Point } from '@/platform/system/location';

import { ApiList } from '../connection/ApiList';
import { fetchJson } from '../connection/sending';
import { settings } from '../connection/settings';
import { showToast } from '../device/toast';
import { type Place, place, type PlaceDetails, placeDetails } from '../records/places';
import { list, optional, record, type Shape, text } from '../records/shape';

const places = record({ status: text, results: list(place) });

async function fetchReply<Reply>(
  address: string,
  query: string,
  reads: Shape<Reply>,
): Promise<Reply> {
  const reply = await fetchJson(`${address}?${query}&key=${ApiList.GOOGLE_API_KEY}`);
  return reads.read(reply) ?? reads.read({})!;
}

/** Asks the places service, which needs no login. Returns null, without a toast, if it fails or refuses. */
async function askForPlaces(address: string, query: string): Promise<Place[] | null> {
  try {
    const { status, results } = await fetchReply(address, query, places);
    if (['OK', 'ZERO_RESULTS'].includes(status)) return results;
    throw new Error(status);
  } catch (failure) {
    console.log(`No places found: ${(failure as Error).message}`);
    return null;
  }
}

const inAddress = ({ latitude, longitude }: Point) => `${latitude},${longitude}`;

/** The addresses at a point, the closest first; null without an answer. */
export const addressesAt = (point: Point) =>
  askForPlaces(ApiList.LOCATION_FROM_LAT_LONG, `latlng=${inAddress(point)}`);

/** The churches within five kilometres; null without an answer. */
export const churchesAround = (point: Point) =>
  askForPlaces(
    ApiList.NEAR_BY_SEARCH_LOCATION,
    `location=${inAddress(point)}&radius=5000&type=church`,
  );

/** The places that match a text; null without an answer. */
export const searchPlaces = (wanted: string) =>
  askForPlaces(ApiList.PLACES_TEXT_SEARCH, `query=${encodeURIComponent(wanted)}`);

/** The details of a place, or null if there are none. A toast says so if the request fails. */
export async function detailsOf({ place_id }: Place): Promise<PlaceDetails | null> {
  const reads = record({ result: optional(placeDetails) });
  try {
    const reply = await fetchReply(
      ApiList.PLACE_DETAILS_GOOGLE_API,
      `place_id=${encodeURIComponent(place_id)}`,
      reads,
    );
    return reply.result ?? null;
  } catch (failure) {
    showToast((failure as Error).message);
    return null;
  }
}

export const pointOf = ({ geometry: { location } }: Place): Point => ({
  latitude: location.lat,
  longitude: location.lng,
});

/** Opens a map of a point in the browser. */
export const openMapPage = (point: Point) =>
  openAddress(`${settings.mapSite}maps/place/${inAddress(point)}`);

/** Opens a point in the phone's map app, or in the browser if there is none. */
export const showOnMap = (point: Point) =>
  openMap(point)
    .catch(() => openMapPage(point))
    .catch(() => showToast('The map could not be opened.'));
