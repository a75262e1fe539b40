/*
 * Shows a collection's posts and runs the steps for managing it. The header icon opens a menu,
 * from which the member goes on to a name sheet or a question about deleting. One state value says
 * which of these is open, and both requests go through the same submit, whose busy flag the page
 * shows. A step closes after its request only if the outcome is "done".
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Dialog } from '@/components/overlay/Dialog';
import { MenuSheet } from '@/components/overlay/MenuSheet';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { feed } from '@/core/data/posts';
import { useSubmit } from '@/core/hooks/useSubmit';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { BottomPostDialog } from '@/shared/posts/components/BottomPostDialog';

import { CollectionNameSheet } from './components/CollectionNameSheet';
import { SavedPostList } from './components/SavedPostList';
import { useSavedPosts } from './useSavedPosts';

/** The posts of one collection, which can be renamed and deleted here. */
export function CollectionPosts({ route }: ScreenProps<'CollectionPosts'>) {
  const { collection_id } = route.params;
  const saved = useSavedPosts({ path: ApiList.GETCOLLETIONPOST, fields: { collection_id } });
  // The name arrives with the posts, so the title is empty until then.
  const { posts, collectionName = '' } = saved;
  // Undefined until a rename has succeeded. From then on it takes precedence over the loaded name,
  // so the title changes without loading the collection again.
  const [renamed, setName] = useState<string>();
  const name = renamed ?? collectionName;
  // A single value, so two overlays can't be open at once. Choosing "Edit Name" replaces the menu
  // by the sheet, and null closes whatever is open.
  const [step, setStep] = useState<'manage' | 'rename' | 'delete' | null>(null);
  const { busy, submit } = useSubmit();
  const close = () => setStep(null);

  async function rename(collection: string) {
    const fields = { collection_id, collection };
    const outcome = await submit({ path: ApiList.UPDATE_COLLECTION, fields });
    // With any other outcome the sheet stays open and the title keeps the old name, so the member
    // can try again.
    if (outcome.kind !== 'done') return;
    setName(collection);
    close();
  }

  async function deleteCollection() {
    // This request sends the collection's id as "id", while renaming sends it as "collection_id".
    const fields = { id: collection_id };
    const outcome = await submit({ path: ApiList.DELETE_COLLECTION, fields });
    if (outcome.kind !== 'done') return;
    // Starts only after the deletion has succeeded. It isn't awaited, so the screen closes without
    // waiting for the feed.
    void feed.renew();
    close();
    closeScreen(route);
  }

  // The line with the number of posts waits for the list. An empty list counts as loaded, so it
  // shows "0 posts".
  return (
    <Page
      title={name}
      busy={busy}
      actions={
        <HeaderIcon
          picture={ImageAssets.threedots}
          label="Manage Collection"
          onPress={() => setStep('manage')}
        />
      }
    >
      <SavedPostList {...saved}>
        {posts && (
          <Text style={[CommonStyle.fontRegular13Grey7070, styles.count]}>
            {posts.length} posts
          </Text>
        )}
      </SavedPostList>
      {saved.layer}
      {step === 'manage' && (
        <MenuSheet title="Manage Collection" onClose={close}>
          <BottomPostDialog type="editpost" title="Edit Name" onPress={() => setStep('rename')} />
          <BottomPostDialog
            type="deletepost"
            title="Delete Collection"
            onPress={() => setStep('delete')}
          />
        </MenuSheet>
      )}
      {step === 'rename' && (
        <CollectionNameSheet
          title="Edit Collection Name"
          current={name}
          onDone={rename}
          onClose={close}
        />
      )}
      {step === 'delete' && (
        <Dialog
          title="Delete Collection"
          text={`Are you sure you want to delete "${name}" collection?`}
          onConfirm={deleteCollection}
          onCancel={close}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: moderateScale(15), paddingVertical: moderateScale(6) },
});
