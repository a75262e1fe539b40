import type { ComponentProps } from 'react';

import { PlaceRows } from '@/components/form/PlaceRows';
import { Failure } from '@/components/status/Failure';
import type { Place } from '@/core/records/places';

interface FoundPlacesProps extends Omit<ComponentProps<typeof PlaceRows>, 'places' | 'by'> {
  places: Place[] | null;
  /** Repeats the last search if it got no answer, otherwise undefined. */
  retry?: () => void;
}

/** The addresses that a search has found. */
export const FoundPlaces = ({ places, retry, ...rows }: FoundPlacesProps) => (
  <>
    {retry && <Failure inline text="The places could not be loaded." onRetry={retry} />}
    {places && <PlaceRows {...rows} places={places} by="formatted_address" />}
  </>
);
