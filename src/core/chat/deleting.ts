import { ManageData } from '../connection/ManageData';
import { own, keysOf } from '../connection/keptEntries';
import { outboxOf } from '../connection/outbox';
import { sameLogin } from '../connection/session';
import { emitNow, onSocket } from '../connection/socket';
import { onDevice } from '../device/storage';
import type { Entry } from '../records/outbox';
import { type Id, id, isSame, list, type Of, optional, record, text } from '../records/shape';
import { current } from '../store/Store';
import { askForDeleted } from './asking';
import { chat_delete_msg } from './database';
import { unsentMessages } from './outgoing';

const named = record({ message_id: id });

/** Messages that go for the member alone or, where it names the partner, for both. */
const deletion = record({ messages: list(id), partner: optional(id) });
type Deletion = Of<typeof deletion>;

/** What the member has deleted, until the server is known to have done so too. */
const deletions = outboxOf<Deletion>('deletion', {
  reads: deletion,
  send: (entry) => void send(entry),
});

/** Nothing says that the server has done it: it has once it answers what was asked after that. */
async function send({ number, content: { messages, partner } }: Entry<Deletion>) {
  const isSameLogin = sameLogin();
  // Only now: what is hidden here is surely kept to be sent.
  await chat_delete_msg(messages).catch(() => undefined);
  if (!isSameLogin()) return;
  const request = { msg_unique_id: messages, user_id: ManageData.LoginUserID };
  if (partner === undefined) emitNow('msg_delete_for_me', request);
  else emitNow('msg_delete_for_everyone', { ...request, receiver_id: partner });
  if (await askForDeleted()) deletions.sent(number);
}

const takenBackMessage = record({ message_id: text, partner: optional(id) });

/**
 * What was taken back before the server had answered. A slow one takes it in only after it was told to
 * delete it, and the app may have been closed since, or the login have ended.
 */
const takenBack = () => onDevice(`${keysOf(own())}taken back`, list(takenBackMessage));

/** Has the server delete again what was taken back here and turns up all the same. */
export async function deleteAgain(heard: Id[]) {
  const isSameLogin = sameLogin();
  const isHeard = ({ message_id }: Of<typeof takenBackMessage>) =>
    heard.some((other) => isSame(other, message_id));
  const returned = ((await takenBack().read()) ?? []).filter(isHeard);
  if (returned.length === 0 || !isSameLogin()) return;
  for (const { message_id, partner } of returned) {
    void deletions.add({ messages: [message_id], partner });
  }
  await takenBack().update((all) => (all ?? []).filter((message) => !isHeard(message)));
}

onSocket('sent', (payload) => {
  const message = named.read(payload);
  if (message) void deleteAgain([message.message_id]);
});

const LATER_FOR_ALL = 'Deleted for you, and for everyone once you are connected again.';

/** Deletes messages for the member, or for both: here at once, elsewhere as soon as the server can be told. */
export async function deleteMessages(messages: string[], partner?: Id) {
  const unsent = unsentMessages
    .among(current('OUTBOX_STATE_CHANGE'))
    .filter(({ content }) => messages.includes(content.message_id));
  if (unsent.length > 0) {
    const news = unsent.map(({ content }) => ({ message_id: content.message_id, partner }));
    void takenBack().update((all) => [...(all ?? []), ...news]);
  }
  unsent.forEach(({ number }) => unsentMessages.discard(number));
  // Those may have arrived all the same, and only the answer is late: the server is told of all.
  const state = await deletions.add(
    { messages, partner },
    partner !== undefined && messages.length > unsent.length ? LATER_FOR_ALL : undefined,
  );
  if (state) await chat_delete_msg(messages).catch(() => undefined);
}
