import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { EmptyState } from '@/components/EmptyState';
import { GradientWrapper } from '@/components/GradientWrapper';
import { Header } from '@/components/Header';
import { moderateScale } from '@/components/ScreenSizing';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { ApiList } from '@/core/ApiList';
import { ConstantData } from '@/core/ConstantData';
import { changePost } from '@/core/data/posts';
import type { Count, FeedPost } from '@/core/data/records';
import { useHeldPosts } from '@/core/hooks/useHeldPosts';
import { useLoad } from '@/core/hooks/useLoad';
import { Store, useStoreDispatch } from '@/core/store/Store';
import { showToast } from '@/core/toast';
import type { ScreenProps } from '@/navigation/routes';

import { Byline } from './components/Byline';
import { LinkedText } from './components/LinkedText';
import { PostActionBar } from './components/PostActionBar';
import { PostCarousel } from './components/PostCarousel';
import { PostCounters } from './components/PostCounters';
import { PostItemAudio } from './components/PostItemAudio';
import { ReadMoreCommon } from './components/ReadMoreCommon';
import { isAudio } from './media';
import { useLikePost } from './postActions';
import { hasSubject } from './reactions';
import { usePostSheets } from './usePostSheets';

/** One post, shown whole. */
export function PostDetail({ route }: ScreenProps<'PostDetail'>) {
  const { post_id, clickIndex } = route.params;
  const { post, failed, reload } = usePost(post_id);
  return (
    <ScreenWrapper>
      <GradientWrapper>
        <Header title={null}>{post && <Byline dark post={post} size={40} />}</Header>
        <View style={CommonStyle.whiteFlex}>
          {post && <Content post={post} start={clickIndex} />}
          {!post && !failed && (
            <ActivityIndicator color={Colors.Common_Red} style={styles.waiting} />
          )}
          {!post && failed && (
            <EmptyState
              text="This post could not be loaded."
              action={{ text: 'Try again', onPress: () => void reload() }}
            />
          )}
        </View>
      </GradientWrapper>
    </ScreenWrapper>
  );
}

/** The post as the feed has it at once, then as the server has it now. */
function usePost(id: Count) {
  const dispatch = useStoreDispatch();
  const navigation = useNavigation();
  const [held, hold] = useHeldPosts();
  const { reply, failed, reload } = useLoad<FeedPost[]>({
    path: ApiList.SINGLE_POST,
    fields: { post_id: id },
  });

  useLayoutEffect(() => {
    const feed = Store.getState().dashboardReducer.dashboardPostData;
    const known = feed?.find((post) => String(post.id) === String(id));
    if (known) hold([known]);
  }, [hold, id]);

  useEffect(() => {
    if (!reply) return;
    const fresh = reply.data?.[0];
    if (fresh) {
      dispatch(changePost(id, (post) => ({ ...post, ...fresh })));
      hold([fresh]);
    } else {
      // Closes this screen, also where another one lies over it by now.
      navigation.goBack();
    }
  }, [dispatch, hold, id, navigation, reply]);

  return { post: held?.[0], failed, reload };
}

function Content({ post, start }: { post: FeedPost; start?: number }) {
  const { id, type, subject, description, video_url } = post;
  const files = post.files ?? [];
  const { sheets, layer } = usePostSheets(() => post, { authorsOpen: false });
  const like = useLikePost();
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
          onLike={() => like(post)}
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
  waiting: { flex: 1 },
  texts: { gap: moderateScale(8), padding: EDGE },
  link: { color: Colors.Common_Red },
  counters: {
    marginHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
});
