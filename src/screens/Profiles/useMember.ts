import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { getMultipleProfileData, recentPostsOf, showStoredProfiles } from '@/core/data/members';
import { posts } from '@/core/data/posts';
import { getPrivacy } from '@/core/data/privacy';
import { usePagedList } from '@/core/hooks/usePagedList';
import { type MemberPosts, memberPosts } from '@/core/records/people';
import { type FeedPost, feedPost } from '@/core/records/posts';
import { type Id, isSame } from '@/core/records/shape';
import { useStore } from '@/core/store/Store';

/** Loads another member's profile each time the page is shown. Until then, the stored one is shown. */
export function useMember(id: Id) {
  const member = useStore(({ dashboardReducer }) =>
    dashboardReducer.usersProfilesInfo?.find(({ profile }) => isSame(profile.id, id)),
  );
  const [answered, setAnswered] = useState<boolean>();
  const reload = useCallback(async () => {
    setAnswered(undefined);
    setAnswered(await getMultipleProfileData([id]));
  }, [id]);
  useFocusEffect(
    useCallback(() => {
      void showStoredProfiles();
      void reload();
      void getPrivacy();
    }, [reload]),
  );
  return { member, isGone: !member && answered === true, failed: answered === false, reload };
}

/** Another member's posts, page by page. Until they are loaded, those of the last visit are shown. */
export function useMemberPosts(id: Id) {
  const { hasMore, ...list } = usePagedList<FeedPost, MemberPosts>({
    path: ApiList.GET_SINGLE_USER_POST_DATA,
    urlencoded: true,
    fields: { request_user_id: id },
    reads: feedPost,
    rows: { reads: memberPosts, of: ({ post }) => post },
    idOf: (post) => post.id,
    totalOf: (_reply, { totalpost }) => totalpost,
    // The server sends the number of posts, but not of pages.
    lastPageOf: () => Infinity,
    kind: posts,
    lastVisit: recentPostsOf(id),
    onFocus: 'news',
  });
  return { ...list, hasMore: hasMore && (list.items?.length ?? 0) < list.total };
}
