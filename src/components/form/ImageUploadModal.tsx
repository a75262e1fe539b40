import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { releaseFile } from '@/platform/files/files';
import { keepPhoto, type PickedFile, type Wanted } from '@/platform/picking/pickMedia';

import { BottomSheet } from '../overlay/BottomSheet';
import { Overlay } from '../overlay/Overlay';
import { SheetRow } from '../overlay/SheetRow';
import { Icon } from '../picture/Icon';
import { ImageAssets } from '../picture/ImageAssets';
import { Picture } from '../picture/Picture';
import { ButtonComp } from '../press/ButtonComp';
import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { edges } from '../theme/safeArea';
import { moderateScale, width } from '../theme/ScreenSizing';

interface ImageUploadModalProps {
  /** Where the photo comes from. By default a sheet asks for it. */
  from?: 'camera' | 'gallery';
  crop?: Wanted['crop'];
  /** Called with the confirmed photo. The photo stays visible until the caller unmounts this component. */
  onSave: (photo: PickedFile) => void;
  onClose: () => void;
  /** More rows for the sheet, such as one that removes the present photo. */
  children?: ReactNode;
}

/** Lets the person take or pick a photo, and shows it before it is used. It starts when it is mounted. */
export function ImageUploadModal({ from, crop, onSave, onClose, children }: ImageUploadModalProps) {
  const [asking, setAsking] = useState(from === undefined);
  const [photo, setPhoto] = useState<PickedFile>();
  const [kept, setKept] = useState(false);

  async function pick(source: 'camera' | 'gallery') {
    setAsking(false);
    const picked = await pickFiles({ types: ['image/*'], camera: source === 'camera', crop });
    if (picked.denied) showToast('Please enable Camera Permissions.');
    if (picked.files.length > 0) setPhoto(picked.files[0]);
    else onClose();
  }
  const begin = useEffectEvent(() => from && void pick(from));
  useEffect(() => begin(), []);

  if (asking) {
    return (
      <BottomSheet title="Choose any option" onClose={onClose}>
        <SheetRow picture={ImageAssets.camera} title="Camera" onPress={() => pick('camera')} />
        <SheetRow picture={ImageAssets.gallery} title="Gallery" onPress={() => pick('gallery')} />
        {children}
      </BottomSheet>
    );
  }
  if (!photo) return null;
  const save = () => {
    if (!kept) void keepPhoto(photo);
    setKept(true);
    onSave(photo);
  };
  const close = () => {
    // A photo that was saved may still be on its way to the server.
    if (!kept) releaseFile(photo.uri);
    onClose();
  };
  return <Preview photo={photo} onSave={save} onClose={close} />;
}

interface PreviewProps {
  photo: PickedFile;
  onSave: () => void;
  onClose: () => void;
}

const Preview = ({ photo, onSave, onClose }: PreviewProps) => (
  <Overlay place="full" backdrop={Colors.Common_BLACK} label="Photo" onClose={onClose}>
    <View style={styles.page}>
      <PressArea label="Close" onPress={onClose} style={styles.close}>
        <Icon source={ImageAssets.cancel} size={45} />
      </PressArea>
      <Picture source={photo.uri} fit="contain" style={styles.photo} />
      <ButtonComp title="Save and Upload" onPress={onSave} btnContainerStyle={styles.button} />
    </View>
  </Overlay>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: edges.top,
    paddingBottom: edges.bottom,
    backgroundColor: Colors.Common_BLACK,
  },
  close: { alignSelf: 'flex-end', padding: moderateScale(12) },
  photo: { width, height: width, flexShrink: 1 },
  button: { minHeight: moderateScale(50), margin: moderateScale(15) },
});
