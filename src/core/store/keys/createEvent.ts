import type { HostedEvent } from '../../records/events';
import type { EventGuest } from '../../records/people';
import { key } from '../slice';

export const createEventKeys = {
  SingleEventDetailData: key('EVENT_SINGLE_DETAIL_DATA_STATE_CHANGE', null as HostedEvent | null),
  CreateYourEventListData: key(
    'CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
  CreateUpComingEventListData: key(
    'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
  CreateInviteListData: key(
    'CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
  CreatePastEventListData: key(
    'CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
  CreateYourAllEventListData: key(
    'CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
  EventInviteListData: key(
    'CREATE_EVENT_INVITE_FRIEND_LIST_STATE_CHANGE',
    null as EventGuest[] | null,
  ),
  EventInviteListToLastPage: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInviteListPageNo: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListData: key(
    'CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE',
    null as EventGuest[] | null,
  ),
  EventInvitedListToLastPage: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListPageNo: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  CreateYourAllInvitesListData: key(
    'CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE',
    null as HostedEvent[] | null,
  ),
};
