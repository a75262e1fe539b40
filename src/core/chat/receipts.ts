import { ManageData } from '../connection/ManageData';
import { onLoginEnd } from '../connection/session';
import { emitNow, onSocket } from '../connection/socket';
import type { ChatMessageRow } from '../records/chat';
import type { Id } from '../records/shape';
import { limitUnread } from './database';

/** How long the app waits for further receipts before it sends them together, in milliseconds. */
const PAUSE = 500;

type Seen = Pick<ChatMessageRow, 'chat_unique_code' | 'message_id' | 'created_at'>;

/** The last read message of each chat for which no receipt was sent yet. */
const untold = new Map<string, { partner: Id; last: Seen }>();
let timer: ReturnType<typeof setTimeout> | undefined;

function tell() {
  timer = undefined;
  if (untold.size === 0) return;
  for (const [chat_unique_code, { partner, last }] of untold) {
    const isTold = emitNow('read_all_msgs', {
      sender_id: ManageData.LoginUserID,
      receiver_id: partner,
      last_msg_id: last.message_id,
      last_timestamp: last.created_at,
      chat_unique_code,
    });
    if (isTold) untold.delete(chat_unique_code);
  }
  // The answer updates the number of unread messages on the home feed.
  emitNow('unread_count', { user_id: ManageData.LoginUserID });
}

onSocket('connect', tell);
onLoginEnd(() => untold.clear());

/** Tells a partner that a message and all earlier ones were read, as soon as there is a connection. */
export function confirmReading(partner: Id, last: Seen) {
  untold.set(last.chat_unique_code, { partner, last });
  timer ??= setTimeout(tell, PAUSE);
}

/** Marks a partner's message and all earlier ones as read, here and for the partner. */
export function readUpTo(partner: Id, last: Seen) {
  limitUnread([{ code: last.chat_unique_code, atMost: 0 }]).catch(() => undefined);
  confirmReading(partner, last);
}
