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

/** What the list of chats shows of a message. */
export const previewOf = (type: string, message: string) => words[type] ?? message;

const names: Record<string, string> = codeTable({
  [CHAT_MESSAGE_TYPE_IMAGE]: 'picture',
  [CHAT_MESSAGE_TYPE_AUDIO]: 'voice message',
  [CHAT_MESSAGE_TYPE_LOCATION]: 'location',
  [CHAT_MESSAGE_TYPE_DOCUMENT]: 'file',
  [CHAT_MESSAGE_TYPE_CONTACT]: 'contact',
});

/** What the member calls a message of their own. */
export const nameOfType = (type: Id) => names[type] ?? 'message';

/** The text of a message whose file lies at this address. */
export const textFor = (message_type: Id, { name, type, size }: Upload['file'], uri: string) =>
  message_type === CHAT_MESSAGE_TYPE_DOCUMENT ? JSON.stringify({ uri, name, type, size }) : uri;

/** When a chat was last written in: the time, and the day where that isn't today. */
export function gettimestamp(seconds: string | number | null | undefined, now = Date.now()) {
  if (!seconds) return '';
  const time = fromUnix(seconds);
  return written(time, time.isSame(now, 'day') ? 'HH:mm' : 'DD MMMM HH:mm');
}
