import { useEffect, useState } from 'react';

import { followPosts } from '../data/posts';
import type { FeedPost } from '../data/records';

/** Posts that a screen holds itself: a like or a save made anywhere reaches them too. */
export function useHeldPosts() {
  const [posts, setPosts] = useState<FeedPost[] | null>(null);
  useEffect(() => followPosts((next) => setPosts((now) => now && next(now))), []);
  return [posts, setPosts] as const;
}
