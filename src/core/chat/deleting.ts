import { keysOf, ownId } from '../connection/keptEntries';
import { ManageData } from '../connection/ManageData';
import { outboxOf } from '../connection/outbox';
import { sameLogin } from '../connection/session';
import { emitNow, onSocket } from '../connection/socket';
import { onDevice } from '../device/storage';
import type { Entry } from '../records/outbox';
import { type Id, id, isAmong, list, type Of, optional, record, text } from '../records/shape';
import { current } from '../store/Store';
import { askForDeleted } from './asking';
import { chat_delete_msg } from './database';
import { unsentMessages } from './outgoing';

const named = record({ message_id: id });

/** Messages to delete: with `partner` for both members, otherwise only for the signed-in one. */
const deletion = record({ messages: list(id), partner: optional(id) });
type Deletion = Of<typeof deletion>;

/** The deletions that the server hasn't confirmed yet. */
const deletions = outboxOf<Deletion>('deletion', {
  reads: deletion,
  send: (entry) => void send(entry),
});

/**
 * Tells the server to delete messages. It doesn't confirm this, but it works in order: when it answers the
 * next request, the messages are deleted.
 */
async function send({ number, content: { messages, partner } }: Entry<Deletion>) {
  const isSameLogin = sameLogin();
  // Only now, because the deletion must be stored on the device before the messages disappear.
  await chat_delete_msg(messages).catch(() => undefined);
  if (!isSameLogin()) return;
  const request = { msg_unique_id: messages, user_id: ManageData.LoginUserID };
  if (partner === undefined) emitNow('msg_delete_for_me', request);
  else emitNow('msg_delete_for_everyone', { ...request, receiver_id: partner });
  if (await askForDeleted()) deletions.sent(number);
}

const takenBackMessage = record({ message_id: text, partner: optional(id) });

/**
 * Messages that were deleted before the server had confirmed them. A slow server may store such a message
 * after its deletion, and then has to delete it again. This list is stored on the device, because the app may
 * be closed meanwhile.
 */
const takenBack = () => onDevice(`${keysOf(ownId())}taken back`, list(takenBackMessage));

/** Deletes messages again that the server has stored after the member had deleted them. */
export async function deleteAgain(arrived: Id[]) {
  const isSameLogin = sameLogin();
  const hasArrived = ({ message_id }: Of<typeof takenBackMessage>) => isAmong(arrived, message_id);
  const returned = ((await takenBack().read()) ?? []).filter(hasArrived);
  if (returned.length === 0 || !isSameLogin()) return;
  for (const { message_id, partner } of returned) {
    void deletions.add({ messages: [message_id], partner });
  }
  await takenBack().update((all) => (all ?? []).filter((message) => !hasArrived(message)));
}

onSocket('sent', (payload) => {
  const message = named.read(payload);
  if (message) void deleteAgain([message.message_id]);
});

const LATER_FOR_ALL = 'Deleted for you, and for everyone once you are connected again.';

/**
 * Deletes messages: with `partner` for both members, otherwise only for the signed-in one. On this device
 * they disappear at once, even without a connection.
 */
export async function deleteMessages(messages: string[], partner?: Id) {
  const unsent = unsentMessages
    .among(current('OUTBOX_STATE_CHANGE'))
    .filter(({ content }) => messages.includes(content.message_id));
  // The server has confirmed the others, which the device is still storing.
  const unconfirmed = unsent.filter(({ state }) => state !== 'sent');
  if (unconfirmed.length > 0) {
    const added = unconfirmed.map(({ content }) => ({ message_id: content.message_id, partner }));
    void takenBack().update((all) => [...(all ?? []), ...added]);
  }
  unsent.forEach(({ number }) => unsentMessages.discard(number));
  const othersHaveSome = partner !== undefined && messages.length > unconfirmed.length;
  // The unconfirmed messages are included, because the server may have them without having answered yet.
  const state = await deletions.add(
    { messages, partner },
    othersHaveSome ? LATER_FOR_ALL : undefined,
  );
  // If the deletion has to wait, `send` hasn't been called, and hasn't deleted the messages on this device.
  if (state !== undefined) await chat_delete_msg(messages).catch(() => undefined);
}
