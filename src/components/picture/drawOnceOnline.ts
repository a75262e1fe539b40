import type { SyntheticEvent } from 'react';

import { onSocket } from '@/core/connection/socket';

/** For an image of the app's own in a browser, which fetches it when it is first shown. */
export function drawOnceOnline({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) {
  // Browsers draw a sign of their own for what is missing.
  image.style.visibility = 'hidden';
  const stop = onSocket('back', () => {
    stop();
    image.style.visibility = '';
    image.src = image.src;
  });
}

/** The addresses of shapes that the browser has. */
const fetched = new Set<string>();

/**
 * The same for an element that shows such a picture as its mask, by the address in its `data-shape`. A
 * mask doesn't say that it is missing: an image that nobody sees does.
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

/** A browser asks once for each mask that an element gets. */
function drawMaskAnew({ style }: HTMLElement) {
  const { mask } = style;
  style.mask = 'none';
  requestAnimationFrame(() => (style.mask = mask));
}
