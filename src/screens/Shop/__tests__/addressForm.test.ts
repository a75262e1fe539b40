/*
 * Checks which message the address form gives for a wrong entry. Each case changes a few fields of
 * a valid address and compares the first message found.
 */
import { faultsIn } from '@/shared/forms/fields';

import { addressFields } from '../addressForm';

/**
 * Passes as it stands, even with an empty landmark, so a message in a case comes from its change.
 */
const RIGHT = {
  name: 'Daniel Osei',
  mobile: '90000',
  pin: '560014',
  city: 'Larkmere',
  state_id: 'Greenvale',
  address: '3',
  town: 'Quay Street',
  landmark: '',
};

/** The first message, which is the one that the member sees. */
const faultIn = (change: object) =>
  Object.values(faultsIn(addressFields, { ...RIGHT, ...change })).find(Boolean);

// With name and pin both empty, the name's message comes first.
test.each([
  [{}, undefined],
  [{ name: '', pin: '' }, "Name Can't Be Empty."],
  [{ name: 'a'.repeat(31) }, "Name Can't Be Empty."],
  [{ mobile: '' }, 'Invalid/Empty Mobile Number.'],
  [{ mobile: '+49 170' }, 'Invalid/Empty Mobile Number.'],
  [{ pin: '56001' }, 'Invalid/Empty PinCode.'],
  [{ pin: '56001a' }, 'Invalid/Empty PinCode.'],
  [{ pin: '-56001' }, undefined],
  [{ city: '' }, 'Empty City.'],
  [{ state_id: 'a'.repeat(31) }, 'Empty State.'],
  [{ address: '' }, 'Empty Flat, House no, Building, Company, Apartment.'],
  [{ town: '' }, 'Empty Area, Street, Sector, Village.'],
])('an address with %j gets the message: %s', (change, fault) => {
  expect(faultIn(change)).toBe(fault);
});
