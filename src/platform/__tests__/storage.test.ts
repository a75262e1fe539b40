/*
 * Runs the same checks on both stores with their roles swapped, so that neither can leak into the
 * other.
 */
import { plainStore, secretStore } from '../storage/storage';

describe.each([
  ['plain', plainStore, secretStore],
  ['secret', secretStore, plainStore],
])('the %s store', (_name, store, other) => {
  test('stores, reads and removes texts without touching those of the other store', async () => {
    await other.set('guestAccessToken', 'theirs');
    await store.set('access_Token', 'old');
    await store.set('access_Token', 'ours');
    await store.set('temp_access_Token', '');

    expect(await store.get('access_Token')).toBe('ours');
    // An empty text is a value of its own and must not be read as null, which stands for a missing
    // key.
    expect(await store.get('temp_access_Token')).toBe('');
    expect(await store.get('guestAccessToken')).toBeNull();

    // A key that was never set may be in the list.
    await store.remove(['access_Token', 'temp_access_Token', 'never set']);
    expect(await store.get('access_Token')).toBeNull();
    expect(await other.get('guestAccessToken')).toBe('theirs');
    // Both stores live on between the tests. A key left behind would break the next run, or the
    // list of keys below.
    await other.remove(['guestAccessToken']);
  });
});

test('the plain store lists only its own keys', async () => {
  await plainStore.set('is_login', 'true');
  await secretStore.set('access_Token', 'secret');
  expect(await plainStore.keys()).toEqual(['is_login']);
});
