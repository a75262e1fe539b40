/*
 * Lets members choose several of their own posts and change them together, with a second list of
 * the hidden ones laid over the first. Both lists are drawn by `ManagedPosts`, but the first comes
 * from the stored own posts and the second is loaded in pages. The choices are kept here, so they
 * survive opening and closing the hidden list.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/page/Header';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { ApiList } from '@/core/connection/ApiList';
import { ownPosts, posts } from '@/core/data/posts';
import { usePagedList } from '@/core/hooks/usePagedList';
import { useStoredList } from '@/core/hooks/useStoredList';
import { feedPost } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';

import { ManagedPosts } from './components/ManagedPosts';

/** The page on which members hide or delete several of their posts at once, and show hidden ones again. */
export function ManagePosts() {
  const [inHidden, setInHidden] = useState(false);
  const [chosen, choose] = useState<Id[]>([]);
  // Kept apart from `chosen`, so that a change in one list can't include posts chosen in the
  // other.
  const [chosenHidden, chooseHidden] = useState<Id[]>([]);
  const pages = useStoredList(ownPosts);
  // Runs after a change in either list and empties both choices, so no id stays chosen for a post
  // that has just moved or gone.
  const forgetChoice = () => {
    choose([]);
    chooseHidden([]);
  };

  return (
    <Page
      header={
        <Header title="Manage Post" onBack={inHidden ? () => setInHidden(false) : undefined}>
          {!inHidden && (
            <HeaderIcon
              picture={Pictures.hide_post}
              label="Hidden posts"
              onPress={() => setInHidden(true)}
            />
          )}
        </Header>
      }
    >
      <ManagedPosts
        {...pages}
        covered={inHidden}
        chosen={chosen}
        onChoose={choose}
        onDone={forgetChoice}
      />
      {inHidden && (
        <View style={styles.hidden}>
          <HiddenPosts chosen={chosenHidden} onChoose={chooseHidden} onDone={forgetChoice} />
        </View>
      )}
    </Page>
  );
}

type Choice = Pick<ComponentProps<typeof ManagedPosts>, 'chosen' | 'onChoose' | 'onDone'>;

/**
 * Mounted only while the hidden posts are open. Its choice comes from the parent, because state in
 * here would be lost on going back.
 */
function HiddenPosts(choice: Choice) {
  const pages = usePagedList({
    path: ApiList.GET_HIDE_POSTS,
    reads: feedPost,
    idOf: ({ id }) => id,
    // The number of the last page is read from the first post, as the reply itself isn't used. An
    // empty page gives undefined.
    lastPageOf: (_reply, [first]) => first?.last_page,
    kind: posts,
    quiet: false,
  });
  return <ManagedPosts {...pages} {...choice} areHidden />;
}

const styles = StyleSheet.create({
  // Covers the other posts, which keep their place in the list.
  hidden: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Common_White },
});
