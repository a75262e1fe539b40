import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

/** Hears when the app comes to the front or leaves it, until the returned function is called. */
export function onForeground(listener: (inFront: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', () => listener(isInForeground()));
  return () => subscription.remove();
}
