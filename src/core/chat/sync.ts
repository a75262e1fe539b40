import { onForeground } from '@/platform/foreground';

import { ManageData } from '../connection/ManageData';
import { ask } from '../connection/request';
import { sameLogin } from '../connection/session';
import { emitNow, onSocket } from '../connection/socket';
import { storage } from '../device/storage';
import { chatSummary, DELIVERED, heardMessage, READ } from '../records/chat';
import { id, list, number, type Of, record, type Shape } from '../records/shape';
import { change, Store } from '../store/Store';
import { askForDeleted } from './asking';
import { chat_delete_msg, chat_update_all_msg_read, readChats, showChats } from './database';
import { namePartners, takeHistory, takeList, takeMessages } from './incoming';
import { onceMore } from './onceMore';
import { areChatsKept } from './tables';
// What an earlier run didn't get sent is to go out now, and the list to follow what is stored.
import './deleting';
import './list';
import './outgoing';

/** True from when the first screen asks for the chats until the login ends. */
let isAwake = () => false;

/** Keeps the chats on the device in step with the chat server for as long as this login lasts. */
export async function storeChatList() {
  if (isAwake()) return;
  isAwake = sameLogin();
  await catchUp();
}

const askFor = (event: string) => emitNow(event, { user_id: ManageData.LoginUserID });

const summaries = list(chatSummary);

const hasHistory = async () =>
  (await storage.find('isNewDeviceSync')) === 'yes' &&
  (await areChatsKept()) &&
  (await readChats()).length > 0;

async function downloadHistory() {
  const answer = await ask({
    path: 'new_device',
    fields: { user_id: ManageData.LoginUserID },
    reads: summaries,
    chat: true,
    quiet: true,
  });
  if (answer.kind !== 'done') return false;
  await takeHistory(answer.data);
  if (answer.data.length > 0 && (await areChatsKept())) void storage.keep('isNewDeviceSync', 'yes');
  return true;
}

/** Until all conversations are here, and show, nobody can say that there are none. */
async function sayComplete() {
  await showChats();
  if (isAwake()) Store.dispatch(change('CHAT_SYNC_FROM_SERVER_DONE', true));
}

/** Fetches all conversations where the device doesn't have them. */
const completeChats = onceMore(async () => {
  if ((await hasHistory()) || (await downloadHistory())) await sayComplete();
});

let askedAt = 0;
let rounds = 0;

/** Asks for everything that may have been missed. */
async function catchUp() {
  askedAt = Date.now();
  const round = ++rounds;
  askFor('get_shrinkMsgs');
  void namePartners();
  await completeChats();
  if (round !== rounds) return;
  // Said of messages that aren't there yet, these would change nothing, and only keep them waiting.
  ['get_shrinkDelivered', 'get_shrinkRead'].forEach(askFor);
  void askForDeleted();
}

/** A connection that has held brings what there is by itself: it isn't asked all the time. */
const FLOOR = 20_000;
let later: ReturnType<typeof setTimeout> | undefined;

onForeground((inFront) => {
  clearTimeout(later);
  if (!inFront) return;
  const pause = Math.max(0, askedAt + FLOOR - Date.now());
  later = setTimeout(() => isAwake() && void catchUp(), pause);
});

onSocket('connect', () => isAwake() && void catchUp());

/** Hears an event while somebody is signed in. What can't be stored comes again, or is asked for again. */
function hear<Payload>(
  event: string,
  { read }: Shape<Payload>,
  work: (payload: Payload) => Promise<unknown>,
) {
  onSocket(event, (given) => {
    const payload = isAwake() ? read(given) : undefined;
    if (payload !== undefined) work(payload).catch(() => undefined);
  });
}

hear('messageAdded', heardMessage, (message) => takeMessages([message]));

let cuts = 0;
onSocket('disconnect', () => (cuts += 1));

hear('shrink_msgs_listner', list(heardMessage), async (messages) => {
  if (messages.length === 0) return;
  const before = cuts;
  await takeMessages(messages);
  // Said on the next connection, it would be about the answer there, which may hold more.
  if (cuts === before) emitNow('delete_shrinkMsgs', { user_id: ManageData.LoginUserID });
});

hear('chat_list_listner', summaries, async (all) => {
  await takeList(all);
  await sayComplete();
});

const delivery = record({ chat_id: id });
const deliver = (all: Of<typeof delivery>[]) =>
  chat_update_all_msg_read(
    all.map(({ chat_id }) => String(chat_id)),
    DELIVERED,
  );

hear('delivered', delivery, (one) => deliver([one]));
hear('shrink_delivered_listner', list(delivery), deliver);

for (const event of ['read_all_msgs_listner', 'shrink_read_listner']) {
  hear(event, record({ chat_unique_code: id, last_timestamp: number }), (reading) =>
    chat_update_all_msg_read([String(reading.chat_unique_code)], READ, reading.last_timestamp),
  );
}

/** One id, or several. */
const ids = { read: (given: unknown) => list(id).read([given].flat()) };
const deletion = record({ msg_unique_id: ids });

hear('msg_deleted', deletion, ({ msg_unique_id }) => chat_delete_msg(msg_unique_id));
hear('get_deleted_msgs_listner', record({ msg_deleted: list(deletion) }), ({ msg_deleted }) =>
  chat_delete_msg(msg_deleted.flatMap(({ msg_unique_id }) => msg_unique_id)),
);
