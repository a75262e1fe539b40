import { type Position, readPosition } from '@/platform/location';

import { sameLogin } from '../connection/session';
import { showToast } from '../device/toast';
import type { Place } from '../records/places';
import { change, Store } from '../store/Store';
import { addressesAt, churchesAround, pointOf } from './places';

/** Where the device is; null when it can't or may not tell. A refusal is said. */
export async function currentPosition(): Promise<Position | null> {
  const isSameLogin = sameLogin();
  const reading = await readPosition();
  if (reading.kind === 'denied' && isSameLogin())
    showToast('Permission to access location was denied');
  return reading.kind === 'found' ? reading.position : null;
}

/**
 * Finds out where the member is, the address there, and the churches around it. Says whether there is an
 * address; the churches may come later.
 */
export async function GetCurrentLocation(): Promise<boolean> {
  const isSameLogin = sameLogin();
  const position = await currentPosition();
  if (!position || !isSameLogin()) return false;
  Store.dispatch(change('USER_CURRENT_LOCATION_IN_LAT_LONG', position));
  const addresses = await addressesAt(position.coords);
  if (!addresses || !isSameLogin()) return false;
  const [address] = addresses;
  if (address) Store.dispatch(change('LOCATION_DETAILS_FROM_LAT_LONG', address));
  void showChurches(address, isSameLogin);
  return address !== undefined;
}

async function showChurches(address: Place | undefined, isWanted: () => boolean) {
  const churches = address ? await churchesAround(pointOf(address)) : [];
  if (churches && isWanted()) Store.dispatch(change('LOCATION_NEARBY_CHURCH', churches));
}
