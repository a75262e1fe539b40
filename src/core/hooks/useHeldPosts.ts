import { useEffect, useState } from 'react';

import { posts } from '../data/posts';
import type { FeedPost } from '../records/posts';

/** Like `useState`, for posts that a screen loads itself. Likes and saves on other screens reach them too. */
export function useHeldPosts() {
  const [held, hold] = useState<FeedPost[] | null>(null);
  useEffect(() => posts.follow((next) => hold((now) => now && next(now))), []);
  return [held, hold] as const;
}
