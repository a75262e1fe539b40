import {
  CHAT_MESSAGE_TYPE_AUDIO,
  CHAT_MESSAGE_TYPE_CONTACT,
  CHAT_MESSAGE_TYPE_DOCUMENT,
  CHAT_MESSAGE_TYPE_IMAGE,
  CHAT_MESSAGE_TYPE_LOCATION,
} from '../records/chat';
import { codeTable } from '../records/codeTable';
import type { Id } from '../records/shape';
import { fromUnix, written } from '../text/time';
import type { Upload } from './uploads';

const words: Record<string, string> = codeTable({
  [CHAT_MESSAGE_TYPE_IMAGE]: 'Attachment',
  [CHAT_MESSAGE_TYPE_AUDIO]: 'Audio',
  [CHAT_MESSAGE_TYPE_LOCATION]: 'Location',
  [CHAT_MESSAGE_TYPE_DOCUMENT]: 'Document',
  [CHAT_MESSAGE_TYPE_CONTACT]: 'Contact',
});

/** The text for a message in the list of chats. */
export const previewOf = (type: string, message: string) => words[type] ?? message;

const names: Record<string, string> = codeTable({
  [CHAT_MESSAGE_TYPE_IMAGE]: 'picture',
  [CHAT_MESSAGE_TYPE_AUDIO]: 'voice message',
  [CHAT_MESSAGE_TYPE_LOCATION]: 'location',
  [CHAT_MESSAGE_TYPE_DOCUMENT]: 'file',
  [CHAT_MESSAGE_TYPE_CONTACT]: 'contact',
});

/** The word for a message of this type, for example in a question to the member. */
export const nameOfType = (type: Id) => names[type] ?? 'message';

/** The content of a message with a file at this address. */
export const textFor = (message_type: Id, { name, type, size }: Upload['file'], uri: string) =>
  message_type === CHAT_MESSAGE_TYPE_DOCUMENT ? JSON.stringify({ uri, name, type, size }) : uri;

/** The time of a chat's last message, with the day if it isn't today. */
export function gettimestamp(seconds: string | number | null | undefined, now = Date.now()) {
  if (!seconds) return '';
  const time = fromUnix(seconds);
  return written(time, time.isSame(now, 'day') ? 'HH:mm' : 'DD MMMM HH:mm');
}
