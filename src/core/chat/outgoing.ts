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
import { showChats } from './changes';
import { isInView } from './inView';
import { readCode } from './reading';
import { storeSent } from './storeSent';
import { nameOfType, textFor } from './texts';
import { type Outcome, upload, type Upload, uploadFiles } from './uploads';

/** A message of the member that the server hasn't confirmed yet. */
const newMessage = record({
  partner: record({
    user_id: id,
    full_name: text,
    profile_image: text,
    chat_unique_code: optional(text),
  }),
  message_id: text,
  /** The server expects a number for pictures and voice messages, and a text for all others. */
  message_type: id,
  message: text,
  /** Unix seconds. */
  written: number,
  /** The file that has to be uploaded before the message can be sent. */
  upload: optional(upload),
});
type NewMessage = Of<typeof newMessage>;
export type UnsentMessage = Entry<NewMessage>;

/** The messages that the server hasn't confirmed yet. Those to the same partner are sent one at a time. */
export const unsentMessages = outboxOf<NewMessage>('message', {
  reads: newMessage,
  nameOf: ({ message_type }) => nameOfType(message_type),
  // Uploads have queues of their own, so that no text has to wait for a large file.
  queueOf: ({ partner, upload: file }) => file?.pick ?? String(partner.user_id),
  send: ({ content }) => (content.upload ? sendUploads(content.upload) : void send(content)),
  doneElsewhere: () => askForChats(),
});

const unsent = () => unsentMessages.among(current('OUTBOX_STATE_CHANGE'));
const unsentWith = (messageId: string | number) =>
  unsent().find(({ content }) => isSame(content.message_id, messageId));

async function send({ partner, message_id, message_type, message }: NewMessage) {
  // The first message to a partner has no chat yet. The answer contains the id of the new chat.
  const chat_id = await readCode(partner).catch(() => undefined);
  // The message may have been deleted meanwhile, or the login may have ended.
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

/** Uploads all files that were picked together, and then sends each as a message. */
async function sendUploads({ pick }: Upload) {
  const onTheirWay = () =>
    unsent().filter(({ state, content }) => state === 'sending' && content.upload?.pick === pick);
  const begun = onTheirWay();
  const files = begun.map(({ content }) => ({
    ...content.upload!.file,
    isPicture: isSame(content.message_type, CHAT_MESSAGE_TYPE_IMAGE),
  }));
  const outcomes = await uploadFiles(pick, files);
  begun.forEach(({ number: sent }, index) => {
    // Some may have been deleted meanwhile.
    const entry = onTheirWay().find(({ number: other }) => other === sent);
    if (entry) goOn(entry, outcomes[index]);
  });
}

/** Continues after an upload. The message now contains the path, so its file isn't uploaded again. */
function goOn(entry: UnsentMessage, { path, reason }: Outcome) {
  const { upload: uploaded, ...content } = entry.content;
  if (path) {
    const message = textFor(content.message_type, uploaded!.file, path);
    void unsentMessages.sendAgain({ ...entry, content: { ...content, message } });
  } else if (reason) {
    refuse(entry, reason);
  }
}

const taken = record({ message_id: id, chat_id: id, timestamp: optional(number) });

onSocket('sent', (payload) => {
  const news = taken.read(payload);
  const message = news && unsentWith(news.message_id);
  if (message) void arrive(message, news);
});

/** The reasons why a member can't write to a partner. If a message arrives, they are no longer true. */
const CLOSING = [
  'CHAT_IS_BLOCK_STATE_CHANGE',
  'CHAT_IS_YOU_BLOCK_STATE_CHANGE',
  'CHAT_IS_UNFRIEND_STATE_CHANGE',
  'CHAT_IS_YOU_UNFRIEND_STATE_CHANGE',
] as const;

/**
 * Stores a message that the server has accepted, and then removes it from the outbox. Meanwhile the next ones
 * are sent, because storing takes a browser much longer than sending.
 */
async function arrive({ number: entry, content }: UnsentMessage, news: Of<typeof taken>) {
  const stored = storeSent(content, news).then(showChats);
  // With the server's time, the message doesn't move in the list when it is stored.
  const written = news.timestamp ?? content.written;
  await unsentMessages.accepted(entry, { ...content, written }, stored);
  const { user_id } = content.partner;
  if (CLOSING.some((type) => current(type)[user_id])) void CheckFriendStatus(user_id);
  emitNow('unread_count', { user_id });
}

const refusal = record({ message_id: optional(id), message: text });

onSocket('blocked_listner', (payload) => {
  const named = refusal.read(payload)?.message_id;
  // Without an id, the refusal is about the oldest message that is being sent.
  const message = named === undefined ? unsent().find(isOnItsWay) : unsentWith(named);
  refusedByServer(message, 'Your account has been blocked!');
});

/** Other areas get refusals with the same event. Only those with a `message_id` are about messages. */
onSocket('errorMsg', (payload) => {
  const said = refusal.read(payload);
  if (said?.message_id === undefined) return;
  refusedByServer(unsentWith(said.message_id), said.message || 'Your message was not accepted.');
});

const isOnItsWay = ({ state, content }: UnsentMessage) => state === 'sending' && !content.upload;

function refusedByServer(message: UnsentMessage | undefined, reason: string) {
  if (!message) return;
  refuse(message, reason);
  void CheckFriendStatus(message.content.partner.user_id);
}

/** The conversation shows the reason below the message. A member who is elsewhere gets a toast. */
function refuse({ number: entry, content: { partner } }: UnsentMessage, reason: string) {
  unsentMessages.refused(entry, reason);
  if (!isInView(partner.user_id)) {
    showToast(`Your message to ${partner.full_name} was not sent.`);
  }
}
