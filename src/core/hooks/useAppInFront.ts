import { useSyncExternalStore } from 'react';

import { isInForeground, isAppOpen, onForeground } from '@/platform/system/foreground';

/** Whether the app is in the foreground. */
export const useAppInFront = () => useSyncExternalStore(onForeground, isInForeground);
export const useAppOpen = () => useSyncExternalStore(onForeground, isAppOpen);
