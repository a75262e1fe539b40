import { done, forMember } from '../frame.ts';
import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { writeOnce } from '../writeOnce.ts';
import { notFound, said } from './replies.ts';

export interface Address {
  id: number;
  owner: number;
  name: string;
  mobile: string;
  /** Flat and building; `town` is the street or the quarter. */
  address: string;
  town: string;
  city: string;
  state: string;
  pin: string;
  landmark: string;
  /** "1" for a home address. */
  address_type: string;
  /** 1 for the address to which orders are delivered. */
  default_address: 0 | 1;
}

const GONE = 'This address is no longer there.';

const addresses = new Table<Address>();

const addressesOf = (member: Member) => addresses.rows.filter(({ owner }) => owner === member.id);

/** Finds an address of the member. */
export function addressOf(member: Member, id: unknown): Address | undefined {
  const address = addresses.get(id);
  return address?.owner === member.id ? address : undefined;
}

type Written = Omit<Address, 'id' | 'owner' | 'default_address'>;

/** Adds an address. The first one is the default address. */
export const addAddress = (member: Member, written: Written) =>
  addresses.add({
    ...written,
    owner: member.id,
    default_address: addressesOf(member).length === 0 ? 1 : 0,
  });

function readAddress(fields: Record<string, string | undefined>): Written {
  const textOf = (name: string) => (fields[name] ?? '').trim();
  return {
    name: textOf('name'),
    mobile: textOf('mobile'),
    address: textOf('address'),
    town: textOf('town'),
    city: textOf('city'),
    state: textOf('state_id'),
    pin: textOf('pin'),
    landmark: textOf('landmark'),
    address_type: textOf('address_type'),
  };
}

/** Checks an address. Returns the fault, or null. */
function faultIn({ name, mobile, address, town, city, state, pin }: Written): string | null {
  if (!name) return 'Please tell us who the parcel is for.';
  if (!/^\d{5,15}$/.test(mobile)) return 'Please check the phone number.';
  if (!/^\d{6}$/.test(pin)) return 'Please check the PIN code.';
  return address && town && city && state ? null : 'Please fill in the whole address.';
}

export const addressPaths = {
  'shop/api/allAddress': forMember(({ member }) =>
    done(addressesOf(member).map(({ owner: _owner, ...shown }) => shown)),
  ),

  'shop/api/addNewAddress': forMember((call) => {
    const written = readAddress(call.fields);
    const fault = faultIn(written);
    if (fault) return notFound(fault);
    const write = () => addAddress(call.member, written);
    return writeOnce(call, call.member.id, addresses, write, 'Your address is saved.');
  }),

  /** The form also contains `default_address`, which is ignored: the default is set by another request. */
  'shop/api/editAddress': forMember(({ member, fields }) => {
    const address = addressOf(member, fields.address_id);
    const written = readAddress(fields);
    const fault = address ? faultIn(written) : GONE;
    if (!address || fault) return notFound(fault ?? GONE);
    Object.assign(address, written);
    return said('Your address is saved.');
  }),

  /** If this was the default address, the member has to choose another one. */
  'shop/api/deleteAddress': forMember(({ member, fields }) => {
    const address = addressOf(member, fields.address_id);
    if (!address) return notFound(GONE);
    addresses.remove(address);
    return said('Your address is deleted.');
  }),

  'shop/api/chooseAddress': forMember(({ member, fields }) => {
    const chosen = addressOf(member, fields.address_id);
    if (!chosen) return notFound(GONE);
    addressesOf(member).forEach((one) => (one.default_address = one === chosen ? 1 : 0));
    return said(`We deliver to ${chosen.town}, ${chosen.city}.`);
  }),
};
