import { ManageData } from '@/core/connection/ManageData';
import { askSocket, isOnline } from '@/core/connection/socket';
import { showToast } from '@/core/device/toast';
import { id, optional, record, text } from '@/core/records/shape';
import type { StoryFile } from '@/core/records/stories';
import { change, current } from '@/core/store/Store';
import { inTurn } from '@/platform/system/turns';

import { askForStories, type ShownFile } from './stories';

const OFFLINE = 'You are not connected at the moment. Please try again in a little while.';

const answer = record({
  message: text,
  Object_id: optional(id),
  post_id: optional(id),
  message_id: optional(id),
});
const read = (payload: unknown) => answer.read(payload) ?? { message: '' };
/**
 * Refused comments and chat messages use the same event, but they have an id. Without one, it is about a
 * story.
 */
const refusal = (payload: unknown) => {
  const said = read(payload);
  return said.post_id === undefined && said.message_id === undefined ? said : undefined;
};

/**
 * Sends a request about stories. Only one is sent at a time, because answers don't say to which request they
 * belong. Failures are shown as a toast.
 */
async function askStories(event: string, data: object, fault: string) {
  const said = await inTurn('stories', () =>
    askSocket(event, data, { successMsg: read, errorMsg: refusal }),
  );
  if (said.kind === 'successMsg') {
    showToast(said.data.message);
    askForStories();
    return said.data;
  }
  if (said.kind === 'errorMsg') showToast(said.data.message || fault);
  if (said.kind === 'noAnswer') showToast(isOnline() ? fault : OFFLINE);
  return null;
}

/** Shares uploaded files as a story. Resolves with true if that worked. */
export async function postStory(files: StoryFile[]): Promise<boolean> {
  const { LoginUserID: user_id } = ManageData;
  const file = JSON.stringify(files);
  const fault = 'Your story could not be shared. Please try again.';
  const posted = await askStories('post_stoty', { user_id, file }, fault);
  const own = current('DASHBOARD_PROFILE_DATA_STATE_CHANGE')?.data.profile;
  if (posted && own) {
    const { full_name: fullName, profile_image: profilePic } = own;
    const timestamp = Math.floor(Date.now() / 1000);
    const data = { file, timestamp, user_id, _id: posted.Object_id ?? 0 };
    const story = { user: { user_id, fullName, profilePic }, story: { data } };
    change('DASHBOARD_STORY_ADDED_STATE_CHANGE', story);
  }
  return posted !== null;
}

/** Deletes one file of the member's own story. */
export async function deleteStory({ storyId, id: fileId }: ShownFile) {
  const data = { UserId: ManageData.LoginUserID, storyId, fileId };
  await askStories('delete_story', data, 'This could not be deleted. Please try again.');
}
