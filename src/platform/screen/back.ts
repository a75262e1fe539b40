import { BackHandler } from 'react-native';

type Handler = () => boolean;

let fallback: Handler = () => false;

// The system asks the latest subscriber first, so this early one is asked last.
BackHandler.addEventListener('hardwareBackPress', () => fallback());

/**
 * Adds a handler for the back key. The latest handler is called first. If it returns true, the others aren't
 * called.
 */
export function onBack(handler: Handler): () => void {
  // The system ignores a function that it knows already, so each subscriber gets one of its own.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
  return () => subscription.remove();
}

/**
 * Sets the function that is called if no handler has returned true. It returns whether there was a screen to
 * close.
 */
export function setBackFallback(closeTopScreen: Handler) {
  fallback = closeTopScreen;
}

/** Closes the app on Android. Other systems don't allow this. */
export function exitApp() {
  BackHandler.exitApp();
}
