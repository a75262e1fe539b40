/*
 * Checks the way from the phone's position to an address and then to the churches around it, and
 * the search for places and their details. `fetch` is replaced: it takes the next entry of
 * `answers` and notes the shortened address in `asked`, so the order of `answers` has to match the
 * order of the requests. Results are read from the real store, which is reset before each test.
 */
import { showNativeToast } from '@/platform/screen/nativeToast';
import { readPosition } from '@/platform/system/location';

import { GetCurrentLocation } from '../data/location';
import { detailsOf, searchPlaces } from '../data/places';
import type { Place } from '../records/places';
import { RESET_APP } from '../store/keys/slice';
import { Store } from '../store/Store';

jest.mock('@/platform/system/location', () => ({ readPosition: jest.fn() }));
jest.mock('@/platform/screen/nativeToast', () => ({ showNativeToast: jest.fn(() => true) }));

const at = (lat: number, lng: number, name = '') => ({
  place_id: `id ${name}`,
  name,
  geometry: { location: { lat, lng } },
});
const position = {
  coords: { latitude: 50.1, longitude: 8.7, accuracy: 12.9 },
  timestamp: 1,
};

/** The next answers of the places service. An error means a lost connection. */
let answers: unknown[];
let asked: string[];

// The store and the mocks live as long as the test file, so whatever a test has left in them must
// go before the next one starts.
beforeEach(() => {
  asked = [];
  Store.dispatch({ type: RESET_APP });
  jest.mocked(showNativeToast).mockClear();
  jest.mocked(readPosition).mockResolvedValue({ kind: 'found', position } as never);
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = async (address) => {
    // Cuts off everything up to `/maps/api/`, so the tests compare just the service, the query and
    // the key.
    asked.push(String(address).replace(/^.*\/maps\/api\//, ''));
    const answer = answers.shift();
    // Throwing makes the promise of `fetch` reject, as it does without a connection. A refusal by
    // the service is an ordinary answer instead, with its own `status`.
    if (answer instanceof Error) throw answer;
    return { text: async () => JSON.stringify(answer) } as Response;
  };
});

const slice = () => Store.getState().nearbyChurchReducer;
/** Resolves after all answers have been handled. */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('the app finds the address of a position, and the churches around that address', async () => {
  const churches = [at(50.12, 8.71, 'Grace Chapel'), at(50.13, 8.72, 'Bethany Church')];
  // The first answer has two addresses. The expected second request contains 50.11,8.69, which is
  // the first of them, and neither the measured position 50.1,8.7 nor the second address.
  answers = [
    { status: 'OK', results: [at(50.11, 8.69), at(50, 8)] },
    { status: 'OK', results: churches },
  ];
  await GetCurrentLocation();
  await settled();
  expect(asked).toEqual([
    'geocode/json?latlng=50.1,8.7&key=local-places-key',
    'place/nearbysearch/json?location=50.11,8.69&radius=5000&type=church&key=local-places-key',
  ]);
  expect(slice()).toMatchObject({
    currentLocation: position,
    currentLocationDetailsFromLatLong: at(50.11, 8.69),
    locationNearByChurch: churches,
  });
});

const address = { status: 'OK', results: [at(50.11, 8.69)] };
// The last value of each row separates two outcomes: `null` means that a request failed or was
// refused, and `[]` that the service answered but had nothing usable. Invalid rows are dropped one
// by one, so a list with nothing else becomes `[]`.
test.each([
  ['the request for the address fails', [new Error('offline')], null],
  ['there is no address', [{ status: 'ZERO_RESULTS', results: [] }], []],
  ['there is no church', [address, { status: 'ZERO_RESULTS', results: [] }], []],
  ['the service refuses', [address, { status: 'OVER_QUERY_LIMIT' }], null],
  [
    'rows are invalid',
    [address, { ...address, results: [null, 'church', { name: 'Nowhere' }] }],
    [],
  ],
  ['the request for churches fails', [address, new Error('offline')], null],
])('the position is kept if %s', async (_what, given, churches) => {
  answers = given;
  await GetCurrentLocation();
  // The churches may still be on their way when `GetCurrentLocation` resolves, so the store is
  // read after a further timer.
  await settled();
  expect(slice().currentLocation).toEqual(position);
  expect(slice().locationNearByChurch).toEqual(churches);
});

test('without permission for the location, a toast says so, and no request is sent', async () => {
  jest.mocked(readPosition).mockResolvedValue({ kind: 'denied' });
  await GetCurrentLocation();
  expect(showNativeToast).toHaveBeenCalledWith('Permission to access location was denied');
  expect(asked).toEqual([]);
  expect(slice().currentLocation).toBeNull();
});

test('a search returns [] if nothing was found, and null if it failed', async () => {
  // The first answer has no `results` at all and still counts as an empty search. The second has
  // an empty list but counts as failed, so the status decides and not the list.
  answers = [{ status: 'ZERO_RESULTS' }, { status: 'REQUEST_DENIED', results: [] }, new Error()];
  expect(await searchPlaces('Mill & Well 5')).toEqual([]);
  expect(asked).toEqual(['place/textsearch/json?query=Mill%20%26%20Well%205&key=local-places-key']);
  expect(await searchPlaces('Mill')).toBeNull();
  expect(await searchPlaces('Mill')).toBeNull();
});

test('fields that are missing in the details of a place are empty', async () => {
  const church = at(50.12, 8.71, 'Grace Chapel') as Place;
  answers = [{ result: { ...church, reviews: [{ rating: 4.5 }] } }, {}, new Error('offline')];
  expect(await detailsOf(church)).toMatchObject({
    website: '',
    reviews: [{ author_name: '', rating: 4.5, text: '' }],
  });
  expect(await detailsOf(church)).toBeNull();
  // An answer without a `result` gives `null` silently. The toast about the connection comes only
  // with the next call, whose request throws.
  expect(showNativeToast).not.toHaveBeenCalled();
  expect(await detailsOf(church)).toBeNull();
  expect(showNativeToast).toHaveBeenCalledWith('Please check your internet connection');
});
