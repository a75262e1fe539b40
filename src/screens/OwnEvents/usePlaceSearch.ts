import { useRef, useState } from 'react';

import { currentPosition } from '@/core/data/location';
import { addressesAt, searchPlaces } from '@/core/data/places';
import { showToast } from '@/core/device/toast';
import { useLookup } from '@/core/hooks/useLookup';
import { useTask } from '@/core/hooks/useTask';
import type { Place } from '@/core/records/places';

/** Searches for places by text, or finds the place where the member is. */
export function usePlaceSearch(onFound: (place: Place) => void) {
  const [search, setSearch] = useState('');
  const typed = useRef(0);
  const { found, failed, reload } = useLookup(search || null, searchPlaces);
  const { busy: locating, run } = useTask();

  const searchFor = (text: string) => {
    typed.current++;
    setSearch(text);
  };

  const locate = () =>
    run(async (isOpen) => {
      const before = typed.current;
      const position = await currentPosition();
      const addresses = position && (await addressesAt(position.coords));
      // If the member has typed something meanwhile, the position is ignored.
      if (!position || !isOpen() || typed.current !== before) return;
      if (addresses?.[0]) onFound(addresses[0]);
      else showToast('No address was found where you are.');
    });

  return {
    search,
    searchFor,
    places: found,
    /** Repeats a search that got no answer. Undefined if there is nothing to repeat. */
    retry: failed ? () => void reload() : undefined,
    locating,
    locate: () => void locate(),
  };
}
