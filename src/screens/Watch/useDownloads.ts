import { useState, useSyncExternalStore } from 'react';

import { type Id, isAmong } from '@/core/records/shape';
import type { WatchContent } from '@/core/records/watch';

import { download, runningDownloads } from './downloads';

/**
 * The state of a download. `percent` is undefined unless it is running, and `isDone` says if it has
 * succeeded.
 */
export interface DownloadState {
  percent?: number;
  isDone: boolean;
}

export function useDownloads() {
  const running = useSyncExternalStore(runningDownloads.follow, runningDownloads.read);
  const [done, setDone] = useState<Id[]>([]);
  return {
    stateOf: ({ media_id }: WatchContent): DownloadState => ({
      percent: running[media_id]?.percent,
      isDone: isAmong(done, media_id),
    }),
    start: async (content: WatchContent) => {
      if (await download(content)) setDone((ids) => [...ids, content.media_id]);
    },
  };
}
