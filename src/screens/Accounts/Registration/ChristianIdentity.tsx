import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { DarkPage, PAGE_MARGIN } from '@/components/DarkPage';
import { Pictures } from '@/components/ImageAssets';
import { Picture } from '@/components/Picture';
import { PressArea } from '@/components/PressArea';
import { ProfilePicFullScreen } from '@/components/ProfilePicFullScreen';
import { moderateScale, width } from '@/components/ScreenSizing';
import { WhiteButton } from '@/components/WhiteButton';
import { ApiList } from '@/core/ApiList';
import { checkinternet, getWidth } from '@/core/AppUtils';
import { ConstantData } from '@/core/ConstantData';
import { useSubmit } from '@/core/hooks/useSubmit';
import { pickFiles } from '@/core/pickFiles';
import { showToast } from '@/core/toast';
import { replace } from '@/navigation/open';
import type { FilePart } from '@/platform/files';

import { Panel } from './components/Panel';

const MOST_PHOTOS = 5;

/** The second step: a baptism certificate and photos of the church. */
export function ChristianIdentity() {
  const [certificate, setCertificate] = useState<FilePart | null>(null);
  const [photos, setPhotos] = useState<FilePart[]>([]);
  const [preview, setPreview] = useState<FilePart | null>(null);
  const { busy, submit } = useSubmit();
  // Said at once, not only when everything has been chosen.
  useEffect(() => void checkinternet(), []);

  async function pickCertificate() {
    const { files } = await pickFiles({ types: ['application/pdf', 'image/*'] });
    if (files.length > 0) setCertificate(files[0]);
  }

  async function addPhotos() {
    const { files } = await pickFiles({ types: ['image/*'], several: true });
    if (photos.length + files.length > MOST_PHOTOS) {
      return showToast(`You can choose upto ${MOST_PHOTOS} images.`);
    }
    setPhotos([...photos, ...files]);
  }

  async function send() {
    if (!certificate) return showToast(ConstantData.MESSAGE_ERROR_PLEASE_PICK_CERTIFICATE);
    if (photos.length === 0) return showToast(ConstantData.MESSAGE_ERROR_PLEASE_PICK_CURCH_PHOTOS);
    // Photos that were chosen one after another bear different names too.
    const named = photos.map(({ uri }, place) => ({
      uri,
      type: 'image/jpeg',
      name: `filename${place}.jpg`,
    }));
    const outcome = await submit({
      path: ApiList.CHRISTIAN_IDENTITY,
      fields: { certificate, 'church[]': named },
      token: 'temporary',
      retry: true,
    });
    if (outcome.kind === 'done') replace('ICommit');
  }

  return (
    <DarkPage
      heading="Christian Identity"
      text="Please upload documents for verification."
      busy={busy}
    >
      <Panel style={styles.panel}>
        <Text role="heading" style={CommonStyle.fontMedium15White}>
          Baptism certificate
        </Text>
        <Certificate file={certificate} onPress={pickCertificate} />

        <View style={CommonStyle.rowSpaceBtwCenter}>
          <Text role="heading" style={CommonStyle.fontMedium15White}>
            Church Photos
          </Text>
          <PressArea onPress={addPhotos}>
            <Text style={[CommonStyle.fontRegular14White, styles.link]}>+ Add More</Text>
          </PressArea>
        </View>
        {photos.length === 0 ? (
          <PressArea label="Add church photos" onPress={addPhotos} style={styles.tiles}>
            {[1, 2, 3].map((place) => (
              <View key={place} style={[styles.tile, styles.dashed]}>
                <Image source={Pictures.upload} style={styles.icon} />
              </View>
            ))}
          </PressArea>
        ) : (
          <View style={styles.tiles}>
            {photos.map((photo, place) => (
              <Photo
                key={`${place} ${photo.uri}`}
                photo={photo}
                name={`church photo ${place + 1}`}
                onPress={() => setPreview(photo)}
                onRemove={() => setPhotos(photos.filter((other) => other !== photo))}
              />
            ))}
          </View>
        )}
        <WhiteButton title="Continue" onPress={send} />
      </Panel>
      {preview && (
        <ProfilePicFullScreen
          islocal
          imageurl={preview.uri}
          visiblestatus={() => setPreview(null)}
        />
      )}
    </DarkPage>
  );
}

function Certificate({ file, onPress }: { file: FilePart | null; onPress: () => void }) {
  const isDocument = file?.type === 'application/pdf';
  return (
    <PressArea
      label={file ? `Change certificate ${file.name}` : 'Upload Certificate'}
      onPress={onPress}
      style={[styles.certificate, styles.dashed]}
    >
      {file && !isDocument ? (
        <Picture source={file.uri} fit="contain" style={styles.picture} />
      ) : (
        <>
          <Image source={file ? Pictures.document : Pictures.upload} style={styles.icon} />
          <Text numberOfLines={2} style={[CommonStyle.fontRegular14White, styles.fileName]}>
            {file ? file.name : 'Upload Certificate'}
          </Text>
        </>
      )}
    </PressArea>
  );
}

interface PhotoProps {
  photo: FilePart;
  name: string;
  onPress: () => void;
  onRemove: () => void;
}

function Photo({ photo, name, onPress, onRemove }: PhotoProps) {
  return (
    <View>
      <PressArea label={`Show ${name}`} onPress={onPress}>
        <Picture source={photo.uri} style={styles.tile} />
      </PressArea>
      <PressArea label={`Remove ${name}`} onPress={onRemove} style={styles.badge}>
        <Image source={Pictures.close_without_border} style={styles.badgeIcon} />
      </PressArea>
    </View>
  );
}

const TILE = getWidth();
/** What three tiles leave free between the margins of the page. */
const GAP = Math.floor((width - 2 * PAGE_MARGIN - 3 * TILE) / 2);

const styles = StyleSheet.create({
  // The card reaches into the margins, so that its content has the whole width between them.
  panel: { marginHorizontal: -PAGE_MARGIN / 2, paddingHorizontal: PAGE_MARGIN / 2 },
  link: { textDecorationLine: 'underline' },
  dashed: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.White_Opacity_68,
    borderRadius: moderateScale(8),
  },
  certificate: { height: moderateScale(130), gap: moderateScale(10), padding: moderateScale(8) },
  picture: { width: '100%', height: '100%' },
  fileName: { textAlign: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: { width: TILE, height: TILE, borderRadius: moderateScale(8) },
  icon: { width: moderateScale(24), height: moderateScale(24) },
  badge: {
    position: 'absolute',
    top: moderateScale(-6),
    right: moderateScale(-6),
    padding: moderateScale(6),
    borderRadius: moderateScale(12),
    backgroundColor: Colors.Common_White,
  },
  badgeIcon: { width: moderateScale(11), height: moderateScale(11), tintColor: Colors.Common_Red },
});
