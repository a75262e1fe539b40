import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function follow(tell: () => void) {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
}

/** Whether the person sees the app, and not another one. */
export const useAppInFront = () =>
  useSyncExternalStore(follow, () => AppState.currentState === 'active');

/** Whether the app is open, be it beneath something that the phone shows for a moment. */
export const useAppOpen = () =>
  useSyncExternalStore(follow, () => AppState.currentState !== 'background');
