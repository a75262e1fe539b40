import type { Point } from './location';
import { assertOpenable } from './openable';

/** A page without a query was opened for itself, not for something in it. */
export async function openingLink(): Promise<string | null> {
  return location.search ? location.href : null;
}

/** A link opens a page of its own in a browser: none arrives while the app runs. */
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

/** In a page of its own, or as a download. */
export const openFile = openAddress;

/** A browser asks and tells beside the address. */
export async function openAppSettings(): Promise<void> {}
