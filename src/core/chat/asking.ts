import { ManageData } from '../connection/ManageData';
import { askSocket, emitNow } from '../connection/socket';
import { onceMore } from './onceMore';

/** Asks for all conversations. The answer is heard by `sync.ts`. */
export const askForChats = () => void emitNow('chat_list', { user_id: ManageData.LoginUserID });

/**
 * Asks which messages were deleted, and says whether an answer came. Only one question is asked at a time,
 * as answers don't say to which they belong.
 */
export const askForDeleted = onceMore(async () => {
  const question = { user_id: ManageData.LoginUserID };
  const answers = { get_deleted_msgs_listner: () => true };
  const { kind } = await askSocket('get_deleted_msgs', question, answers);
  return kind === 'get_deleted_msgs_listner';
});
