export { CreateEvent } from './CreateEvent';
export { CreateEventMain } from './CreateEventMain';
export { EditEvent } from './EditEvent';
export { EventDetailsScreen } from './EventDetailsScreen';
export { InviteAllList } from './InviteAllList';
export { InvitedpeopleList } from './InvitedpeopleList';
export { SentInvitepeopleList } from './SentInvitepeopleList';
export { YourEventAllList } from './YourEventAllList';
