import type { Point } from '../system/location';
import { assertOpenable } from './openable';

/** Only an address with a query leads to something within the app. */
export async function openingLink(): Promise<string | null> {
  return location.search ? location.href : null;
}

/** Keeps the state of the history, which the back key needs. */
function clearAddress() {
  if (location.search) history.replaceState(history.state, '', '/');
}

/** Called when the link has been opened. Otherwise it would open again whenever the page is reloaded. */
export function forgetOpeningLink() {
  clearAddress();
  // Older entries of the history contain the link as well.
  window.addEventListener('popstate', clearAddress);
}

/** In a browser each link opens a page of its own, so none arrives while the app runs. */
export function onLink(_listener: (url: string) => void): () => void {
  return () => undefined;
}

export async function openAddress(url: string): Promise<void> {
  assertOpenable(url);
  if (/^http/i.test(url)) window.open(url, '_blank', 'noopener');
  else location.assign(url);
}

export async function openMap(_point: Point): Promise<void> {
  throw new Error('A browser has no map of its own');
}

/** Opens it in another tab, or downloads it. */
export const showFile = openAddress;

/** Does nothing: a page can't open the browser's permissions. */
export async function openAppSettings(): Promise<void> {}
