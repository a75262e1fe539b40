/*
 * Defines the chat slices: a small one with the unread count, and a large one with the chat list,
 * the drafts and the standing between the member and each partner. The standing is kept in tables
 * by partner, so that news about one chat doesn't overwrite what is known of another.
 */
import type { ChatDraft, ChatListRow } from '../../records/chat';
import type { Id } from '../../records/shape';
import { key } from './slice';

/** The values by the id of the other member. */
type ByPartner = Record<string, number | undefined>;

export const chatKeys = {
  ChatUserData: key('CHAT_USER_DATA_STATE_CHANGE', null as unknown),
  msgUnreadCount: key('UNREAD_COUNT_OF_MSG', 0 as Id),
};

/**
 * A partner missing from a `ByPartner` table reads as undefined, meaning not known yet, which
 * isn't the same as a stored 0. Setting one partner means passing the whole table again, as in `{
 * ...old, [id]: value }`; passing only the new entry would drop all others.
 */
export const manageChatKeys = {
  chatListItems: key('CHAT_LIST_ITEMS_STATE_CHANGE', null as ChatListRow[] | null),
  /** The drafts by the code of their chat or, before its first message, by the id of the other member. */
  drafts: key('CHAT_DRAFTS_STATE_CHANGE', {} as Record<string, ChatDraft | undefined>),
  newDeviceSync: key('CHAT_SYNC_FROM_SERVER_DONE', false),
  eventReceivedMsgUpdate: key('EVENT_RECEIVED_MSG_UPDATE_STATE_CHANGE', null as unknown),
  isReadStatusUpdated: key('EVENT_MARK_ALL_MSG_READ_STATE_CHANGE', null as unknown),
  eventUpdateChatList: key('EVENT_RECEIVED_CHAT_LIST_UPDATE_STATE_CHANGE', null as unknown),
  Isblock: key('CHAT_IS_BLOCK_STATE_CHANGE', {} as ByPartner),
  Isyoublock: key('CHAT_IS_YOU_BLOCK_STATE_CHANGE', {} as ByPartner),
  Isunfriend: key('CHAT_IS_UNFRIEND_STATE_CHANGE', {} as ByPartner),
  Isyouunfriend: key('CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', {} as ByPartner),
  MatriIsunfriend: key('MATRI_CHAT_IS_UNFRIEND_STATE_CHANGE', {} as ByPartner),
  MatriIsyouunfriend: key('MATRI_CHAT_IS_YOU_UNFRIEND_STATE_CHANGE', {} as ByPartner),
  isMsgDeleteRequest: key('EVENT_DELETE_MESSAGE_STATE_CHANGE', null as unknown),
  ConnectedOnMatriOrMain: key('IS_CONNECTED_ON_MATRI_WALL', {} as ByPartner),
};
