import { AppState, Platform } from 'react-native';

/** Whether the app is in the foreground. */
export const isInForeground = () => AppState.currentState === 'active';

/**
 * Like `isInForeground`, but also true while the phone covers the app for a moment, for example with a call.
 */
export const isAppOpen = () => AppState.currentState !== 'background';

/** Calls `listener` when the app enters or leaves the foreground, until the returned function is called. */
export function onForeground(listener: (inFront: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', () => listener(isInForeground()));
  return () => subscription.remove();
}

/**
 * Whether the person has left the app. No sound or video may start then: they may open the app again hours later, in
 * a place where nothing should be heard. In a browser, sounds play on in a hidden tab, so it is always false there.
 */
export const isAppLeft = () => !isAppOpen() && Platform.OS !== 'web';

/**
 * Calls `listener` when the person leaves the app, and at once if they already have, until the returned function is
 * called. Sounds and videos pause then.
 */
export function onAppLeft(listener: () => void): () => void {
  const look = () => {
    if (isAppLeft()) listener();
  };
  look();
  return onForeground(look);
}

/** Resolves when the app enters the foreground. */
export const nextForeground = () =>
  new Promise<void>((resolve) => {
    const stop = onForeground((inFront) => {
      if (!inFront) return;
      stop();
      resolve();
    });
  });
