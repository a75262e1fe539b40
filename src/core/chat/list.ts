import { sameLogin } from '../connection/session';
import { change } from '../store/Store';
import { followChats } from './database';
import { onceMore } from './onceMore';
import { readChats } from './reading';

/** Shows the member's chats as they are on the device. */
export const getChatList = onceMore(async () => {
  const isSameLogin = sameLogin();
  const rows = await readChats();
  if (isSameLogin()) change('CHAT_LIST_ITEMS_STATE_CHANGE', rows);
});

followChats(getChatList);
