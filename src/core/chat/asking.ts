import { ManageData } from '../connection/ManageData';
import { askSocket, emitNow } from '../connection/socket';
import { onceMore } from './onceMore';

/** Has the server tell of all conversations, with what the device lacks. */
export const askForChats = () => void emitNow('chat_list', { user_id: ManageData.LoginUserID });

/** One question at a time: an answer doesn't say to which it belongs. */
export const askForDeleted = onceMore(async () => {
  const question = { user_id: ManageData.LoginUserID };
  const answers = { get_deleted_msgs_listner: () => true };
  const { kind } = await askSocket('get_deleted_msgs', question, answers);
  return kind === 'get_deleted_msgs_listner';
});
