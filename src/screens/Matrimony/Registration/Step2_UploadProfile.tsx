/*
 * Collects the profile photos in the shared registration answers and lets the member go on once
 * there is at least one. Pressing add opens a dialog: the gallery button calls `add` without
 * arguments, while the camera button swaps the dialog for a camera modal, whose photo is then
 * passed to `add`. Both ways end in the same callback of `usePictures`, which names the photos and
 * stores the list.
 */
import { useState } from 'react';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { PictureField } from '@/components/form/PictureField';
import { usePictures } from '@/components/form/usePictures';
import { Dialog } from '@/components/overlay/Dialog';
import { ManageData } from '@/core/connection/ManageData';
import { showToast } from '@/core/device/toast';
import { open } from '@/navigation/open';

import { registration } from './answers';
import { withNames } from './photoNames';
import { ProfileStep } from './ProfileStep';

/** Adds photos to the profile: several at once from the gallery, or one at a time from the camera. */
export function Step2_UploadProfile() {
  const [{ photos }, fill] = registration.useAnswers();
  // The list before the change goes to `withNames` too, so that new photos get names that differ
  // from those already kept.
  const { busy, pictures, add, remove } = usePictures({
    kept: [photos, (next) => fill({ photos: withNames(next, photos, ManageData.LoginUserID) })],
  });
  // Undefined means that neither the dialog nor the camera is open. One value for both ensures
  // that they are never shown together.
  const [from, choose] = useState<'asking' | 'camera'>();
  const close = () => choose(undefined);

  function goOn() {
    if (photos.length > 0) return open(registration.after('Step2_UploadProfile'));
    showToast('Please select atleast 1 Profile image to Continue.');
  }

  return (
    <>
      <ProfileStep name="Step2_UploadProfile" busy={busy} onDone={goOn}>
        <PictureField
          title="Upload images"
          name="photo"
          portrait
          pictures={pictures}
          add={() => choose('asking')}
          remove={remove}
        />
      </ProfileStep>
      {from === 'asking' && (
        <Dialog
          title="Upload Image"
          text="Choose an Option"
          other={{ text: 'Camera', onPress: () => choose('camera') }}
          confirmText="Gallery"
          onConfirm={() => {
            close();
            void add();
          }}
          onCancel={close}
          onClose={() => undefined}
        />
      )}
      {from === 'camera' && (
        <ImageUploadModal
          from="camera"
          crop={[4, 4]}
          onSave={(photo) => {
            close();
            void add([photo]);
          }}
          onClose={close}
        />
      )}
    </>
  );
}
