import { useEffect, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { onSocket } from '@/core/connection/socket';

import type { PictureProps } from './Picture';

const FULL_ADDRESS = /^(?:[a-z][a-z\d+.-]*:|\/)/i;

/** The full address of a picture. A path without a server belongs to the app's server. */
export function pictureAddress(path: string): string {
  return FULL_ADDRESS.test(path) ? path : ApiList.BASE_URL + path;
}

/** Decides what a `Picture` shows: the picture at `address`, or `drawn` if there is none or it fails. */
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
    /** Whether to show a grey area: while loading, or for a broken picture without a placeholder. */
    isGrey: wanted !== undefined && fit === 'cover' && (address !== undefined || !placeholder),
    onError: () => {
      setBroken(wanted);
      onReady?.(false);
    },
  };
}
