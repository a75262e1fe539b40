import { ManageData } from '../connection/ManageData';
import { outboxOf } from '../connection/outbox';
import { emitNow, onSocket } from '../connection/socket';
import { CheckFriendStatus } from '../data/friendStatus';
import { showToast } from '../device/toast';
import { CHAT_MESSAGE_TYPE_IMAGE } from '../records/chat';
import type { Entry } from '../records/outbox';
import { id, isSame, number, type Of, optional, record, text } from '../records/shape';
import { current } from '../store/Store';
import { askForChats } from './asking';
import { codeOf, showChats } from './database';
import { isInView } from './inView';
import { storeSent } from './storeSent';
import { nameOfType, textFor } from './texts';
import { upload, type Upload, uploadFiles } from './uploads';

/** A message of the member that the server isn't known to have. */
const newMessage = record({
  partner: record({ user_id: id, full_name: text, profile_image: text }),
  message_id: text,
  /** Pictures and voice messages go out with a number, all others with a text. */
  message_type: id,
  message: text,
  /** Unix seconds. */
  written: number,
  /** What has to be on the server before the message can go out. */
  upload: optional(upload),
});
type NewMessage = Of<typeof newMessage>;
export type UnsentMessage = Entry<NewMessage>;

/** What the member has written, until the server has it. The messages to one person go one at a time. */
export const unsentMessages = outboxOf<NewMessage>('message', {
  reads: newMessage,
  nameOf: ({ message_type }) => nameOfType(message_type),
  // No text waits for a large file.
  lineOf: ({ partner, upload: file }) => file?.pick ?? String(partner.user_id),
  send: ({ content }) => (content.upload ? sendUploads(content.upload) : void send(content)),
  doneElsewhere: () => askForChats(),
});

const unsent = () => unsentMessages.among(current('OUTBOX_STATE_CHANGE'));
const unsentWith = (messageId: string | number) =>
  unsent().find(({ content }) => isSame(content.message_id, messageId));

async function send({ partner, message_id, message_type, message }: NewMessage) {
  // The first message has no chat yet: its answer brings one for the next.
  const chat_id = await codeOf(partner.user_id).catch(() => undefined);
  // It was taken back meanwhile, or its author has left.
  if (!unsentWith(message_id)) return;
  emitNow('sendMessage', {
    chat_id: chat_id ?? '',
    sender_id: ManageData.LoginUserID,
    chat_type: '1',
    receiver_id: partner.user_id,
    message_id,
    message,
    message_type,
  });
}

/** Uploads what was picked together. Each file then goes out as a message, and is never uploaded again. */
async function sendUploads({ pick }: Upload) {
  const onTheirWay = () =>
    unsent().filter(({ state, content }) => state === 'sending' && content.upload?.pick === pick);
  const begun = onTheirWay();
  const outcomes = await uploadFiles(
    pick,
    begun.map(({ content }) => ({
      ...content.upload!.file,
      isPicture: isSame(content.message_type, CHAT_MESSAGE_TYPE_IMAGE),
    })),
  );
  for (const entry of onTheirWay()) {
    const { path, reason } =
      outcomes[begun.findIndex(({ number }) => number === entry.number)] ?? {};
    const { upload: sent, ...content } = entry.content;
    if (path) {
      const message = textFor(content.message_type, sent!.file, path);
      void unsentMessages.sendAgain({ ...entry, content: { ...content, message } });
    } else if (reason) refuse(entry, reason);
  }
}

const answer = record({ message_id: optional(id), message: text });

/** The message that an answer is about. One that names none is about the one that has waited longest. */
function answered(payload: unknown): UnsentMessage | undefined {
  const named = answer.read(payload)?.message_id;
  if (named !== undefined) return unsentWith(named);
  return unsent().find(({ state, content }) => state === 'sending' && !content.upload);
}

const taken = record({ message_id: id, chat_id: id, timestamp: optional(number) });

onSocket('sent', (payload) => {
  const news = taken.read(payload);
  const message = news && answered(news);
  if (message) arrive(message, news).catch(() => undefined);
});

/** What closes a conversation, until a message that is sent again arrives. */
const CLOSING = [
  'CHAT_IS_BLOCK_STATE_CHANGE',
  'CHAT_IS_YOU_BLOCK_STATE_CHANGE',
  'CHAT_IS_UNFRIEND_STATE_CHANGE',
  'CHAT_IS_YOU_UNFRIEND_STATE_CHANGE',
] as const;

/** What the server has taken is stored as sent, and only then no longer waits. */
async function arrive({ number: entry, content }: UnsentMessage, news: Of<typeof taken>) {
  await storeSent(content, news);
  await showChats();
  unsentMessages.sent(entry);
  const { user_id } = content.partner;
  if (CLOSING.some((type) => current(type)[user_id])) void CheckFriendStatus(user_id);
  emitNow('unread_count', { user_id });
}

onSocket('blocked_listner', (payload) => {
  refusedByServer(answered(payload), 'Your account has been blocked!');
});

/** Other areas are refused by the same event, each in its own way. */
onSocket('errorMsg', (payload) => {
  const said = answer.read(payload);
  if (said?.message_id === undefined) return;
  refusedByServer(answered(said), said.message || 'Your message was not accepted.');
});

function refusedByServer(message: UnsentMessage | undefined, reason: string) {
  if (!message) return;
  refuse(message, reason);
  void CheckFriendStatus(message.content.partner.user_id);
}

/** A conversation says why below the message; who is elsewhere only hears of it. */
function refuse({ number: entry, content: { partner } }: UnsentMessage, reason: string) {
  unsentMessages.refused(entry, reason);
  if (!isInView(partner.user_id)) {
    showToast(`Your message to ${partner.full_name} was not sent.`);
  }
}
