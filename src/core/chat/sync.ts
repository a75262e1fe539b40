import { onForeground } from '@/platform/system/foreground';

import { ManageData } from '../connection/ManageData';
import { ask } from '../connection/request';
import { sameLogin } from '../connection/session';
import { emitNow, onSocket } from '../connection/socket';
import { storage } from '../device/storage';
import { chatSummary, DELIVERED, heardMessage, messageId, READ } from '../records/chat';
import { id, list, number, type Of, record, type Shape } from '../records/shape';
import { change } from '../store/Store';
import { askForDeleted } from './asking';
import { showChats } from './changes';
import { takeReceipts } from './database';
import { namePartners, takeDeletions, takeHistory, takeList, takeMessages } from './incoming';
import { onceMore } from './onceMore';
import { readChats } from './reading';
import { areChatsKept, onChatsLost } from './tables';
// These modules send what is still unsent from the last time, and keep the list of chats up to date.
import './deleting';
import './list';
import './outgoing';

/** True if a screen has needed the chats since the login. Only then they are kept up to date. */
let isAwake = () => false;

/** Keeps the chats on the device up to date from now on, until the login ends. */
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

/** How often the chats have disappeared from the device. */
let losses = 0;

async function downloadHistory() {
  const before = losses;
  const answer = await ask({
    path: 'new_device',
    fields: { user_id: ManageData.LoginUserID },
    reads: summaries,
    chat: true,
    quiet: true,
  });
  if (answer.kind !== 'done') return false;
  await takeHistory(answer.data);
  // What has arrived during the download was lost too. So the history is downloaded once more.
  if (losses !== before) return false;
  if (answer.data.length > 0 && (await areChatsKept())) void storage.keep('isNewDeviceSync', 'yes');
  return true;
}

/** Notes that all chats are stored. An empty list then means that there are none. */
async function sayComplete() {
  await showChats();
  if (isAwake()) change('CHAT_SYNC_FROM_SERVER_DONE', true);
}

/** Downloads all conversations, unless they are on the device. */
const completeChats = onceMore(async () => {
  if ((await hasHistory()) || (await downloadHistory())) await sayComplete();
});

onChatsLost(async () => {
  losses += 1;
  // Until the chats are stored again, a conversation without messages isn't really empty.
  change('CHAT_SYNC_FROM_SERVER_DONE', false);
  await storage.keep('isNewDeviceSync', 'no');
  if (isAwake()) void completeChats();
});

let askedAt = 0;
let rounds = 0;

/** Requests everything that the app may have missed. */
async function catchUp() {
  askedAt = Date.now();
  const round = ++rounds;
  askFor('get_shrinkMsgs');
  void namePartners();
  await completeChats();
  if (round !== rounds) return;
  // Only now, because receipts for messages that aren't stored yet would get lost.
  askFor('get_shrinkDelivered');
  askFor('get_shrinkRead');
  void askForDeleted();
}

/**
 * The shortest time between two such requests when the member returns to the app, in milliseconds. While the
 * connection works, everything new arrives by itself.
 */
const LEAST_PAUSE = 20_000;
let later: ReturnType<typeof setTimeout> | undefined;

onForeground((inFront) => {
  clearTimeout(later);
  if (!inFront) return;
  // The phone may have set its clock back since the last request.
  const pause = Math.min(LEAST_PAUSE, Math.max(0, askedAt + LEAST_PAUSE - Date.now()));
  later = setTimeout(() => isAwake() && void catchUp(), pause);
});

onSocket('connect', () => isAwake() && void catchUp());

/** Calls `work` at each such event. If storing its data fails, the app requests the same data again later. */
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

let disconnections = 0;
onSocket('disconnect', () => {
  disconnections += 1;
});

hear('shrink_msgs_listner', list(heardMessage), async (messages) => {
  if (messages.length === 0) return;
  const before = disconnections;
  await takeMessages(messages);
  // On a new connection, this would confirm the next list, which may contain other messages.
  if (disconnections === before) emitNow('delete_shrinkMsgs', { user_id: ManageData.LoginUserID });
});

hear('chat_list_listner', summaries, async (all) => {
  await takeList(all);
  await sayComplete();
});

const delivery = record({ chat_id: id });
const deliver = (all: Of<typeof delivery>[]) =>
  takeReceipts(all.map(({ chat_id }) => ({ code: String(chat_id), state: DELIVERED })));

hear('delivered', delivery, (one) => deliver([one]));
hear('shrink_delivered_listner', list(delivery), deliver);

for (const event of ['read_all_msgs_listner', 'shrink_read_listner']) {
  hear(event, record({ chat_unique_code: id, last_timestamp: number }), (reading) =>
    takeReceipts([
      { code: String(reading.chat_unique_code), state: READ, until: reading.last_timestamp },
    ]),
  );
}

/** A single id or a list of ids. */
const ids = { read: (given: unknown) => list(messageId).read([given].flat()) };
const deletion = record({ msg_unique_id: ids });

hear('msg_deleted', deletion, ({ msg_unique_id }) => takeDeletions(msg_unique_id));
hear('get_deleted_msgs_listner', record({ msg_deleted: list(deletion) }), ({ msg_deleted }) =>
  takeDeletions(msg_deleted.flatMap(({ msg_unique_id }) => msg_unique_id)),
);
