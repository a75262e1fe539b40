/*
 * Publishes a new post from the shared `PostForm`. The member's default audience is loaded beside
 * it and passed on once known, so the form doesn't wait for it. After a success the feed and the
 * member's own posts are renewed and the form is closed.
 */
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { feed, ownPosts } from '@/core/data/posts';
import { useLoad } from '@/core/hooks/useLoad';
import { useSending } from '@/core/hooks/useSubmit';
import { privacyRecord } from '@/core/records/privacy';
import { closeScreen, open } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import type { AudienceTexts } from './audiences';
import { type PostContent, PostForm } from './components/PostForm';
import { keepText } from './unsentTexts';

/**
 * The sheet lists the audiences in the order of `audiences`, not of this record, whose numeric
 * keys JavaScript would list as 1, 2, 3, 4.
 */
const audienceTexts: AudienceTexts = {
  3: ['Show to everyone', 'Anyone can view this post'],
  2: ['Show to your friends', 'Only your friends can view this post'],
  1: ['Show to friends of your friends', 'Friends of your friends can view this post '],
  4: ['Only Me', 'Only me'],
};

/** The form for a new post, which then appears at the top of the feed. */
export function CreatePost({ route }: ScreenProps<'CreatePost'>) {
  // Loaded each time, because the member may have chosen another default audience on another phone.
  const { data: decided } = useLoad(
    { path: ApiList.USER_PRIVACY, reads: privacyRecord },
    { onFocus: true },
  );
  const { busy, send } = useSending();

  const publish = ({ files, ...texts }: PostContent) =>
    void send(async (onProgress, isOpen) => {
      const fields = { ...texts, 'files[]': files };
      const answer = await ask({ path: ApiList.SUBMIT_POST, fields, retry: true, onProgress });
      if (answer.kind !== 'done') {
        // Only the text is kept, not the files, and only if the member has left the form before
        // the request failed.
        if (!isOpen()) keepText(answer, texts.description);
        return;
      }
      // Neither renewal is awaited, so the form closes without waiting for the lists.
      void feed.renew();
      void ownPosts.renew();
      if (closeScreen(route)) open('Dashboard', { backToTop: 'yes' });
    });

  return (
    <PostForm
      playsOnPress
      title="Create Post"
      action="Publish"
      audienceTexts={audienceTexts}
      longName={15}
      usualAudience={decided?.privacy.my_posts}
      busy={busy}
      onSend={publish}
    />
  );
}
