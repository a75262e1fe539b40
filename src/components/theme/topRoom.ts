import { createContext } from 'react';

import { edges } from './safeArea';

/**
 * The height that the background of a page leaves free at its top, for the status bar and the notch. Inside a
 * `ScreenWrapper`, which keeps its content below the notch, this is less.
 */
export const TopRoom = createContext(edges.top);
