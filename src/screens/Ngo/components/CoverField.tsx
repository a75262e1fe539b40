/*
 * Lets the member choose a cover from the gallery, crop it and hand it to the parent, which owns
 * the chosen file. Both looks open the same ImageUploadModal through isChoosing. The cropped photo
 * then passes through usePictures, and its result reaches the parent through onChange.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { PictureField } from '@/components/form/PictureField';
import { usePictures } from '@/components/form/usePictures';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { moderateScale, width } from '@/components/theme/ScreenSizing';
import type { FilePart } from '@/platform/files/files';

interface CoverFieldProps {
  cover?: FilePart;
  /**
   * Called with undefined when the member removes the cover from the tile. The wide look offers
   * only a replacement.
   */
  onChange: (cover?: FilePart) => void;
  /**
   * The path of the current cover, which is then shown as wide as the page. Without it, the field is a small
   * tile.
   */
  present?: string;
}

/** The cover picture of an NGO. It can be cropped before it is used. */
export function CoverField({ cover, onChange, present }: CoverFieldProps) {
  const [isChoosing, choose] = useState(false);
  // The kept list is empty on purpose: a new photo replaces the cover instead of joining it, and
  // the first picture of the result becomes the cover.
  const { add, busy } = usePictures({ kept: [[], ([drawn]) => onChange(drawn)] });
  // Only undefined selects the tile; an empty path still gives the wide look. There, a newly
  // chosen cover goes before the present one.
  return (
    <>
      {present === undefined ? (
        <PictureField
          title="Upload Ngo logo/cover picture *"
          name="cover"
          single
          pictures={cover ? [cover] : []}
          add={() => choose(true)}
          remove={() => onChange(undefined)}
        />
      ) : (
        <View>
          <Picture
            source={cover?.uri ?? present}
            placeholder={ImageAssets.dummyWallpaper}
            style={styles.cover}
          />
          <PressArea label="Change the cover" onPress={() => choose(true)} style={styles.edit}>
            <Icon source={Pictures.edit} size={20} color={Colors.Common_Red} />
          </PressArea>
        </View>
      )}
      {isChoosing && (
        <ImageUploadModal
          from="gallery"
          crop={[4, 3]}
          onSave={(photo) => {
            // Closing first takes the modal away, so that the progress bar is not shown together
            // with it while the photo is being added.
            choose(false);
            void add([photo]);
          }}
          onClose={() => choose(false)}
        />
      )}
      {busy && <ProgressBar />}
    </>
  );
}

/**
 * The wide cover has a ratio of 3 to 2: a window 390 wide gives a height of 260. The round edit
 * button lies over its upper right corner.
 */
const styles = StyleSheet.create({
  cover: { width, height: width / 1.5 },
  edit: {
    position: 'absolute',
    top: moderateScale(12),
    right: moderateScale(12),
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.Common_White,
  },
});
