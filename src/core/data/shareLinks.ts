import { shareText } from '@/platform/files/share';

import { ApiList } from '../connection/ApiList';
import { findTarget, post_params, RequestFailure, sendForm } from '../connection/sending';
import { settings } from '../connection/settings';
import { showToast } from '../device/toast';
import type { Id } from '../records/shape';

/** What a shared link can open. The keys are also the names of the link's parameters. */
export type LinkQuery =
  | { type: 'post'; post_id: Id; post_userId: Id }
  | { type: 'store'; id: Id; pp_id: Id }
  | { type: 'liveEvent'; id: Id }
  | { type: 'refer'; referid: string }
  | { type: 'news'; newsId: Id };

async function shorten(link: string): Promise<string> {
  const reply = await sendForm(settings.shortLinkService, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: post_params({
      link,
      domain: settings.shortLinkDomain,
      androidPackage: settings.packageId,
      iosBundle: settings.packageId,
      iosStoreId: '',
      forcedRedirect: true,
      suffix: 'unguessable',
    }),
  });
  if (Number(reply.status) === 200 && typeof reply.data === 'string') return reply.data;
  const reason = reply.code ?? reply.message;
  throw reason ? new Error(String(reason)) : new RequestFailure(true);
}

/** The address of all full links. Only their queries differ. */
const LONG = `${ApiList.BASE_URL}activity-link`;

/** The full link, which a short link leads to. */
export const longLink = (query: LinkQuery) => `${LONG}?${post_params(query)}`;

/**
 * Finds the full link behind a short one, and returns any other link as it is. A phone passes short links to
 * the app before a browser could follow them. Rejects if they lead elsewhere, or without a connection.
 */
export async function fullLink(link: string): Promise<string> {
  const isShort = link.startsWith(settings.shortLinkDomain.replace(/\/?$/, '/'));
  if (!isShort || link.startsWith(LONG)) return link;
  const target = await findTarget(link);
  if (!target.startsWith(LONG)) throw new Error('This link could not be opened.');
  return target;
}

/**
 * Makes a link that opens the app and shows, for example, a post. The link is short if a service for short
 * links is set up. If that service fails, a toast says why, and the promise rejects.
 */
export async function buildDynamicLink(query: LinkQuery): Promise<string> {
  const link = longLink(query);
  if (!settings.shortLinkService) return link;
  return shorten(link).catch((failure: Error) => {
    showToast(failure.message);
    throw failure;
  });
}

/** Opens the system's share menu with a text. */
export async function onShare(message: string) {
  try {
    if ((await shareText(message)) === 'copied') showToast('Link copied');
  } catch (failure) {
    showToast((failure as Error).message);
  }
}
