import { ManageData } from '../connection/ManageData';
import { askSocket, emitNow } from '../connection/socket';
import { onceMore } from './onceMore';

/** Requests all conversations. `sync.ts` receives the answer. */
export const askForChats = () => void emitNow('chat_list', { user_id: ManageData.LoginUserID });

/**
 * Asks which messages were deleted. Resolves to true if an answer came. Only one request is sent at a time,
 * because answers don't say to which request they belong.
 */
export const askForDeleted = onceMore(async () => {
  const question = { user_id: ManageData.LoginUserID };
  const answers = { get_deleted_msgs_listner: () => true };
  const { kind } = await askSocket('get_deleted_msgs', question, answers);
  return kind === 'get_deleted_msgs_listner';
});
