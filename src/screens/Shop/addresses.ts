import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import type { ApiReply } from '@/core/records/reply';
import { list, text } from '@/core/records/shape';
import { type DeliveryAddress, deliveryAddress } from '@/core/records/shop';

/** The member's delivery addresses, loaded whenever the screen is shown. */
export const useAddresses = () =>
  useLoad(
    {
      path: ApiList.ALL_ADDRESS_URL,
      reads: list<DeliveryAddress>(deliveryAddress),
      mayBeNone: true,
      urlencoded: true,
    },
    { onFocus: true },
  );

/** The address to which the cart is delivered. */
export const chosenIn = (addresses: DeliveryAddress[]) =>
  addresses.find(({ default_address }) => default_address === 1);

export const placeName = ({ address_type }: DeliveryAddress) =>
  address_type === '1' ? 'Home' : 'Office';

export function addressText({ address, town, city, state, pin, landmark }: DeliveryAddress) {
  const place = `${[address, town, city, state].filter(Boolean).join(', ')} -${pin}`;
  return landmark ? `${place}\n(${landmark})` : place;
}

/** The message of an answer. Some requests about addresses return it in `data`. */
export const saidIn = ({ data, message }: ApiReply) => text.read(data) || message;
