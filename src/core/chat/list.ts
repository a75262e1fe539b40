import { sameLogin } from '../connection/session';
import { change, Store } from '../store/Store';
import { followChats, readChats } from './database';

/** Does a work again, once, for all who ask while it is being done. */
export function onceMore<Result>(work: () => Promise<Result>) {
  let last: Promise<Result | undefined> = Promise.resolve(undefined);
  let next: Promise<Result | undefined> | undefined;
  return () =>
    (next ??= last =
      last.then(() => {
        next = undefined;
        return work().catch(() => undefined);
      }));
}

/** Shows the member's chats as the device has them, from now on. */
export const getChatList = onceMore(async () => {
  const isSameLogin = sameLogin();
  const rows = await readChats();
  if (isSameLogin()) Store.dispatch(change('CHAT_LIST_ITEMS_STATE_CHANGE', rows));
});

followChats(getChatList);
