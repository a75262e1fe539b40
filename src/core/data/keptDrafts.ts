import { beforeReload } from '@/platform/system/reload';

import { onDevice, storage } from '../device/storage';
import { list, record, text } from '../records/shape';
import { change, current } from '../store/Store';

const KEY = 'chatDrafts';
const drafts = onDevice(KEY, list(record({ chat: text, text })));

/** The app loads itself again, for example when a person changes the size of texts on Android. */
beforeReload(async () => {
  const all = Object.entries(current('CHAT_DRAFTS_STATE_CHANGE'));
  const written = all.flatMap(([chat, draft]) => (draft?.text ? { chat, text: draft.text } : []));
  if (written.length > 0) await drafts.write(written);
});

/** Shows the chat messages again that the member was writing when the app was loaded again. */
export async function showKeptDrafts() {
  const kept = await drafts.read();
  if (!kept) return;
  // Otherwise they would come back at each start, even after they have been sent.
  await storage.remove([KEY]);
  const shown = Object.fromEntries(kept.map((draft) => [draft.chat, { text: draft.text }]));
  change('CHAT_DRAFTS_STATE_CHANGE', shown);
}
