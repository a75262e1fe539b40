/*
 * Shares a text or a picture through the browser's menu if it takes the data, and otherwise runs
 * the fallback that the caller hands to `offer`. The result tells which of the two ways was taken.
 */
import { copyText } from '../system/clipboard';
import { contentOf } from './files.web';
import { savePicture } from './pictures';
import type { SharedPicture } from './share';

export async function shareText(text: string): Promise<'shared' | 'copied'> {
  return offer({ text }, () => copyText(text));
}

export async function sharePicture(picture: SharedPicture): Promise<'shared' | 'copied'> {
  const { address, title, message } = picture;
  // Each run of other characters becomes one space: `Rome: day 1/2` gives `Rome day 1 2.jpg`.
  const name = `${title.replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ').trim()}.jpg`;
  const content = await contentOf(address);
  const files = [new File([content], name, { type: content.type })];
  return offer({ title, text: message, files }, async () => {
    await savePicture(address, name);
    await copyText(message);
  });
}

/** Some browsers can only share texts, and some nothing at all. */
function canShare(data: ShareData): boolean {
  if (!('share' in navigator)) return false;
  return !data.files || (navigator.canShare?.(data) ?? false);
}

async function offer(data: ShareData, otherwise: () => Promise<void>) {
  if (!canShare(data)) {
    await otherwise();
    return 'copied';
  }
  await navigator.share(data).catch((failure: Error) => {
    // The person may close the sheet without a choice.
    if (failure.name !== 'AbortError') throw failure;
  });
  // A closed sheet ends here too, so the fallback doesn't run after it.
  return 'shared';
}
