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
