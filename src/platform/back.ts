import { BackHandler } from 'react-native';

type Handler = () => boolean;

let fallback: Handler = () => false;

// The system asks the latest subscriber first, so this early one is asked last.
BackHandler.addEventListener('hardwareBackPress', () => fallback());

/** Hears the back key. The latest handler is asked first, and one that returns true has dealt with it. */
export function onBack(handler: Handler): () => void {
  // The system ignores a function that it knows already, so each subscriber gets one of its own.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
  return () => subscription.remove();
}

/** Is called when no handler has dealt with the back key. Says whether there was a screen to close. */
export function setBackFallback(closeTopScreen: Handler) {
  fallback = closeTopScreen;
}

/** Closes the app on Android; other systems leave that to the person. */
export function exitApp() {
  BackHandler.exitApp();
}
