import { Linking } from 'react-native';

import { assertOpenable } from './openable';

/** The link that started the app. */
export async function openingLink(): Promise<string | null> {
  return (await Linking.getInitialURL()) ?? null;
}

/** Hears the links that are opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Leaves the app for a web page, a mail address or the store listing; any other address rejects. */
export async function openAddress(url: string): Promise<void> {
  assertOpenable(url);
  await Linking.openURL(url);
}
