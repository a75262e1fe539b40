import { onLink, openingLink } from '@/platform/links';

/** Acts on a link's query. Returns false for a link that is meant for another handler. */
type LinkHandler = (query: URLSearchParams) => boolean;

const queryOf = (url: string) => new URLSearchParams(url.split('#')[0].split('?')[1] ?? '');

/** The link that started the app is followed only once, by the first handler that understands it. */
let handled = false;

export async function takeOpeningLink(act: LinkHandler) {
  if (handled) return;
  const url = await openingLink().catch(() => null);
  if (url && !handled && act(queryOf(url))) handled = true;
}

/** Hears of links that are opened while the app runs. */
export function hearLinks(act: LinkHandler) {
  return onLink((url) => {
    if (act(queryOf(url))) handled = true;
  });
}
