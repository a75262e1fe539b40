/*
 * Lets the member choose the picture of an event and shows the chosen one in a box that can be
 * pressed again to change it. A picked photo goes through `save`, which shrinks it and hands the
 * result to the parent through `onChange`. The parent keeps the picture, while this field looks
 * after releasing the files that are no longer shown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ImageUploadModal } from '@/components/form/ImageUploadModal';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { type FilePart, releaseFile } from '@/platform/files/files';
import type { PickedFile } from '@/platform/picking/pickMedia';
import { shrinkPicture } from '@/platform/picking/shrink';

interface BannerFieldProps {
  title: string;
  hint: string;
  image: FilePart | string;
  onChange: (image: FilePart) => void;
}

/** The picture of an event, cropped to the shape of a banner. */
export function BannerField({ title, hint, image, onChange }: BannerFieldProps) {
  const [picking, setPicking] = useState(false);
  // An existing picture is a plain string, a newly picked one a file with its own `uri`. An empty
  // string counts as no picture.
  const source = typeof image === 'string' ? image : image.uri;
  // The cleanup still holds the source of its own render. Choosing B after A therefore releases A,
  // and removing the field releases B.
  useEffect(() => () => releaseFile(source), [source]);

  async function save(photo: PickedFile) {
    const { uri } = await shrinkPicture(photo);
    // Shrinking may hand back the same file. Releasing it then would take away the very picture
    // that is passed on in the next step.
    if (uri !== photo.uri) releaseFile(photo.uri);
    onChange({ uri, type: 'image/jpeg', name: 'filename.jpg' });
    setPicking(false);
  }

  return (
    <>
      <Text style={CommonStyle.fontMedium15White}>{title}</Text>
      <PressArea
        label={`${image ? 'Change' : 'Choose'} ${title}`}
        onPress={() => setPicking(true)}
        style={[styles.box, !image && styles.empty]}
      >
        {image ? (
          <Picture source={source} style={styles.picture} />
        ) : (
          <>
            <Icon source={ImageAssets.uploadIcon} size={26} />
            <Text style={CommonStyle.fontRegular14White}>{hint}</Text>
          </>
        )}
      </PressArea>
      {picking && (
        <ImageUploadModal
          from="gallery"
          crop={[16, 10]}
          onSave={(photo) => void save(photo)}
          onClose={() => setPicking(false)}
        />
      )}
    </>
  );
}

/**
 * The ratio 1.6 equals the 16 to 10 crop of the upload dialog, so the box has the shape of the
 * cropped picture. Change both together.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    aspectRatio: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    marginTop: moderateScale(8),
    borderRadius: moderateScale(10),
    backgroundColor: Colors.White_Opacity_10,
    overflow: 'hidden',
  },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.White_Opacity_68 },
  picture: { width: '100%', height: '100%' },
});
