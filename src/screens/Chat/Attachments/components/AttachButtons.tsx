/*
 * Offers the ways to send something other than text and leads each one to the chat's sending
 * functions. The step state says which sheet is open, while files awaiting review are kept in the
 * partner's chat draft. Gallery files and documents pass the size check and then the review.
 * Photos from the camera are sent at once, and contacts and locations are sent as JSON. Files that
 * are given up are released here, and files that are sent are handed to sendFiles.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { sendFiles, sendmessage } from '@/core/chat/writing';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import {
  CHAT_MESSAGE_TYPE_CONTACT,
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_LOCATION,
  type ChatPartner,
  type PickedForChat,
} from '@/core/records/chat';
import { releaseFile } from '@/platform/files/files';
import { openAppSettings } from '@/platform/files/links';
import { keepPhoto, type PickedFile } from '@/platform/picking/pickMedia';
import type { Position } from '@/platform/system/location';

import { useChatDraft } from '../../useChatDraft';
import { shortName } from '../attachments';
import { ChatContactShare } from './ChatContactShare';
import { FileReview } from './FileReview';
import { MoreAttachmentLocationShare } from './MoreAttachmentLocationShare';
import { MoreAttachmentOption } from './MoreAttachmentOption';

/** The size of the largest file that the server accepts, in bytes. */
const LARGEST = 200 * 1024 * 1024;

/** Leaves out the files that are too large, and names them in a toast. */
function withoutLarge(files: PickedFile[]) {
  // The limit is 209,715,200 bytes, and a file of exactly that size is still accepted.
  const large = files.filter(({ size }) => size > LARGEST);
  if (large.length === 0) return files;
  // Nothing refers to these files after this function, so they are released here.
  large.forEach(({ uri }) => releaseFile(uri));
  const names = large.map(({ name }) => shortName(name)).join(', ');
  showToast(`Files larger than 200 MB can't be sent: ${names}`);
  return files.filter((file) => !large.includes(file));
}

/** The sheet that is open. */
type Step = { at: 'options' | 'contact' } | { at: 'location'; position: Position | null };

/** The buttons for sending anything but texts, and the sheets that they open. */
export function AttachButtons({ partner, onSent }: { partner: ChatPartner; onSent: () => void }) {
  const [step, setStep] = useState<Step>();
  const close = () => setStep(undefined);
  const { picked, write } = useChatDraft(partner);
  // Closes the sheet before the review opens. If no file is left, because the picking was
  // cancelled or all were too large, the draft isn't touched.
  const review = ({ files, kind }: PickedForChat) => {
    close();
    const accepted = withoutLarge(files);
    if (accepted.length > 0) write({ picked: { files: accepted, kind } });
  };
  const send = ({ files, kind }: PickedForChat) => {
    // Clearing the draft closes the review. The files aren't released as in discard, because
    // sendFiles still needs them.
    write({ picked: undefined });
    sendFiles(partner, files, kind);
    onSent();
  };
  const discard = ({ files }: PickedForChat) => {
    write({ picked: undefined });
    files.forEach(({ uri }) => releaseFile(uri));
  };
  // Sends a contact or a location as a message whose text is JSON. The readers in attachments.ts
  // parse such texts, so a changed field name must be changed there too.
  const sendRecord = (kind: string, content: object) => {
    close();
    sendmessage(partner, JSON.stringify(content), kind);
    onSent();
  };

  const takePhoto = async () => {
    const { files, denied } = await pickFiles({ types: ['image/*'], camera: true });
    if (denied) {
      showToast('Give permission to your device camera.');
      void openAppSettings();
    }
    files.forEach((photo) => void keepPhoto(photo));
    if (files.length === 0) return;
    // Gives the photos names by their position, filename0.jpg, filename1.jpg and so on, and sends
    // them without a review.
    send({ files: files.map((photo, i) => ({ ...photo, name: `filename${i}.jpg` })) });
  };
  const pickFromGallery = async () => {
    const { files } = await pickFiles({ types: ['image/*', 'video/*'], several: true });
    review({ files });
  };

  // The constant assertion keeps each entry a tuple of picture, label and action, so that the
  // destructuring below gets the right type for each.
  const ways = [
    [Pictures.menu, 'Attach', () => setStep({ at: 'options' })],
    [Pictures.bottom_camera, 'Camera', takePhoto],
    [ImageAssets.gallery, 'Gallery', pickFromGallery],
  ] as const;
  return (
    <View style={styles.ways}>
      {ways.map(([picture, label, begin]) => (
        <PressArea key={label} label={label} onPress={() => void begin()} style={styles.way}>
          <Icon source={picture} size={22} />
        </PressArea>
      ))}

      {step?.at === 'options' && (
        <MoreAttachmentOption
          onContactPress={() => setStep({ at: 'contact' })}
          onLocationPress={(position) => setStep({ at: 'location', position })}
          onDocumentPress={(files) => review({ files, kind: CHAT_MESSAGE_TYPE_DOCUMENT })}
          onClosePress={close}
        />
      )}
      {step?.at === 'contact' && (
        <ChatContactShare
          shareContact={(contact) => sendRecord(CHAT_MESSAGE_TYPE_CONTACT, contact)}
          onClosePress={close}
        />
      )}
      {step?.at === 'location' && (
        <MoreAttachmentLocationShare
          defaultLocation={step.position}
          shareLocation={(position) => sendRecord(CHAT_MESSAGE_TYPE_LOCATION, position)}
          onClosePress={close}
        />
      )}
      {picked && (
        <FileReview
          files={picked.files}
          onChange={(files) => write({ picked: { ...picked, files } })}
          onSend={() => send(picked)}
          onClose={() => discard(picked)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row' },
  way: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
