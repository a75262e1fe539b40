import { ManageData } from '../connection/ManageData';
import { outboxOf } from '../connection/outbox';
import { emitNow, onSocket } from '../connection/socket';
import { CheckFriendStatus } from '../data/friendStatus';
import { showToast } from '../device/toast';
import { CHAT_MESSAGE_TYPE_IMAGE, keptPost, SENT, type SharedPost } from '../records/chat';
import type { Entry } from '../records/outbox';
import { type Id, id, isSame, number, type Of, optional, record, text } from '../records/shape';
import { current } from '../store/Store';
import { askForChats } from './asking';
import { chat_insert_list, codeOf, showChats } from './database';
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

async function send({ partner, message_id, message_type, message }: NewMessage) {
  // The first message has no chat yet: its answer brings one for the next.
  const chat_id = await codeOf(partner.user_id).catch(() => undefined);
  // It was taken back meanwhile, or its author has left.
  if (!answered({ message_id })) return;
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

const unsent = () => unsentMessages.among(current('OUTBOX_STATE_CHANGE'));

const answer = record({ message_id: optional(id), message: text });

/** The message that an answer is about. One that names none is about the one that has waited longest. */
function answered(payload: unknown): UnsentMessage | undefined {
  const named = answer.read(payload)?.message_id;
  if (named === undefined) {
    return unsent().find(({ state, content }) => state === 'sending' && !content.upload);
  }
  return unsent().find(({ content }) => isSame(content.message_id, named));
}

const taken = record({ message_id: id, chat_id: id, timestamp: optional(number) });

/** What the server has taken is stored as sent, and only then no longer waits. */
onSocket('sent', (payload) => {
  const news = taken.read(payload);
  const message = news && answered(news);
  if (message) arrive(message, news).catch(() => undefined);
});

/** Stores a message that the server has taken, with the post that it shares, and says so. */
export async function storeSent(
  { partner, written, message_id, message, message_type }: NewMessage,
  { chat_id, timestamp }: { chat_id: Id; timestamp?: number },
  post?: SharedPost,
) {
  const chat_unique_code = String(chat_id);
  // Of both members' phones the server's clock knows best.
  const created_at = String(timestamp ?? written);
  const sent_by = String(ManageData.LoginUserID);
  const chats = current('CHAT_LIST_ITEMS_STATE_CHANGE') ?? [];
  await chat_insert_list(
    {
      chat_unique_code,
      sender_id: sent_by,
      receiver_id: String(partner.user_id),
      created_at,
      // Later on the server knows better what the partner is called.
      ...(!chats.some((chat) => chat.chat_unique_code === chat_unique_code) && {
        other_party_full_name: partner.full_name,
        other_party_profile_pic: partner.profile_image,
      }),
    },
    [
      {
        ...{ message_id, message, created_at, sent_by, type: String(message_type) },
        send_status: SENT,
        ...keptPost(post),
      },
    ],
  );
  emitNow('received', {
    chat_id,
    user_id: ManageData.LoginUserID,
    last_msg_id: message_id,
    last_timestamp: created_at,
  });
}

/** What closes a conversation, until a message that is sent again arrives. */
const CLOSING = [
  'CHAT_IS_BLOCK_STATE_CHANGE',
  'CHAT_IS_YOU_BLOCK_STATE_CHANGE',
  'CHAT_IS_UNFRIEND_STATE_CHANGE',
  'CHAT_IS_YOU_UNFRIEND_STATE_CHANGE',
] as const;

async function arrive({ number: entry, content }: UnsentMessage, news: Of<typeof taken>) {
  await storeSent(content, news);
  await showChats();
  unsentMessages.sent(entry);
  const { user_id } = content.partner;
  if (CLOSING.some((type) => current(type)[user_id])) void CheckFriendStatus(user_id);
  emitNow('unread_count', { user_id });
}

/** With whom the conversations are that can be seen now. */
const inView = new Set<string>();

/** Says that a conversation can be seen until the returned function is called. */
export function viewChat(partner: Id) {
  inView.add(String(partner));
  return () => void inView.delete(String(partner));
}

/** A conversation says why below the message; who is elsewhere only hears of it. */
function refuse({ number: entry, content: { partner } }: UnsentMessage, reason: string) {
  unsentMessages.refused(entry, reason);
  if (inView.has(String(partner.user_id))) return;
  showToast(`Your message to ${partner.full_name} was not sent.`);
}

function refusedByServer(message: UnsentMessage | undefined, reason: string) {
  if (!message) return;
  refuse(message, reason);
  void CheckFriendStatus(message.content.partner.user_id);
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

const isPicture = (type: Id) => isSame(type, CHAT_MESSAGE_TYPE_IMAGE);

/** Uploads what was picked together. Each file then goes out as a message, and is never uploaded again. */
async function sendUploads({ pick }: Upload) {
  const onTheirWay = () =>
    unsent().filter(({ state, content }) => state === 'sending' && content.upload?.pick === pick);
  const begun = onTheirWay();
  const outcomes = await uploadFiles(
    pick,
    begun.map(({ content }) => ({
      ...content.upload!.file,
      isPicture: isPicture(content.message_type),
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
