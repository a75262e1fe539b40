import { CheckFriendStatus } from '@/core/data/friendStatus';
import { open } from '@/navigation/open';
import type { ChatPartner } from '@/navigation/params';

/** Opens the conversation with a member; whether the two may write to each other comes meanwhile. */
export function openChat({ user_id, full_name, profile_image }: ChatPartner) {
  void CheckFriendStatus(user_id);
  open('MessageScreen', { openNewChat: { user_id, full_name, profile_image } });
}
