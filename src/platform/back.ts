import { BackHandler } from 'react-native';

type Handler = () => boolean;

let fallback: Handler = () => false;

// The system asks the latest subscriber first, so this early one comes last.
BackHandler.addEventListener('hardwareBackPress', () => fallback());

/** Hears the back key, the latest handler first; one that returns true has dealt with it. */
export function onBack(handler: Handler): () => void {
  // A function of its own: the system takes the same one only once.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
  return () => subscription.remove();
}

/** Runs when no handler dealt with the back key: closes the top screen, and says if there was one. */
export function setBackFallback(closeTopScreen: Handler) {
  fallback = closeTopScreen;
}

/** Closes the app on Android; other systems leave that to the person. */
export function exitApp() {
  BackHandler.exitApp();
}
