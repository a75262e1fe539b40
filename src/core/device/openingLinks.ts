import { onLink, openingLink } from '@/platform/links';

/** Opens what a deep link is about, given its query. Returns false if it is meant for another handler. */
type LinkHandler = (query: URLSearchParams) => boolean;

const queryOf = (url: string) => new URLSearchParams(url.split('#')[0].split('?')[1] ?? '');

/** Whether a link has been opened. The link that started the app is then out of date. */
let handled = false;

/** Passes the link that started the app to a handler, unless it has been opened already. */
export async function takeOpeningLink(act: LinkHandler) {
  if (handled) return;
  const url = await openingLink().catch(() => null);
  if (url && !handled && act(queryOf(url))) handled = true;
}

/**
 * Passes links that are opened while the app is running to a handler, until the returned function is
 * called.
 */
export function hearLinks(act: LinkHandler) {
  return onLink((url) => {
    if (act(queryOf(url))) handled = true;
  });
}
