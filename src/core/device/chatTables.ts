import { openDatabase } from '@/platform/database';

/** Deletes the chat history of a member who leaves. The chat creates its tables again when it opens. */
export async function deleteChatTable() {
  const database = await openDatabase('vellora_chat');
  await database.transaction(async ({ run }) => {
    await run('DROP TABLE IF EXISTS chat_list');
    await run('DROP TABLE IF EXISTS chat_list_meta');
  });
}
