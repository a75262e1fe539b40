import { sameLogin } from '../connection/session';
import { change } from '../store/Store';
import { followChats } from './changes';
import { onceMore } from './onceMore';
import { readChats } from './reading';

/** Reads the member's chats from the database into the store. */
export const getChatList = onceMore(async () => {
  const isSameLogin = sameLogin();
  const rows = await readChats();
  if (isSameLogin()) change('CHAT_LIST_ITEMS_STATE_CHANGE', rows);
});

followChats(getChatList);
