import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { onSocket } from '@/core/connection/socket';

import type { PictureProps } from './Picture';

const FULL_ADDRESS = /^(?:[a-z][a-z\d+.-]*:|\/)/i;

/** Where a picture lies: server paths start at the server's root. */
export function pictureAddress(path: string): string {
  return FULL_ADDRESS.test(path) ? path : ApiList.BASE_URL + path;
}

/** What a picture shows now: the one at `address`, or `drawn` where that is missing or broken. */
export function usePictureSource({ source, placeholder, fit = 'cover', onReady }: PictureProps) {
  const [broken, setBroken] = useState<string>();
  useEffect(
    () => (broken === undefined ? undefined : onSocket('back', () => setBroken(undefined))),
    [broken],
  );
  const wanted = typeof source === 'string' && source !== '' ? pictureAddress(source) : undefined;
  const address = wanted === broken ? undefined : wanted;
  return {
    address,
    drawn: typeof source === 'string' ? placeholder : (source ?? placeholder),
    /** Marks its place while it loads, and for good where nothing stands in for a broken one. */
    isGrey: wanted !== undefined && fit === 'cover' && (address !== undefined || !placeholder),
    onError: () => {
      setBroken(wanted);
      onReady?.(false);
    },
  };
}
