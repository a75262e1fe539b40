import { openDatabase } from '@/platform/database';

/** Deletes the chat history on the device when a login ends. The chat creates new tables when needed. */
export async function deleteChatTable() {
  const database = await openDatabase('vellora_chat');
  await database.transaction(async ({ run }) => {
    await run('DROP TABLE IF EXISTS chat_list');
    await run('DROP TABLE IF EXISTS chat_list_meta');
  });
}
