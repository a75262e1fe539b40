/*
 * Shows the member's recently saved posts as a header above a three-column grid of collections.
 * Two loads run side by side, and the grid is held back until the posts have come or failed. A new
 * collection is sent to the server and then read back with a reload, so the tiles show what was
 * fetched and not a local guess. The sheet for its name and the layer of the posts hook lie
 * outside the list, next to it on the page.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Failure } from '@/components/status/Failure';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale, width } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { list } from '@/core/records/shape';
import { open } from '@/navigation/open';
import { type Collection, collection } from '@/shared/posts/savedPosts';

import { CollectionNameSheet } from './components/CollectionNameSheet';
import { NO_POSTS } from './components/SavedPostList';
import { SavedPostRow } from './components/SavedPostRow';
import { useSavedPosts } from './useSavedPosts';

/** The posts that the member has saved last, and all collections. */
export function SavedPost() {
  const collections = useLoad(
    { path: ApiList.GETCOLLECTION, reads: list(collection) },
    { onFocus: true },
  );
  // `collections.reload` goes in as `onUnsaved` because a post that is no longer saved can change
  // the count on a tile. The collections must therefore be declared first.
  const recent = useSavedPosts(
    { path: ApiList.RECENTPOST },
    { onFocus: true, onUnsaved: collections.reload },
  );
  // The collections wait for the posts above them. Otherwise they would move under the finger.
  const [isReady, setReady] = useState(false);
  // Setting state during render makes React render this component again at once, and the
  // `!isReady` test keeps that from looping. An empty array is truthy, so a member without saved
  // posts gets past this too. Nothing sets the flag back, so a later reload doesn't hide the
  // collections again.
  if (!isReady && (recent.posts || recent.failed)) setReady(true);
  const [naming, setNaming] = useState(false);
  const { busy, submit } = useSubmit();

  const refresh = () => {
    void recent.reload();
    void collections.reload();
  };
  // The sheet closes only when the outcome is 'done'. After any other outcome it stays open for
  // another try, and the collections are not loaded again.
  async function create(name: string) {
    const fields = { collection: name };
    const outcome = await submit({ path: ApiList.ADD_NEW_COLLECTION, fields });
    if (outcome.kind !== 'done') return;
    setNaming(false);
    void collections.reload();
  }

  // A failure of the collections is held back just as their items are, so it can't show before the
  // posts have settled. `refresh` is left out when the posts are known to be empty and the
  // collections haven't failed. While `posts` is still null, `undefined === 0` is false and
  // `refresh` is passed on.
  return (
    <Page title="Saved Post's" busy={busy}>
      <PagedList
        numColumns={3}
        items={isReady ? collections.data : null}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CollectionTile collection={item} />}
        failed={isReady && collections.failed}
        refresh={recent.posts?.length === 0 && !collections.failed ? undefined : refresh}
        emptyText=""
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <>
            <Heading title="Most Recent" />
            {isReady && (
              <>
                <RecentPosts {...recent} />
                <View style={styles.line} />
                <View style={CommonStyle.rowSpaceBtwCenter}>
                  <Heading title="All Collection" />
                  <PressArea
                    label="New Collection"
                    onPress={() => setNaming(true)}
                    style={styles.add}
                  >
                    <Icon source={ImageAssets.plus} size={16} />
                  </PressArea>
                </View>
              </>
            )}
          </>
        }
        columnWrapperStyle={styles.tiles}
        contentContainerStyle={styles.content}
      />
      {recent.layer}
      {naming && (
        <CollectionNameSheet
          title="Add Collection Name"
          onDone={create}
          onClose={() => setNaming(false)}
        />
      )}
    </Page>
  );
}

const Heading = ({ title }: { title: string }) => (
  <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.title]}>
    {title}
  </Text>
);

/**
 * The order of the tests matters: posts that are there win over a failure, so rows already loaded
 * aren't replaced by the error text. The failure has to be tested before the spinner, since
 * `posts` is missing in both cases.
 */
function RecentPosts({ posts, failed, reload, openOptions }: ReturnType<typeof useSavedPosts>) {
  if (!posts && failed) {
    return <Failure inline text="Your saved posts could not be loaded." onRetry={reload} />;
  }
  if (!posts) return <ActivityIndicator color={Colors.Common_Red} style={styles.nothing} />;
  if (posts.length === 0) {
    return <Text style={[CommonStyle.fontRegular13Grey7070, styles.nothing]}>{NO_POSTS}</Text>;
  }
  return (
    <>
      {posts.map((post) => (
        <SavedPostRow
          key={post.id}
          post={post}
          placeholder={Pictures.icon}
          onOptions={() => openOptions(post)}
        />
      ))}
      <PressArea onPress={() => open('AllRecentSavedPost')} style={styles.all}>
        <Text style={[CommonStyle.fontMedium14, styles.allText]}>View All</Text>
        <Icon source={ImageAssets.moveForward} size={14} />
      </PressArea>
    </>
  );
}

/**
 * The prop and the field that holds the name are both called `collection`, hence the new names
 * `tile` and `name`.
 */
function CollectionTile({ collection: tile }: { collection: Collection }) {
  const { id, collection: name, count, image } = tile;
  return (
    <PressArea onPress={() => open('CollectionPosts', { collection_id: id })} style={styles.tile}>
      <Picture source={image} placeholder={Pictures.icon} style={styles.tilePicture} />
      <Text numberOfLines={linesOf(2)} style={CommonStyle.fontMedium13Grey}>
        {name}
      </Text>
      <Text style={CommonStyle.fontRegular12Grey7070}>{count} posts</Text>
    </PressArea>
  );
}

/**
 * `INNER` is what remains of the screen's width between the two side margins. The tiles and their
 * gaps are fractions of it.
 */
const EDGE = moderateScale(15);
const INNER = width - 2 * EDGE;

/**
 * Three tiles and two gaps fill a row exactly: 3 × 0.31 + 2 × 0.035 = 1. With a width of 390 and
 * an `EDGE` of 15, `INNER` is 360, a tile 111.6 and a gap 12.6. The picture is then 390 / 3 - 20 =
 * 110 high, so nearly square. Changing `numColumns` means working out these fractions anew.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: moderateScale(6) },
  title: { padding: EDGE },
  nothing: { padding: moderateScale(24), textAlign: 'center' },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: moderateScale(6),
    padding: moderateScale(10),
  },
  allText: { color: Colors.Common_Red },
  line: {
    height: 1,
    marginTop: moderateScale(8),
    marginHorizontal: EDGE,
    backgroundColor: Colors.LineGreyColor,
  },
  add: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: EDGE,
    borderRadius: 15,
    backgroundColor: Colors.Common_Red,
  },
  tiles: { gap: INNER * 0.035, paddingHorizontal: EDGE, paddingBottom: moderateScale(14) },
  tile: { width: INNER * 0.31, gap: 2 },
  tilePicture: {
    width: '100%',
    height: width / 3 - 20,
    marginBottom: moderateScale(4),
    borderRadius: moderateScale(12),
  },
});
