import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { RadioMark } from '@/components/form/RadioMark';
import { MenuSheet } from '@/components/overlay/MenuSheet';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { edges } from '@/components/theme/safeArea';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { onLoginEnd, sameLogin } from '@/core/connection/session';
import { useLoad } from '@/core/hooks/useLoad';
import { useTask } from '@/core/hooks/useTask';
import type { FeedPost } from '@/core/records/posts';
import { list } from '@/core/records/shape';

import { type Collection, collection, savePost, savePostInNew } from '../savedPosts';
import type { PostPlace } from '../usePostSheets';
import { BottomPostDialog } from './BottomPostDialog';
import { CollectionNameField } from './CollectionNameField';

interface SavePostSheetProps {
  post: FeedPost;
  place: PostPlace;
  onClose: () => void;
}

const LONGEST_NAME = 50;
/** If there are more collections than this, the sheet gets a fixed height, and its list scrolls. */
const MANY = 6;

/**
 * The names of new collections that weren't created, by the ids of their posts. Each is kept until the member
 * closes the sheet of its post.
 */
const failedNames = new Map<string, string>();
onLoginEnd(() => failedNames.clear());

async function createFor(post: FeedPost, name: string) {
  const isSameLogin = sameLogin();
  const isDone = await savePostInNew(post, name);
  if (!isDone && isSameLogin()) failedNames.set(String(post.id), name);
}

/**
 * The sheet in which the member chooses a collection for a post. It opens once the collections are loaded.
 */
export function SavePostSheet({ post, place, onClose }: SavePostSheetProps) {
  const { data: collections, failed } = useLoad({
    path: ApiList.GETCOLLECTION,
    reads: list(collection),
  });
  const { busy, run } = useTask();
  const [creating, setCreating] = useState(false);
  const [suggested, setSuggested] = useState(true);
  const giveUp = useEffectEvent(onClose);
  useEffect(() => {
    if (failed) giveUp();
  }, [failed]);

  if (!collections) return <ProgressBar onClose={onClose} />;
  const chosen = suggested && collections.findLast(({ select }) => select === 1);
  const height = collections.length > MANY && !creating ? 0.6 : undefined;
  const close = () => {
    failedNames.delete(String(post.id));
    onClose();
  };
  return (
    // A sheet decides only when it opens how it can be dragged, and this depends on its height. A new key
    // opens it again.
    <MenuSheet key={String(height)} title="Save Post to" height={height} onClose={close}>
      {creating ? (
        <NewCollection
          name={failedNames.get(String(post.id))}
          onCancel={() => {
            setCreating(false);
            // A member who wanted a new collection doesn't want the suggested one.
            setSuggested(false);
          }}
          onDone={async (name) => {
            // The feed sends the name exactly as it was typed, and doesn't wait for the answer. If the name
            // is refused, it is in the field when the sheet opens again. On profiles, the sheet stays open.
            if (place === 'feed') {
              close();
              void createFor(post, name);
            } else if (await run(() => savePostInNew(post, name.trim()))) {
              close();
            }
          }}
        />
      ) : (
        <>
          <BottomPostDialog
            type="newcollection"
            title="New Collection"
            onPress={() => setCreating(true)}
          />
          <FlatList
            role="radiogroup"
            aria-label="Collections"
            data={collections}
            // Without a height, the sheet scrolls as a whole if it has to.
            scrollEnabled={height !== undefined}
            keyExtractor={({ id }) => String(id)}
            contentContainerStyle={height !== undefined && styles.scrolls}
            renderItem={({ item }) => (
              <CollectionRow
                collection={item}
                chosen={item === chosen}
                onPress={() => {
                  close();
                  savePost(post, item.id);
                }}
              />
            )}
          />
        </>
      )}
      {busy && <ProgressBar />}
    </MenuSheet>
  );
}

interface CollectionRowProps {
  collection: Collection;
  chosen: boolean;
  onPress: () => void;
}

function CollectionRow({ collection: row, chosen, onPress }: CollectionRowProps) {
  return (
    <PressArea role="radio" aria-checked={chosen} onPress={onPress} style={styles.row}>
      <Picture source={row.image} placeholder={ImageAssets.dummyProfile} style={styles.picture} />
      <Text numberOfLines={linesOf(2)} style={[CommonStyle.fontRegular14Grey, styles.name]}>
        {row.collection}
      </Text>
      <RadioMark chosen={chosen} />
    </PressArea>
  );
}

interface NewCollectionProps {
  name: string | undefined;
  onDone: (name: string) => void;
  onCancel: () => void;
}

const NewCollection = ({ name, onDone, onCancel }: NewCollectionProps) => (
  <>
    <View style={styles.heading}>
      <Text style={CommonStyle.fontMedium14Grey}>Create Collection</Text>
      <PressArea label="Back to the collections" onPress={onCancel}>
        <Picture source={Pictures.close_without_border} fit="contain" style={styles.close} />
      </PressArea>
    </View>
    <CollectionNameField longest={LONGEST_NAME} current={name} onDone={onDone} />
  </>
);

const styles = StyleSheet.create({
  scrolls: { paddingBottom: moderateScale(12) + edges.bottom },
  row: {
    ...inRow(14),
    paddingHorizontal: '7.5%',
    paddingVertical: moderateScale(9),
  },
  picture: {
    width: 34,
    height: 34,
    // Lines up with the larger circle above.
    marginHorizontal: 1,
    borderRadius: 17,
    backgroundColor: Colors.LineGreyColor,
  },
  name: { flex: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(36),
    paddingVertical: moderateScale(8),
  },
  close: { width: 16, height: 16 },
});
