import { useEffect } from 'react';

import { followLinks } from '@/core/device/openingLinks';
import { useStore } from '@/core/store/Store';
import { openAbove } from '@/navigation/open';
import { openProfile } from '@/navigation/openProfile';

/** Deep links: opens the content of a shared link. Links that members can't open do nothing. */
export function openSharedLink(query: URLSearchParams) {
  const value = (key: string) => query.get(key) ?? '';
  const [type, id, postId, newsId] = ['type', 'id', 'post_id', 'newsId'].map(value);

  if (type === 'store' && id) {
    openAbove('ProductDetail', { productId: id, productPriceId: value('pp_id') || undefined });
  } else if (type === 'post' && postId) {
    openAbove('PostDetail', { post_id: postId });
  } else if (type === 'liveEvent' && id) {
    openAbove('BookEvent', { ITEMDATA: id });
  } else if (type === 'profile' && id) {
    openProfile({ user_id: id }, true);
  } else if (newsId) {
    openAbove('TopStoryDetail', { newsId });
  }
}

/** Opens shared links while a member is signed in, and if `isOn` is true. */
export function useSharedLinks(isOn: boolean) {
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  useEffect(() => {
    if (!token || !isOn) return undefined;
    return followLinks((query) => {
      openSharedLink(query);
      // Those links must not stay either, because they could open something after the next login.
      return true;
    });
  }, [token, isOn]);
}
