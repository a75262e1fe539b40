import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { CommonStyle } from '@/components/CommonStyle';
import { Dialog } from '@/components/Dialog';
import { GradientWrapper } from '@/components/GradientWrapper';
import { HeaderIcon } from '@/components/HeaderIcon';
import { Pictures } from '@/components/ImageAssets';
import { ProgressBar } from '@/components/ProgressBar';
import { moderateScale } from '@/components/ScreenSizing';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { ApiList } from '@/core/ApiList';
import { getDashboardPostData } from '@/core/data/DashboardActions';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useStore, useStoreDispatch } from '@/core/store/Store';
import { goBack } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { BottomPostDialog } from './components/BottomPostDialog';
import { CollectionNameSheet } from './components/CollectionNameSheet';
import { OptionsSheet } from './components/OptionsSheet';
import { SavedPostList } from './components/SavedPostList';
import { useSavedPosts } from './useSavedPosts';

/** The posts of one collection, which can be renamed and deleted here. */
export function CollectionPosts({ route }: ScreenProps<'CollectionPosts'>) {
  const { collection_id } = route.params;
  const saved = useSavedPosts({ path: ApiList.GETCOLLETIONPOST, fields: { collection_id } });
  const { posts, reply } = saved;
  const [name, setName] = useState('');
  const [step, setStep] = useState<'manage' | 'rename' | 'delete' | null>(null);
  const { busy, submit } = useSubmit();
  const dispatch = useStoreDispatch();
  const token = useStore((state) => state.dashboardReducer.loginAccessToken);
  const close = () => setStep(null);

  useEffect(() => {
    if (reply) setName(reply.data?.collection_name ?? '');
  }, [reply]);

  async function rename(collection: string) {
    const fields = { collection_id, collection };
    const outcome = await submit({ path: ApiList.UPDATE_COLLECTION, fields });
    if (outcome.kind !== 'done') return;
    setName(collection);
    close();
  }

  async function deleteCollection() {
    const fields = { id: collection_id };
    const outcome = await submit({ path: ApiList.DELETE_COLLECTION, fields });
    if (outcome.kind !== 'done') return;
    void dispatch(getDashboardPostData(token, 1));
    close();
    goBack();
  }

  return (
    <ScreenWrapper>
      <GradientWrapper>
        <BackArrowHeaderNew title={name}>
          <HeaderIcon
            picture={Pictures.threedots}
            label="Manage Collection"
            onPress={() => setStep('manage')}
          />
        </BackArrowHeaderNew>
        <View style={CommonStyle.whiteFlex}>
          <SavedPostList {...saved}>
            {posts && (
              <Text style={[CommonStyle.fontRegular13Grey9999, styles.count]}>
                {posts.length} posts
              </Text>
            )}
          </SavedPostList>
        </View>
      </GradientWrapper>
      {saved.layer}
      {step === 'manage' && (
        <OptionsSheet title="Manage Collection" onClose={close}>
          <BottomPostDialog type="editpost" title="Edit Name" onPress={() => setStep('rename')} />
          <BottomPostDialog
            type="deletepost"
            title="Delete Collection"
            onPress={() => setStep('delete')}
          />
        </OptionsSheet>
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
      {busy && <ProgressBar />}
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  count: { paddingHorizontal: moderateScale(15), paddingVertical: moderateScale(6) },
});
