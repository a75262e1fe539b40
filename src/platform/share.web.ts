import { copyText } from './clipboard';

export async function shareText(text: string): Promise<'shared' | 'copied'> {
  if (!('share' in navigator)) {
    await copyText(text);
    return 'copied';
  }
  await navigator.share({ text }).catch((failure: Error) => {
    // Closing the sheet without choosing is no failure.
    if (failure.name !== 'AbortError') throw failure;
  });
  return 'shared';
}
