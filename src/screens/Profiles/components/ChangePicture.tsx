import { useState } from 'react';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { Dialog } from '@/components/overlay/Dialog';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { SheetRow } from '@/components/overlay/SheetRow';
import { Pictures } from '@/components/picture/ImageAssets';
import { ApiList } from '@/core/connection/ApiList';
import { getProfileData } from '@/core/data/ownProfile';
import { useProfileSave } from '@/core/hooks/useSubmit';
import { useStore } from '@/core/store/Store';
import type { PickedFile } from '@/platform/picking/pickMedia';

/** The two pictures of a profile. The server knows them by `type`. */
const kinds = {
  profile: { type: 1, field: 'profile_image', crop: [1, 1] },
  cover: { type: 2, field: 'background_image', crop: [16, 9] },
} as const;
export type ProfilePicture = keyof typeof kinds;

interface ChangePictureProps {
  kind: ProfilePicture;
  /** Adds a row that removes the present picture. */
  removable?: boolean;
  onClose: () => void;
}

/** Lets members choose a new picture for their profiles, and uploads it. */
export function ChangePicture({ kind, removable = false, onClose }: ChangePictureProps) {
  const { type, field, crop } = kinds[kind];
  const present = useStore((state) => state.globalReducer.myProfileData?.profile[field]);
  const [removing, setRemoving] = useState(false);
  const { busy, save } = useProfileSave();

  async function upload({ uri }: PickedFile) {
    const image = { uri, type: 'image/jpeg', name: 'filename0.jpg' };
    const fields = { type, image };
    const answer = await save({ path: ApiList.UPDATE_PROFILE_IMAGE, fields, retry: true });
    if (answer.kind === 'done') void getProfileData();
    // Without an answer, the photo stays open for another try.
    if (answer.kind === 'done' || answer.kind === 'refused') onClose();
  }

  if (removing) return <RemovePicture kind={kind} onClose={onClose} />;
  return (
    <>
      <ImageUploadModal crop={[...crop]} onSave={upload} onClose={onClose}>
        {removable && !!present && (
          <SheetRow
            picture={Pictures.delete}
            title="Remove Photo"
            onPress={() => setRemoving(true)}
          />
        )}
      </ImageUploadModal>
      {busy && <ProgressBar busy={busy} />}
    </>
  );
}

/** Asks members whether to remove a picture from their profiles, and removes it. */
export function RemovePicture({ kind, onClose }: Omit<ChangePictureProps, 'removable'>) {
  const { busy, save } = useProfileSave();

  async function remove() {
    const fields = { type: kinds[kind].type };
    const answer = await save({ path: ApiList.DELETE_PROFILE_IMAGE, fields });
    if (answer.kind !== 'dropped') onClose();
  }

  if (busy) return <ProgressBar />;
  return (
    <Dialog
      title="Remove Photo"
      text={`Are you sure you want to remove ${kind} photo?`}
      onConfirm={remove}
      onCancel={onClose}
    />
  );
}
