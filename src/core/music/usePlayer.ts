import { useSyncExternalStore } from 'react';

import { follow, placeNow, playingNow } from './player';

/** The queue with the current song, and the state of the player. */
export const usePlayer = () => useSyncExternalStore(follow, playingNow);

/** The position in the current song and its length, in seconds. It changes each second. */
export const usePlayingTime = () => useSyncExternalStore(follow, placeNow);
