import { ManageData } from '../connection/ManageData';
import { emitNow } from '../connection/socket';
import { type ChatPartner, keptPost, SENT, type SharedPost } from '../records/chat';
import type { Id } from '../records/shape';
import { current } from '../store/Store';
import { chat_insert_list } from './database';

export interface OwnMessage {
  partner: Pick<ChatPartner, 'user_id' | 'full_name' | 'profile_image'>;
  message_id: string;
  message_type: Id;
  message: string;
  /** Unix seconds. */
  written: number;
}

/**
 * Stores a message that the server has accepted, with the post that it shares, and confirms this to the
 * server.
 */
export async function storeSent(
  { partner, written, message_id, message, message_type }: OwnMessage,
  { chat_id, timestamp }: { chat_id: Id; timestamp?: number },
  post?: SharedPost,
) {
  const chat_unique_code = String(chat_id);
  // The time of the server, so that both phones show the messages in the same order.
  const created_at = String(timestamp ?? written);
  const sent_by = String(ManageData.LoginUserID);
  const chats = current('CHAT_LIST_ITEMS_STATE_CHANGE') ?? [];
  await chat_insert_list(
    {
      chat_unique_code,
      sender_id: sent_by,
      receiver_id: String(partner.user_id),
      created_at,
      // If the chat is stored already, its name comes from the server, and may be newer.
      ...(!chats.some((chat) => chat.chat_unique_code === chat_unique_code) && {
        other_party_full_name: partner.full_name,
        other_party_profile_pic: partner.profile_image,
      }),
    },
    [
      {
        message_id,
        type: String(message_type),
        message,
        created_at,
        sent_by,
        send_status: SENT,
        ...keptPost(post),
      },
    ],
  );
  emitNow('received', {
    chat_id,
    user_id: ManageData.LoginUserID,
    last_msg_id: message_id,
    last_timestamp: created_at,
  });
}
