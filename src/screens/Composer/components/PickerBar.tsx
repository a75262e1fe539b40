/*
 * Offers a row of buttons for files and the camera, and turns what the member picks into
 * attachments for the form. Gallery, video, sound and GIF buttons go through one shared function,
 * which also tells the form when reading begins and ends. A photo takes another way: the camera
 * modal hands it over ready, so it is not counted as a reading.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { pickFiles } from '@/core/device/pickFiles';
import type { FilePart } from '@/platform/files/files';

import { type Attachment, ofMedia, ofPictures } from '../attachments';

interface PickerBarProps {
  /** False if the post has pictures or videos, because it can't have a sound then. */
  offersSound: boolean;
  onPick: (files: Attachment[]) => void;
  /** Called before chosen files are read. The returned function is called when that has ended. */
  onReading: () => () => void;
}

/** The buttons that add files to a post. */
export function PickerBar({ offersSound, onPick, onReading }: PickerBarProps) {
  const [camera, openCamera] = useState(false);

  async function pick(type: string, attach: (files: FilePart[]) => Attachment[], several = false) {
    // Does nothing until reading begins, so the call at the end is harmless if the picker never
    // reported a reading.
    let end = () => undefined as void;
    const begin = () => void (end = onReading());
    const { files } = await pickFiles({ types: [type], several, onReading: begin });
    // The files are handed over before the reading ends. In the other order, the form could count
    // no readings while the files are still missing from it.
    onPick(attach(files));
    end();
  }
  const pickPictures = () => pick('image/*', ofPictures, true);
  // At most one file is kept, even if the picker returns several. An empty choice stays an empty
  // list, so nothing is added.
  const pickOne = (kind: 'video' | 'sound', type: string) =>
    pick(type, (files) => files.slice(0, 1).map((file) => ofMedia(kind, file)));

  const sound = [Pictures.bottom_music, 'Add music', () => pickOne('sound', 'audio/*')] as const;
  // The label is also the React key, so no two entries may share one.
  const ways = [
    [ImageAssets.gallery, 'Add pictures', pickPictures],
    [Pictures.bottom_video, 'Add a video', () => pickOne('video', 'video/*')],
    ...(offersSound ? [sound] : []),
    [Pictures.bottom_camera, 'Take a photo', () => openCamera(true)],
    [Pictures.bottom_gif, 'Add a GIF', pickPictures],
  ] as const;
  return (
    <View role="toolbar" aria-label="Add to your post" style={styles.bar}>
      {ways.map(([picture, label, act]) => (
        <PressArea key={label} label={label} onPress={() => void act()} style={styles.way}>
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
