import { key } from '../slice';

export const createEventKeys = {
  SingleEventDetailData: key('EVENT_SINGLE_DETAIL_DATA_STATE_CHANGE', null as unknown),
  CreateYourEventListData: key('CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE', null as unknown),
  CreateUpComingEventListData: key(
    'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
    null as unknown,
  ),
  CreateInviteListData: key('CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE', null as unknown),
  CreatePastEventListData: key('CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE', null as unknown),
  CreateYourAllEventListData: key('CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE', null as unknown),
  EventInviteListData: key('CREATE_EVENT_INVITE_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInviteListToLastPage: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInviteListPageNo: key(
    'CREATE_EVENT_INVITE_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListData: key('CREATE_EVENT_INVITED_FRIEND_LIST_STATE_CHANGE', null as unknown),
  EventInvitedListToLastPage: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_LAST_PAGE_LIST_STATE_CHANGE',
    1 as number,
  ),
  EventInvitedListPageNo: key(
    'CREATE_EVENT_INVITED_FRIEND_TO_PAGE_NO_LIST_STATE_CHANGE',
    1 as number,
  ),
  CreateYourAllInvitesListData: key('CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE', null as unknown),
};
