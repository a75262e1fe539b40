import { shareText } from '@/platform/share';

import { ApiList } from '../connection/ApiList';
import { post_params, sendForm } from '../connection/sending';
import { settings } from '../connection/settings';
import { showToast } from '../device/toast';
import type { Id } from '../records/shape';

/** What a shared link can lead to. The keys stand in the link as they do here. */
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
  throw new Error(String(reply.code ?? reply.message));
}

/** The link that the short one stands for. */
export const longLink = (query: LinkQuery) =>
  `${ApiList.BASE_URL}activity-link?${post_params(query)}`;

/**
 * The link that opens the app at what it names: a short one, or the long one where no service makes
 * short ones. A failure has shown its toast when this rejects.
 */
export async function buildDynamicLink(query: LinkQuery): Promise<string> {
  const link = longLink(query);
  if (!settings.shortLinkService) return link;
  return shorten(link).catch((failure: Error) => {
    showToast(failure.message);
    throw failure;
  });
}

/** Offers a text to other apps. */
export async function onShare(message: string) {
  try {
    if ((await shareText(message)) === 'copied') showToast('Link copied');
  } catch (failure) {
    showToast((failure as Error).message);
  }
}
