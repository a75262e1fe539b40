import { useEffect, useSyncExternalStore } from 'react';

import type { WatchContent } from '@/core/records/watch';

import { type DownloadState, shownDownloads } from './downloads';

/** Gives the state of each download on the page of a film or a series. */
export function useDownloads(link: WatchContent) {
  const shown = useSyncExternalStore(shownDownloads.follow, shownDownloads.read);
  useEffect(() => () => shownDownloads.leave(link), [link]);
  return ({ media_id }: WatchContent): DownloadState => shown[media_id] ?? { isDone: false };
}
