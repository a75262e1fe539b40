import type { SyntheticEvent } from 'react';

import { onSocket } from '@/core/connection/socket';

/** For `onError` of an image of the app: loads the image again when the connection is back. */
export function drawOnceOnline({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) {
  // Hides the browser's icon for a broken image.
  image.style.visibility = 'hidden';
  const stop = onSocket('back', () => {
    stop();
    image.style.visibility = '';
    image.src = image.src;
  });
}

/** An invisible image that loads its file as a CSS mask does, so that the browser downloads it only once. */
export function maskImage() {
  const image = new Image();
  image.crossOrigin = 'anonymous';
  return image;
}

/** The addresses of masks that the browser has loaded. */
const fetched = new Set<string>();

/**
 * Does the same for an element whose CSS mask is such a picture. The address is in its `data-shape`. A mask
 * that can't be loaded causes no error event, so an invisible image loads the same file.
 */
export function drawShapeOnceOnline(element: HTMLElement | null) {
  const address = element?.dataset.shape;
  if (!element || !address || fetched.has(address)) return undefined;
  const image = maskImage();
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

/** Sets the mask again, because a browser doesn't repeat the download of a mask by itself. */
function drawMaskAnew({ style }: HTMLElement) {
  const { mask } = style;
  style.mask = 'none';
  requestAnimationFrame(() => (style.mask = mask));
}
