/*
 * Shows one post with its media, texts, counters and actions. The copy in the feed, if there is
 * one, fills the screen at once, and the loaded post then takes its place. Both pass through the
 * same list of at most one shown post, in which an empty list means that the post is gone. Loaded
 * keeps Content from rendering without a post and offers a retry after a failure.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { LinkedText } from '@/components/text/LinkedText';
import { ReadMoreCommon } from '@/components/text/ReadMoreCommon';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { feed } from '@/core/data/posts';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import type { FeedPost } from '@/core/records/posts';
import { isSame } from '@/core/records/shape';
import { ConstantData } from '@/core/text/ConstantData';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { Byline } from '@/shared/posts/components/Byline';
import { PostActionBar } from '@/shared/posts/components/PostActionBar';
import { PostCarousel } from '@/shared/posts/components/PostCarousel';
import { PostCounters } from '@/shared/posts/components/PostCounters';
import { PostItemAudio } from '@/shared/posts/components/PostItemAudio';
import { isAudio } from '@/shared/posts/media';
import { postAnswer, postQuestion, toggleLike } from '@/shared/posts/postActions';
import { hasSubject } from '@/shared/posts/reactions';
import { usePostSheets } from '@/shared/posts/usePostSheets';

/** The page of a single post. */
export function PostDetail({ route }: ScreenProps<'PostDetail'>) {
  const { post, failed, reload } = usePost(route);
  // The header has no byline until a post is known. The clickIndex of the route tells the carousel
  // with which file to start.
  return (
    <Page header={<Header>{post && <Byline dark post={post} size={40} />}</Header>}>
      <Loaded
        value={post}
        failed={failed}
        failedText="This post could not be loaded."
        onRetry={reload}
      >
        {(shown) => <Content post={shown} start={route.params.clickIndex} />}
      </Loaded>
    </Page>
  );
}

/** Shows the post from the feed until it is loaded. If the post doesn't exist any more, the screen closes. */
function usePost(route: ScreenProps<'PostDetail'>['route']) {
  const id = route.params.post_id;
  // Finds nothing if the feed has no rows yet or the post isn't among them, for example when it
  // was opened from elsewhere. The screen then waits for the load.
  const known = feed.rows()?.find((post) => isSame(post.id, id));
  // The answer is a list, so the known post is wrapped in one too. Without a known post, the value
  // stays undefined and not [undefined], which would look like a list with one post.
  const { data, failed, reload } = useLoad(postQuestion(id), {
    known: known && [known],
    kind: postAnswer,
  });

  // The post was deleted, or the member has hidden it or blocked its author.
  const isGone = data?.length === 0;
  // Closing changes the navigation, so it happens in an effect and not during rendering. While
  // data is missing, the length is undefined and not 0, so a load that is still running doesn't
  // close the screen.
  useEffect(() => {
    if (isGone) closeScreen(route);
  }, [isGone, route]);

  return { post: data?.[0], failed, reload };
}

function Content({ post, start }: { post: FeedPost; start?: number }) {
  // The first file decides how the media are shown. If it is audio, a player for that one file
  // appears and the others are left out; otherwise the carousel gets all files. Without files,
  // neither is rendered.
  const { id, type, subject, description, video_url, files } = post;
  // The sheets get a function that returns the post of the current render. The layer stands after
  // the ScrollView and not inside it, so it doesn't scroll with the post.
  const { sheets, layer } = usePostSheets(() => post, 'opened post');
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        {files.length > 0 && isAudio(files[0]) && <PostItemAudio path={files[0].image} />}
        {files.length > 0 && !isAudio(files[0]) && <PostCarousel files={files} start={start} />}
        <View style={styles.texts}>
          {hasSubject(type) && !!subject && (
            <Text style={CommonStyle.fontMedium16Grey}>{subject}</Text>
          )}
          {!!description && <ReadMoreCommon description={description} />}
          {!!video_url && <LinkedText style={styles.link}>{video_url}</LinkedText>}
        </View>
        <View style={styles.counters}>
          <PostCounters plain post={post} onComments={() => sheets.openComments(id, 'view')} />
        </View>
        <PostActionBar
          post={post}
          onLike={() => toggleLike(post)}
          onComment={() => sheets.openComments(id)}
          onShare={() => showToast(ConstantData.MESSAGE_FUNCTIONALITY_COMMING_SOON)}
        />
      </ScrollView>
      {layer}
    </>
  );
}

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  texts: { gap: moderateScale(8), padding: EDGE },
  link: { color: Colors.Common_Red },
  counters: {
    marginHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
});
