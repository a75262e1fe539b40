import type { PickedFile } from '@/platform/pickMedia';

import { isSignedIn } from '../connection/session';
import {
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_IMAGE,
  CHAT_MESSAGE_TYPE_TEXT,
  type ChatPartner,
} from '../records/chat';
import type { Id } from '../records/shape';
import { unsentMessages } from './outgoing';
import { textFor } from './texts';
import type { Upload } from './uploads';

/** Three random digits. */
const randomDigits = () => String(Math.floor(Math.random() * 1000)).padStart(3, '0');
let lastMoment = 0;

/**
 * Makes the id of a new message. It begins with the time, and is higher than all ids before it, since the
 * messages of one second are shown in the order of their ids.
 */
export function newId(part = 1) {
  lastMoment = Math.max(lastMoment + 1, Number(`${Date.now()}${randomDigits()}`));
  return `${lastMoment}${randomDigits()}${part}`;
}

/** Sends a message. Files that were picked together are sent as several, each with its number as `part`. */
export function sendmessage(
  partner: ChatPartner,
  message: string,
  message_type: Id = CHAT_MESSAGE_TYPE_TEXT,
  part = 1,
  file?: Upload,
) {
  // The login may have ended while a photo was taken, or a voice recorded.
  if (!isSignedIn()) return;
  const { user_id, full_name, profile_image, chat_unique_code } = partner;
  const written = Math.floor(Date.now() / 1000);
  void unsentMessages.add({
    partner: { user_id, full_name, profile_image, chat_unique_code },
    message_id: newId(part),
    message_type,
    message,
    written,
    upload: file,
  });
}

/** The server expects the kind of a picture as a number, and that of a document as a text. */
const kindOf = (mediaType: string): Id =>
  mediaType.startsWith('image/') ? Number(CHAT_MESSAGE_TYPE_IMAGE) : CHAT_MESSAGE_TYPE_DOCUMENT;

/**
 * Sends files, each as a message, which shows at once. Without a kind, pictures go as pictures and all
 * others as documents.
 */
export function sendFiles(partner: ChatPartner, files: PickedFile[], kind?: Id) {
  const pick = newId(0);
  files.forEach(({ uri, type, name, size }, index) => {
    const file = { uri, type, name, size };
    const message_type = kind ?? kindOf(type);
    sendmessage(partner, textFor(message_type, file, uri), message_type, index + 1, { pick, file });
  });
}
