import { buildDynamicLink, type LinkQuery, onShare } from '../data/shareLinks';
import { useTask } from './useTask';

/** Shares links from one screen. `busy` lasts until the link is made. */
export function useShareLink() {
  const { busy, run } = useTask();

  /** The link, or null when it could not be made. */
  const makeLink = (query: LinkQuery) => run(() => buildDynamicLink(query).catch(() => null));

  async function shareLink(query: LinkQuery) {
    const link = await makeLink(query);
    if (link) await onShare(link);
  }

  return { busy, makeLink, shareLink };
}
