/*
 * Loads one of the member's posts, lets them change it in the shared `PostForm` and sends the
 * result. `EditPost` shows the loading state or a failure with a retry until the post is there,
 * and then hands over to `Editor`. After a successful save the changed text goes into the shared
 * posts at once, while the full post and the feed are fetched again in the background.
 */
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { feed, posts } from '@/core/data/posts';
import { useLoad } from '@/core/hooks/useLoad';
import { useSending } from '@/core/hooks/useSubmit';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { renewPost } from '@/shared/posts/postActions';

import type { AudienceTexts } from './audiences';
import { type PostContent, PostForm } from './components/PostForm';
import { type OwnPost, ownPost } from './records';
import { keepText } from './unsentTexts';

const TITLE = 'Edit Post';
/**
 * In characters. A post of 120 characters keeps this limit, one of 121 is edited without any.
 */
const LONGEST = 120;

const audienceTexts: AudienceTexts = {
  3: ['Show to everyone', 'Anyone can view your post'],
  2: ['Show to friends', 'Your friends on vellora can view your post'],
  1: ['Show to friends of friends', 'Friends of your friends can view your post '],
  4: ['Only Me', 'Only me'],
};

/** The form that changes one of the member's own posts. */
export function EditPost({ route }: ScreenProps<'EditPost'>) {
  const { data, failed, reload } = useLoad({
    path: ApiList.EDIT_DATA_SINGLE_POST,
    fields: { post_id: route.params.post_id },
    reads: ownPost,
  });
  // `Editor` is mounted only with a loaded post, so its form can start from the post's values.
  // Below, `Loaded` is left with just the waiting and the failure, which is why its content is
  // empty.
  if (data) return <Editor post={data} onSaved={() => void closeScreen(route)} />;
  return (
    <Page title={TITLE}>
      <Loaded
        value={data}
        failed={failed}
        failedText="The post could not be loaded."
        onRetry={reload}
      >
        {() => null}
      </Loaded>
    </Page>
  );
}

interface EditorProps {
  post: OwnPost;
  onSaved: () => void;
}

function Editor({ post, onSaved }: EditorProps) {
  const { busy, send } = useSending();

  // Only the declared type of a video changes: `video/quicktime` is sent as `video/mp4`, with the
  // same file behind it. Pictures and sounds pass through as they are.
  const save = ({ files, ...texts }: PostContent) =>
    void send(async (onProgress, isOpen) => {
      // When a post is edited, the server expects new videos under this type.
      const named = files.map((file) =>
        file.type.startsWith('video/') ? { ...file, type: 'video/mp4' } : file,
      );
      const answer = await ask({
        path: ApiList.UPADTE_POST,
        fields: { ...texts, post_id: post.id, ref_id: post.ref_id, 'files[]': named },
        retry: true,
        onProgress,
      });
      if (answer.kind !== 'done') {
        // The id keeps the text together with this post, unlike the text of a new post, which is
        // kept without one.
        if (!isOpen()) keepText(answer, texts.description, post.id);
        return;
      }
      // Only the description is replaced here, so other changes, such as to the files, have to
      // come from the renewals that follow.
      posts.change(post.id, (now) => ({ ...now, description: texts.description }));
      void renewPost(post.id);
      void feed.renew();
      onSaved();
    });

  return (
    <PostForm
      title={TITLE}
      action="Save"
      audienceTexts={audienceTexts}
      longName={20}
      post={post}
      // If the text is longer already, there is no limit, so that the member can still correct it.
      longestText={post.description.length > LONGEST ? undefined : LONGEST}
      busy={busy}
      onSend={save}
    />
  );
}
