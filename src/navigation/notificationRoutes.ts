import type { NotificationEntry } from '@/core/records/notifications';
import type { PushData } from '@/platform/push';

import { callArea } from './callArea';
import { open as goOn, openAnew as open } from './open';

/** Opens what a notification is about. `id` names it; a few open elsewhere from the list. */
type Way = (id: string, fromList: boolean) => void;

const toPost: Way = (id) => open('PostDetail', { post_id: id });

/** The types of notifications, and where each leads. */
const ways: Record<number, Way> = {
  // Something half written may stand there.
  1: (code) => goOn('MessageScreen', { route_chat_unique_code: code }),
  2: () => open('TabFriends', { showTab: 'request' }),
  3: () => open('TabFriends', { showTab: 'friends' }),
  4: toPost,
  5: toPost,
  6: (id, fromList) => {
    if (fromList) open('CompleteBooking', { ticket_id: id });
    else open('Event');
  },
  7: (id) => open('BookEvent', { ITEMDATA: id }),
  8: () => open('TabNotification'),
  9: toPost,
  10: (id, fromList) => {
    if (!fromList) return open('InviteAllList');
    open('EventDetailsScreen', {
      eventid: id,
      yourevent: false,
      bottomvisible: true,
      bottomrejectvisible: true,
    });
  },
  11: (id, fromList) => {
    open('EventDetailsScreen', {
      eventid: id,
      yourevent: true,
      bottomvisible: false,
      bottomrejectvisible: false,
      ...(fromList && { navigateToInvites: true }),
    });
  },
  12: (id) => {
    void callArea('getQuizResult', id);
    open('QuizResult', { quiz_id: id });
  },
  13: () => open('YourOrders'),
  14: () => open('MatrimonyRequests'),
  15: (id) => open('MatrimonyProfilelDetail', { id }),
  16: () => open('MatrimonyMain'),
  17: () => open('NgoMain'),
};

/** Opens what a tapped push message is about; one of an unknown type leads nowhere. */
export function openPush({ type, postId = '', chat_unique_code = '' }: PushData) {
  ways[Number(type)]?.(Number(type) === 1 ? chat_unique_code : postId, false);
}

/** Opens what an entry of the notification list is about. */
export function openNotification({ type, other }: NotificationEntry) {
  ways[Number(type)]?.(String(other), true);
}
