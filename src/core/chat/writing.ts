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

/** Three digits that nobody else is likely to have drawn. */
const digits = () => String(Math.floor(Math.random() * 1000)).padStart(3, '0');
let lastMoment = 0;

/**
 * A message's id begins with the second in which it was written, and is higher than those before it: the
 * messages of one second stand in the order of their ids.
 */
export function newId(part = 1) {
  lastMoment = Math.max(lastMoment + 1, Number(`${Date.now()}${digits()}`));
  return `${lastMoment}${digits()}${part}`;
}

/** Sends a message, of several files the one with the number `part`. */
export function sendmessage(
  partner: ChatPartner,
  message: string,
  message_type: Id = CHAT_MESSAGE_TYPE_TEXT,
  part = 1,
  file?: Upload,
) {
  // A photo may be taken, or a voice end, after the login has.
  if (!isSignedIn()) return;
  const { user_id, full_name, profile_image } = partner;
  const written = Math.floor(Date.now() / 1000);
  void unsentMessages.add({
    partner: { user_id, full_name, profile_image },
    message_id: newId(part),
    message_type,
    message,
    written,
    upload: file,
  });
}

/**
 * Sends files, each as a message that shows at once. Unless told otherwise pictures go as such, and all
 * others as documents.
 */
export function sendFiles(partner: ChatPartner, files: PickedFile[], kind?: Id) {
  const pick = newId(0);
  files.forEach(({ uri, type, name, size }, index) => {
    const file = { uri, type, name, size };
    // Pictures and voice messages go out with a number, all others with a text.
    const given = type.startsWith('image/') ? Number(CHAT_MESSAGE_TYPE_IMAGE) : undefined;
    const message_type = kind ?? given ?? CHAT_MESSAGE_TYPE_DOCUMENT;
    sendmessage(partner, textFor(message_type, file, uri), message_type, index + 1, { pick, file });
  });
}
