import { ManageData } from '../ManageData';
import { type Entry, outboxOf } from '../outbox';
import { type Id, id, list, type Of, optional, record } from '../records/shape';
import { sameLogin } from '../session';
import { askSocket, emitNow } from '../socket';
import { current } from '../store/Store';
import { showToast } from '../toast';
import { chat_delete_msg } from './database';
import { onceMore } from './list';
import { unsentMessages } from './outgoing';

/** Messages that go for the member alone or, where it names the partner, for both. */
const deletion = record({ messages: list(id), partner: optional(id) });
type Deletion = Of<typeof deletion>;

/** What the member has deleted, until the server is known to have done so too. */
const deletions = outboxOf<Deletion>('deletion', {
  reads: deletion,
  send: (entry) => void send(entry),
});

/** One question at a time: an answer doesn't say to which it belongs. */
export const askForDeleted = onceMore(async () => {
  const question = { user_id: ManageData.LoginUserID };
  const answers = { get_deleted_msgs_listner: () => true };
  const { kind } = await askSocket('get_deleted_msgs', question, answers);
  return kind === 'get_deleted_msgs_listner';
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

/** Deletes messages for the member, or for both: here at once, elsewhere as soon as the server can be told. */
export async function deleteMessages(messages: string[], partner?: Id) {
  const unsent = unsentMessages
    .among(current('OUTBOX_STATE_CHANGE'))
    .filter(({ content }) => messages.includes(content.message_id));
  unsent.forEach(({ number }) => unsentMessages.discard(number));
  // Those may have arrived all the same, and only the answer is late: the server is told of all.
  const isLate = (await deletions.add({ messages, partner })) !== undefined;
  if (!isLate) return;
  await chat_delete_msg(messages).catch(() => undefined);
  if (partner !== undefined && messages.length > unsent.length) {
    showToast('Deleted for you, and for everyone once you are connected again.');
  }
}
