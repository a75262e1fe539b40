import { useEffect, useState } from 'react';

import { posts } from '../data/posts';
import type { FeedPost } from '../records/posts';

/** Posts that a screen holds itself: a like or a save made anywhere reaches them too. */
export function useHeldPosts() {
  const [held, hold] = useState<FeedPost[] | null>(null);
  useEffect(() => posts.follow((next) => hold((now) => now && next(now))), []);
  return [held, hold] as const;
}
