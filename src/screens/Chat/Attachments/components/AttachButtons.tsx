import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { PressArea } from '@/components/press/PressArea';
import { sendFiles, sendmessage } from '@/core/chat/outgoing';
import { pickFiles } from '@/core/device/pickFiles';
import { showToast } from '@/core/device/toast';
import {
  CHAT_MESSAGE_TYPE_CONTACT,
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_LOCATION,
  type ChatPartner,
} from '@/core/records/chat';
import { openAppSettings } from '@/platform/links';
import type { Position } from '@/platform/location';
import { keepPhoto, type PickedFile } from '@/platform/pickMedia';

import { ChatContactShare } from './ChatContactShare';
import { FileReview } from './FileReview';
import { MoreAttachmentLocationShare } from './MoreAttachmentLocationShare';
import { MoreAttachmentOption } from './MoreAttachmentOption';

/** What lies over the conversation until something is sent. */
type Step =
  | { at: 'options' | 'contact' }
  | { at: 'location'; position: Position | null }
  /** Documents go as they are; of others, pictures go as pictures. */
  | { at: 'review'; files: PickedFile[]; kind?: string };

/** The ways to send what is no text. */
export function AttachButtons({ partner, onSent }: { partner: ChatPartner; onSent: () => void }) {
  const [step, setStep] = useState<Step>();
  const close = () => setStep(undefined);
  const send = (files: PickedFile[], kind?: string) => {
    close();
    sendFiles(partner, files, kind);
    onSent();
  };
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
    if (files.length > 0) send(files.map((photo, i) => ({ ...photo, name: `filename${i}.jpg` })));
  };
  const pickFromGallery = async () => {
    const { files } = await pickFiles({ types: ['image/*', 'video/*'], several: true });
    if (files.length > 0) setStep({ at: 'review', files });
  };

  const ways = [
    [Pictures.menu, 'Attach', () => setStep({ at: 'options' })],
    [Pictures.bottom_camera, 'Camera', takePhoto],
    [Pictures.bottom_image, 'Gallery', pickFromGallery],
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
          onDocumentPress={(files) =>
            setStep({ at: 'review', files, kind: CHAT_MESSAGE_TYPE_DOCUMENT })
          }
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
      {step?.at === 'review' && (
        <FileReview files={step.files} onSend={(files) => send(files, step.kind)} onClose={close} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row' },
  way: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
