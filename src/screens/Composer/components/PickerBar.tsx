import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { pickFiles } from '@/core/device/pickFiles';

import { type Attachment, ofMedia, ofPictures } from '../attachments';

interface PickerBarProps {
  /** A post holds either a sound or pictures and videos. */
  offersSound: boolean;
  onPick: (files: Attachment[]) => void;
}

/** The ways to add something to a post. */
export function PickerBar({ offersSound, onPick }: PickerBarProps) {
  const [camera, openCamera] = useState(false);

  async function pickPictures() {
    const { files } = await pickFiles({ types: ['image/*'], several: true });
    onPick(ofPictures(files));
  }

  async function pickOne(kind: 'video' | 'sound', type: string) {
    const { files } = await pickFiles({ types: [type] });
    onPick(files.slice(0, 1).map((file) => ofMedia(kind, file)));
  }

  const sound = [Pictures.bottom_music, 'Add music', () => pickOne('sound', 'audio/*')] as const;
  const ways = [
    [Pictures.bottom_image, 'Add pictures', pickPictures],
    [Pictures.bottom_video, 'Add a video', () => pickOne('video', 'video/*')],
    ...(offersSound ? [sound] : []),
    [Pictures.bottom_camera, 'Take a photo', () => openCamera(true)],
    [Pictures.bottom_gif, 'Add a GIF', pickPictures],
  ] as const;
  return (
    <View role="toolbar" aria-label="Add to your post" style={styles.bar}>
      {ways.map(([picture, label, pick]) => (
        <PressArea key={label} label={label} onPress={() => void pick()} style={styles.way}>
          <Icon source={picture} size={26} />
        </PressArea>
      ))}
      {camera && (
        <ImageUploadModal
          from="camera"
          crop="free"
          onSave={(photo) => {
            openCamera(false);
            onPick(ofPictures([photo]));
          }}
          onClose={() => openCamera(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: Colors.PartitionLineGreyColor,
    backgroundColor: Colors.Common_White,
  },
  way: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
});
