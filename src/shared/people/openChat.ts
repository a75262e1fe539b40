import type { ChatPartner } from '@/core/records/chat';
import { open } from '@/navigation/open';

/** Opens the conversation with a member. */
export function openChat({ user_id, full_name, profile_image }: ChatPartner) {
  open('MessageScreen', { openNewChat: { user_id, full_name, profile_image } });
}
