import { Linking } from 'react-native';

import { platformName } from '../system/device';
import type { Point } from '../system/location';
import { localFile } from './localFile';
import { assertOpenable } from './openable';

/** The link that started the app. */
export async function openingLink(): Promise<string | null> {
  return (await Linking.getInitialURL()) ?? null;
}

/** Does nothing: a phone passes a link to the app only once. */
export function forgetOpeningLink() {}

/** Calls `listener` for each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens a web page, a mail or a phone number in another app. See `assertOpenable` for what is allowed. */
export async function openAddress(url: string): Promise<void> {
  assertOpenable(url);
  await Linking.openURL(url);
}

/** Shows a point in the phone's map app. Rejects if there is none. */
export async function openMap({ latitude, longitude }: Point): Promise<void> {
  const place = `${latitude},${longitude}`;
  const android = `geo:${place}?center=${place}&q=${place}&z=16`;
  await Linking.openURL(platformName === 'ios' ? `maps:${place}` : android);
}

/**
 * Shows a file from the server in an app that can open it. Rejects if there is none. `type` is used if the
 * phone doesn't know the media type itself, as Android doesn't if the file's name contains a space.
 */
export async function showFile(address: string, type?: string): Promise<void> {
  const file = await localFile(address);
  await file.preview({ mimeType: file.type || type });
}

/** Opens the phone's settings for this app, where the person can change its permissions. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}
