import type { PickedFile } from '@/platform/picking/pickMedia';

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
 * Creates the id of a new message. It begins with the time, and is higher than all earlier ids, because
 * messages of the same second are sorted by their ids.
 */
export function newId(part = 1) {
  lastMoment = Math.max(lastMoment + 1, Number(`${Date.now()}${randomDigits()}`));
  return `${lastMoment}${randomDigits()}${part}`;
}

/** Sends a message. If several files were picked together, each is a message, and `part` is its number. */
export function sendmessage(
  partner: ChatPartner,
  message: string,
  message_type: Id = CHAT_MESSAGE_TYPE_TEXT,
  part = 1,
  file?: Upload,
) {
  // The login may have ended while the member was taking a photo or recording a message.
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
 * Sends each file as a message, which is shown at once. Without `kind`, pictures are sent as pictures, and
 * all other files as documents.
 */
export function sendFiles(partner: ChatPartner, files: PickedFile[], kind?: Id) {
  const pick = newId(0);
  files.forEach(({ uri, type, name, size }, index) => {
    const file = { uri, type, name, size };
    const message_type = kind ?? kindOf(type);
    sendmessage(partner, textFor(message_type, file, uri), message_type, index + 1, { pick, file });
  });
}
