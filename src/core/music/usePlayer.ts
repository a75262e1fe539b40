import { useSyncExternalStore } from 'react';

import { follow, placeNow, playingNow } from './player';

/** What plays, and how. */
export const usePlayer = () => useSyncExternalStore(follow, playingNow);

/** How far the current song has come, in seconds; it changes each second. */
export const usePlayingTime = () => useSyncExternalStore(follow, placeNow);
