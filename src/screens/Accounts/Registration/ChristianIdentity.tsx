/*
 * Collects one certificate file and a few church photos, and uploads them together. Both are kept
 * in the shared registration answers, not in the screen's own state; the photo hook is given that
 * list and a function to replace it. Sending checks that both kinds are present before anything
 * goes out. Success replaces this screen with the next registration step.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { PictureField } from '@/components/form/PictureField';
import { usePictures } from '@/components/form/usePictures';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { linesOf, moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import { useSubmit } from '@/core/hooks/useSubmit';
import { checkinternet } from '@/core/text/AppUtils';
import { ConstantData } from '@/core/text/ConstantData';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import type { FilePart } from '@/platform/files/files';

import { registration } from './steps';

/**
 * Serves as the limit and also appears in the message about it, so the two cannot drift apart.
 */
const MOST_PHOTOS = 5;

/** The second step: a baptism certificate and photos of the church. */
export function ChristianIdentity({ route }: ScreenProps<'ChristianIdentity'>) {
  const [{ certificate, photos: chosen }, fill] = registration.useAnswers();
  // The "kept" pair gives the hook the current list and the function that stores a new one. Its
  // result is also spread into PictureField below, so field and upload work from the same
  // pictures.
  const photos = usePictures({
    most: MOST_PHOTOS,
    tooMany: `You can choose upto ${MOST_PHOTOS} images.`,
    kept: [chosen, (next) => fill({ photos: next })],
  });
  const { busy, submit } = useSubmit();
  // A missing connection is reported now, not after everything has been chosen.
  useEffect(() => void checkinternet(), []);

  // An empty result, as when nothing was picked, leaves an earlier certificate in place. If
  // several files come back, the first is taken.
  async function pickCertificate() {
    const { files } = await pickFiles({ types: ['application/pdf', 'image/*'] });
    if (files.length > 0) fill({ certificate: files[0] });
  }

  // The certificate is checked before the photos, so a person who lacks both sees one message at a
  // time, and no request starts until both are there.
  async function send() {
    if (!certificate) return showToast(ConstantData.MESSAGE_ERROR_PLEASE_PICK_CERTIFICATE);
    if (photos.pictures.length === 0)
      return showToast(ConstantData.MESSAGE_ERROR_PLEASE_PICK_CURCH_PHOTOS);
    // All photos travel as a list under one field name, beside the single certificate.
    const outcome = await submit({
      path: ApiList.CHRISTIAN_IDENTITY,
      fields: { certificate, 'church[]': photos.pictures },
      token: 'temporary',
      retry: true,
    });
    // After any other outcome the screen stays open with the chosen files, so Continue can be
    // pressed again.
    if (outcome.kind === 'done') replaceScreen(route, registration.after('ChristianIdentity'));
  }

  // The page counts as busy during the upload and also while the photo hook is at work.
  return (
    <DarkPage
      heading="Christian Identity"
      text="Please upload documents for verification."
      busy={busy || photos.busy}
    >
      <Panel wide>
        <Text role="heading" style={CommonStyle.fontMedium15White}>
          Baptism certificate
        </Text>
        <Certificate file={certificate} onPress={pickCertificate} />
        <PictureField title="Church Photos" name="church photo" {...photos} />
        <WhiteButton title="Continue" onPress={send} />
      </Panel>
    </DarkPage>
  );
}

/**
 * The box has three looks: an upload icon with a prompt when there is no file, a document icon
 * with the file name for a PDF, and a preview for any other file. Pressing it opens the picker in
 * each case, so a chosen certificate can be exchanged.
 */
function Certificate({ file, onPress }: { file?: FilePart; onPress: () => void }) {
  // Also false when there is no file, so the preview below has to test for the file as well. The
  // picker is asked for PDFs and images, which is why whatever is not a PDF is drawn as a picture.
  const isDocument = file?.type === 'application/pdf';
  return (
    <PressArea
      label={file ? `Change certificate ${file.name}` : 'Upload Certificate'}
      onPress={onPress}
      style={styles.certificate}
    >
      {file && !isDocument ? (
        <Picture source={file.uri} fit="contain" style={styles.picture} />
      ) : (
        <>
          <Icon source={file ? Pictures.document : ImageAssets.uploadIcon} size={24} />
          <Text
            numberOfLines={linesOf(2)}
            style={[CommonStyle.fontRegular14White, styles.fileName]}
          >
            {file ? file.name : 'Upload Certificate'}
          </Text>
        </>
      )}
    </PressArea>
  );
}

/**
 * The fixed height keeps the box the same size in all three looks, and gives the preview's 100%
 * height something to measure against.
 */
const styles = StyleSheet.create({
  certificate: {
    height: moderateScale(130),
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(10),
    padding: moderateScale(8),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.White_Opacity_68,
    borderRadius: moderateScale(8),
  },
  picture: { width: '100%', height: '100%' },
  fileName: { textAlign: 'center' },
});
