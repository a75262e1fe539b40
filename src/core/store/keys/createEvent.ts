/*
 * Defines the slice for events that members host, with their invitations. The event lists share
 * one type and one start value, while the rows for inviting friends are still `unknown`.
 */
import type { HostedEvent } from '../../records/events';
import { key } from './slice';

/**
 * The cast matters: with a type annotation instead, TypeScript would narrow the constant to null
 * where it is used, and the rows would accept nothing but null.
 */
const noEvents = null as HostedEvent[] | null;

/**
 * The page numbers start at 1 but are typed `unknown`, so a reader must check for a number before
 * counting on from them.
 */
export const createEventKeys = {
  SingleEventDetailData: key('EVENT_SINGLE_DETAIL_DATA_STATE_CHANGE', null as unknown),
  CreateYourEventListData: key('CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE', noEvents),
  CreateUpComingEventListData: key('CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE', noEvents),
  CreateInviteListData: key('CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE', noEvents),
  CreatePastEventListData: key('CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE', noEvents),
  CreateYourAllEventListData: key('CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE', noEvents),
  EventInviteListData: key('CREATE_EVENT_INVITE_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInviteListToLastPage: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as unknown,
  ),
  EventInviteListPageNo: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as unknown,
  ),
  EventInvitedListData: key('CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInvitedListToLastPage: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as unknown,
  ),
  EventInvitedListPageNo: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as unknown,
  ),
  CreateYourAllInvitesListData: key('CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE', noEvents),
};
