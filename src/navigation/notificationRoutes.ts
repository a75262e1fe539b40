import type { NotificationEntry } from '@/core/records/notifications';
import type { PushData } from '@/platform/push';

import { callArea } from './callArea';
import { open, openAnew } from './open';

/**
 * Opens the screen for a notification. `id` is the id of what the notification is about. Some types open
 * another screen from the notification list than from a push message.
 */
type Way = (id: string, fromList: boolean) => void;

const toPost: Way = (id) => openAnew('PostDetail', { post_id: id });

/** The function for each type of notification. */
const ways: Record<number, Way> = {
  // `open` and not `openAnew`: the conversation may contain a message that the member is writing.
  1: (code) => open('MessageScreen', { route_chat_unique_code: code }),
  2: () => openAnew('TabFriends', { showTab: 'request' }),
  3: () => openAnew('TabFriends', { showTab: 'friends' }),
  4: toPost,
  5: toPost,
  6: (id, fromList) => {
    if (fromList) openAnew('CompleteBooking', { ticket_id: id });
    else openAnew('Event');
  },
  7: (id) => openAnew('BookEvent', { ITEMDATA: id }),
  8: () => openAnew('TabNotification'),
  9: toPost,
  10: (id, fromList) => {
    if (!fromList) return openAnew('InviteAllList');
    openAnew('EventDetailsScreen', {
      eventid: id,
      yourevent: false,
      bottomvisible: true,
      bottomrejectvisible: true,
    });
  },
  11: (id, fromList) => {
    openAnew('EventDetailsScreen', {
      eventid: id,
      yourevent: true,
      bottomvisible: false,
      bottomrejectvisible: false,
      ...(fromList && { navigateToInvites: true }),
    });
  },
  12: (id) => {
    void callArea('getQuizResult', id);
    openAnew('QuizResult', { quiz_id: id });
  },
  13: () => openAnew('YourOrders'),
  14: () => openAnew('MatrimonyRequests'),
  15: (id) => openAnew('MatrimonyProfilelDetail', { id }),
  16: () => openAnew('MatrimonyMain'),
  17: () => openAnew('NgoMain'),
};

/** Opens the screen for a tapped push message. Unknown types do nothing. */
export function openPush({ type, postId = '', chat_unique_code = '' }: PushData) {
  ways[Number(type)]?.(Number(type) === 1 ? chat_unique_code : postId, false);
}

/** Opens the screen for an entry of the notification list. */
export function openNotification({ type, other }: NotificationEntry) {
  ways[Number(type)]?.(other, true);
}
