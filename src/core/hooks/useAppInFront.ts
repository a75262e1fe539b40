import { useSyncExternalStore } from 'react';

import { isInForeground, isAppOpen, onForeground } from '@/platform/foreground';

/** Draws again when the answer changes. */
export const useAppInFront = () => useSyncExternalStore(onForeground, isInForeground);
export const useAppOpen = () => useSyncExternalStore(onForeground, isAppOpen);
