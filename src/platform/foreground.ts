import { AppState } from 'react-native';

/** Whether the person sees the app, and not another one. */
export const isInForeground = () => AppState.currentState === 'active';

/** Whether the app is open, be it beneath something that the phone shows for a moment. */
export const isAppOpen = () => AppState.currentState !== 'background';

/** Hears when the app comes to the front or leaves it, until the returned function is called. */
export function onForeground(listener: (inFront: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', () => listener(isInForeground()));
  return () => subscription.remove();
}
