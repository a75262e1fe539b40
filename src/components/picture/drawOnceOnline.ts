import type { SyntheticEvent } from 'react';

import { onSocket } from '@/core/connection/socket';

/** Draws one of the app's own pictures that couldn't be fetched once the connection is back. */
export function drawOnceOnline({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) {
  // Browsers draw a sign for a broken image.
  image.style.visibility = 'hidden';
  const stop = onSocket('back', () => {
    stop();
    image.style.visibility = '';
    image.src = image.src;
  });
}

/** The addresses of masks that the browser has fetched. */
const fetched = new Set<string>();

/**
 * The same for an element that shows such a picture as its mask, with the address in its `data-shape`. A
 * broken mask raises no error, so an unseen image fetches the same file.
 */
export function drawShapeOnceOnline(element: HTMLElement | null) {
  const address = element?.dataset.shape;
  if (!element || !address || fetched.has(address)) return undefined;
  const image = new Image();
  let isLate = false;
  let stop = () => {};
  image.onload = () => {
    fetched.add(address);
    if (isLate) drawMaskAnew(element);
  };
  image.onerror = () => {
    isLate = true;
    stop = onSocket('back', () => {
      stop();
      image.src = address;
    });
  };
  image.src = address;
  return () => stop();
}

/** A browser fetches a mask only when the element gets it. */
function drawMaskAnew({ style }: HTMLElement) {
  const { mask } = style;
  style.mask = 'none';
  requestAnimationFrame(() => (style.mask = mask));
}
