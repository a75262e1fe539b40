import type { NotificationEntry } from '@/core/records/notifications';
import type { PushData } from '@/platform/system/push';

import { callArea } from './callArea';
import { openAbove, openAnew } from './open';

/**
 * Opens the screen for a notification with `show`. `id` is the id of what the notification is about. Some
 * types open another screen from the notification list than from a push message.
 */
type Way = (show: typeof openAnew, id: string, fromList: boolean) => void;

const toPost: Way = (show, id) => show('PostDetail', { post_id: id });

/** The function for each type of notification. */
const ways: Record<number, Way> = {
  1: (show, code) => show('MessageScreen', { route_chat_unique_code: code }),
  2: (show) => show('TabFriends', { showTab: 'request' }),
  3: (show) => show('TabFriends', { showTab: 'friends' }),
  4: toPost,
  5: toPost,
  6: (show, id, fromList) => {
    if (fromList) show('CompleteBooking', { ticket_id: id });
    else show('Event');
  },
  7: (show, id) => show('BookEvent', { ITEMDATA: id }),
  8: (show) => show('TabNotification'),
  9: toPost,
  10: (show, id, fromList) => {
    if (!fromList) return show('InviteAllList');
    show('EventDetailsScreen', {
      eventid: id,
      yourevent: false,
      bottomvisible: true,
      bottomrejectvisible: true,
    });
  },
  11: (show, id, fromList) => {
    show('EventDetailsScreen', {
      eventid: id,
      yourevent: true,
      bottomvisible: false,
      bottomrejectvisible: false,
      ...(fromList && { navigateToInvites: true }),
    });
  },
  12: (show, id) => {
    void callArea('getQuizResult', id);
    show('QuizResult', { quiz_id: id });
  },
  13: (show) => show('YourOrders'),
  14: (show) => show('MatrimonyRequests'),
  15: (show, id) => show('MatrimonyProfilelDetail', { id }),
  16: (show) => show('MatrimonyMain'),
  17: (show) => show('NgoMain'),
};

/** Opens the screen for a tapped push message. Unknown types do nothing. */
export function openPush({ type, postId = '', chat_unique_code = '' }: PushData) {
  ways[Number(type)]?.(openAbove, Number(type) === 1 ? chat_unique_code : postId, false);
}

/** Opens the screen for an entry of the notification list. */
export function openNotification({ type, other }: NotificationEntry) {
  ways[Number(type)]?.(openAnew, other, true);
}
