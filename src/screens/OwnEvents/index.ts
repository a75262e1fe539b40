export { CreateEventMain } from './CreateEventMain';
export { EventDetailsScreen } from './EventDetailsScreen';
export { InviteAllList } from './InviteAllList';
export { InvitedpeopleList } from './InvitedpeopleList';
export { SentInvitepeopleList } from './SentInvitepeopleList';
