import { useEffect } from 'react';

import { hearLinks, takeOpeningLink } from '@/core/device/openingLinks';
import { useStore } from '@/core/store/Store';
import { open } from '@/navigation/open';
import { openProfile } from '@/navigation/openProfile';

/** Deep links: opens what a shared link is about, if a member can open that. */
export function openSharedLink(query: URLSearchParams) {
  const value = (key: string) => query.get(key) ?? '';
  const [type, id, postId, newsId] = ['type', 'id', 'post_id', 'newsId'].map(value);

  if (type === 'store' && id) {
    open('ProductDetail', { productId: id, productPriceId: value('pp_id') || undefined });
  } else if (type === 'post' && postId) {
    open('PostDetail', { post_id: postId });
  } else if (type === 'liveEvent' && id) {
    open('BookEvent', { ITEMDATA: id });
  } else if (type === 'profile' && id) {
    openProfile({ user_id: id });
  } else if (newsId) {
    open('TopStoryDetail', { newsId });
  }
}

/** Follows the link that started the app, once, and those that are opened while it runs. */
export function useSharedLinks() {
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  useEffect(() => {
    if (!token) return undefined;
    const follow = (query: URLSearchParams) => {
      openSharedLink(query);
      // Also a link that means nothing to a member isn't kept for whoever signs in next.
      return true;
    };
    void takeOpeningLink(follow);
    return hearLinks(follow);
  }, [token]);
}
