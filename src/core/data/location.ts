import { type Point, type Position, readPosition } from '@/platform/location';

import { addressesAt, churchesAround, pointOf } from '../places';
import { sameLogin } from '../session';
import { change, Store } from '../store/Store';
import { showToast } from '../toast';

/** Where the device is; null when it can't or may not tell. A refusal is said. */
export async function currentPosition(): Promise<Position | null> {
  const isSameLogin = sameLogin();
  const reading = await readPosition();
  if (reading.kind === 'denied' && isSameLogin())
    showToast('Permission to access location was denied');
  return reading.kind === 'found' ? reading.position : null;
}

/** Shows where the member is, and goes on by itself to the address and the churches there. */
export async function GetCurrentLocation(): Promise<void> {
  const isSameLogin = sameLogin();
  const position = await currentPosition();
  if (!position || !isSameLogin()) return;
  Store.dispatch(change('USER_CURRENT_LOCATION_IN_LAT_LONG', position));
  void showSurroundings(position.coords, isSameLogin);
}

async function showSurroundings(point: Point, isWanted: () => boolean) {
  const addresses = await addressesAt(point);
  if (!addresses || !isWanted()) return;
  const [address] = addresses;
  if (address) Store.dispatch(change('LOCATION_DETAILS_FROM_LAT_LONG', address));
  const churches = address ? await churchesAround(pointOf(address)) : [];
  if (churches && isWanted()) Store.dispatch(change('LOCATION_NEARBY_CHURCH', churches));
}
