import { type Position, readPosition } from '@/platform/system/location';

import { sameLogin } from '../connection/session';
import { showToast } from '../device/toast';
import type { Place } from '../records/places';
import { change } from '../store/Store';
import { addressesAt, churchesAround, pointOf } from './places';

const reasons = {
  denied: 'Permission to access location was denied',
  off: 'We could not find out where you are.',
};

/** Where the device is, or null if that isn't allowed or possible. A toast tells the `said` reasons. */
async function positionOr(...said: (keyof typeof reasons)[]): Promise<Position | null> {
  const isSameLogin = sameLogin();
  const reading = await readPosition();
  if (reading.kind === 'found') return reading.position;
  if (said.includes(reading.kind) && isSameLogin()) showToast(reasons[reading.kind]);
  return null;
}

/** Where the device is, or null after a toast that says why it isn't known. */
export const currentPosition = () => positionOr('denied', 'off');

/**
 * Finds the member's position, its address and the churches nearby, and puts them into the store. Resolves to
 * true if there is an address; the churches may come later. With `waits`, toasts tell what couldn't be found.
 */
export async function GetCurrentLocation(waits = false): Promise<boolean> {
  const isSameLogin = sameLogin();
  const position = await (waits ? currentPosition() : positionOr('denied'));
  if (!position || !isSameLogin()) return false;
  change('USER_CURRENT_LOCATION_IN_LAT_LONG', position);
  const addresses = await addressesAt(position.coords);
  if (!isSameLogin()) return false;
  const address = addresses?.[0];
  if (address) change('LOCATION_DETAILS_FROM_LAT_LONG', address);
  else if (waits) showToast('No address was found where you are.');
  if (addresses) void showChurches(address, isSameLogin);
  return address !== undefined;
}

async function showChurches(address: Place | undefined, isWanted: () => boolean) {
  const churches = address ? await churchesAround(pointOf(address)) : [];
  if (churches && isWanted()) change('LOCATION_NEARBY_CHURCH', churches);
}
