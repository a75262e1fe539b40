import { buildDynamicLink, type LinkQuery, onShare } from '../data/shareLinks';
import { useTask } from './useTask';

/** Shares links to a part of the app, such as a post. `busy` is true while the server makes the link. */
export function useShareLink() {
  const { busy, run } = useTask();

  /** Resolves to the link, or to null if the server couldn't make one. */
  const makeLink = (query: LinkQuery) => run(() => buildDynamicLink(query).catch(() => null));

  async function shareLink(query: LinkQuery) {
    const link = await makeLink(query);
    if (link) await onShare(link);
  }

  return { busy, makeLink, shareLink };
}
