import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { inTurn } from '@/core/data/answers';
import { recordKind } from '@/core/data/recordKind';
import { type HostedEvent, hostedEvent } from '@/core/records/events';
import { list, optional, record, type Shape } from '@/core/records/shape';
import { change, current, Store } from '@/core/store/Store';

const rows = list<HostedEvent>(hostedEvent);

/** The lists in which members' own events stand, by the keys of the store that hold them. */
const lists = {
  my_event: 'CREATE_EVENT_YOUR_EVENT_DATA_STATE_CHANGE',
  upcoming: 'CREATE_EVENT_UPCOMING_EVENT_DATA_STATE_CHANGE',
  invite: 'CREATE_EVENT_YOUR_INVITES_DATA_STATE_CHANGE',
  past: 'CREATE_EVENT_PAST_EVENTS_DATA_STATE_CHANGE',
  allOwn: 'CREATE_EVENT_YOUR_EVENT_ALL_DATA_STATE_CHANGE',
  allInvitations: 'CREATE_EVENT_INVITES_ALL_DATA_STATE_CHANGE',
} as const;
type ListName = keyof typeof lists;

/** A change by id reaches every list. Whoever calls an event off or answers an invitation takes it away. */
export const hostedEvents = recordKind<HostedEvent>(
  ({ id }) => id,
  Object.values(lists).map((type) => ({
    items: () => current(type),
    put: (events) => change(type, events),
  })),
);

type Lists = Partial<Record<ListName, HostedEvent[]>>;

interface Source {
  path: string;
  /** Without content there is nothing new. */
  reads: Shape<Lists | undefined>;
  /** What a refusal says, where it says something. */
  refused?: Lists;
}

/** A function that reads some of the lists into the store, and says whether they came. */
function eventLists(names: ListName[], { path, reads, refused }: Source) {
  const turns = inTurn();
  return async (): Promise<boolean> => {
    const counts = turns.ask();
    const renewals = names.map(() => hostedEvents.reading());
    const answer = await ask({ path, reads, plain: true });
    const came = answer.kind === 'done' ? answer.data : answer.kind === 'refused' && refused;
    const renewed = names.map((name, index) => renewals[index]((came && came[name]) || []));
    if (!came) return false;
    if (counts()) {
      names.forEach((name, index) => Store.dispatch(change(lists[name], renewed[index])));
    }
    return true;
  };
}

/** A reply that is but one of the lists. */
const alone = (name: ListName): Source['reads'] => ({
  read: (given) => {
    const events = rows.read(given);
    return events && { [name]: events };
  },
  empty: undefined,
});

/** Reads what the member gives, goes to, is invited to and was at. */
export const getCreateEventDashboardData = eventLists(['my_event', 'upcoming', 'invite', 'past'], {
  path: ApiList.CREATE_EVENT_DASHBOARD_DATA,
  reads: optional(record({ my_event: rows, upcoming: rows, invite: rows, past: rows })),
});

/** Reads every event that the member gives or gave. */
export const getCreateEventYourEventData = eventLists(['allOwn'], {
  path: ApiList.CREATE_EVENT_ALL_MY_EVENT,
  reads: alone('allOwn'),
});

/** Reads every invitation that waits for an answer. */
export const getCreateEventInviteAllData = eventLists(['allInvitations'], {
  path: ApiList.CREATE_EVENT_ALL_INVITES,
  reads: alone('allInvitations'),
  refused: { allInvitations: [] },
});
