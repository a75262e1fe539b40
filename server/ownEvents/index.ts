/*
 * Answers the app's requests about events among friends, and joins the handlers of `hosting` and
 * `inviting` with its own into one area. The handlers here pick the events that concern the member
 * and turn them into rows, whole records or guest records. Being the host or having an invitation
 * decides what a member gets to see; the two guest lists are for the host alone.
 */
import { type Area, done, forMember, paged, refused } from '../frame.ts';
import { namesFit } from '../friends/records.ts';
import { friendsShownTo, mutualFriends } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import {
  eventRecord,
  eventRow,
  GONE,
  type HostedEvent,
  hostedEvents,
  type Invitation,
  invitationOf,
  invitationsTo,
  isOver,
  seedHostedEvents,
} from './events.ts';
import { hosting, ownEvent } from './hosting.ts';
import { inviting, invitingNews } from './inviting.ts';

const PAGE = 20;

const soonestFirst = (a: HostedEvent, b: HostedEvent) => a.start - b.start;

/** The member's own events, and those with an open or an accepted invitation. The earliest come first. */
function eventsOf(member: Member) {
  const all = hostedEvents.rows.sort(soonestFirst);
  // An event that the member has declined, answer 2, lands in neither list, and neither does one
  // without an invitation for them.
  const answered = (wanted: Invitation['answer']) =>
    all.filter((event) => invitationOf(event, member)?.answer === wanted);
  const own = all.filter(({ host }) => host === member.id);
  return { own, open: answered(0), accepted: answered(1) };
}

/**
 * Goes by the day, not the hour: an event at 07:30 is still to come at 22:00 on the same day.
 */
const isToCome = (event: HostedEvent) => !isOver(event);

/** The record of a person in the list of guests, for the host. */
const guestRecord = (guest: Member, host: Member, invitation?: Invitation) => ({
  user_id: guest.id,
  full_name: guest.full_name,
  profile_image: guest.profile_image,
  mutual: mutualFriends(guest.id, host.id).length,
  sent: invitation ? '1' : '0',
  invite_status: String(invitation?.answer ?? 0),
  reason: invitation?.reason ?? '',
});

/** Events that members give for their friends, and the invitations to them. */
export const ownEvents: Area = {
  seed: seedHostedEvents,
  news: invitingNews,

  paths: {
    ...hosting,
    ...inviting,

    'api/eventGDashboard': forMember(({ member }) => {
      const { own, open, accepted } = eventsOf(member);
      const show = (events: HostedEvent[]) => events.map(eventRow);
      // `past` joins two sorted lists, which together aren't in order, so it is sorted once more.
      // An open invitation to an event that is over appears in none of the four lists.
      return done({
        my_event: show(own.filter(isToCome)),
        upcoming: show(accepted.filter(isToCome)),
        invite: show(open.filter(isToCome)),
        past: show([...own, ...accepted].filter(isOver).sort(soonestFirst)),
      });
    }),

    /** Past events come last. */
    'api/myEvent': forMember(({ member }) => {
      const { own } = eventsOf(member);
      // With events on days -20, -3, 2 and 5, the order is 2, 5, -3, -20: the next one first, then
      // back from the latest past one.
      return done([...own.filter(isToCome), ...own.filter(isOver).reverse()].map(eventRow));
    }),

    'api/inviteEvent': forMember(({ member }) =>
      done(eventsOf(member).open.filter(isToCome).map(eventRow)),
    ),

    'api/getSingleEvent': forMember(({ member, fields }) => {
      const event = hostedEvents.get(fields.id);
      // The answer doesn't matter here, so a guest who has declined can still open the event.
      // Anybody else gets the same refusal as for a missing event.
      const isForMember = event && (event.host === member.id || invitationOf(event, member));
      return isForMember ? done(eventRecord(event, member)) : refused(GONE);
    }),

    /** The friends of the host, whether they are invited or not. */
    'api/getEventFriendList': forMember(({ member, fields }) => {
      const event = ownEvent(member, fields.event_id);
      if (!event) return refused(GONE);
      const found = friendsShownTo(member.id, member.id).filter(namesFit(fields.search));
      const { items, ...pages } = paged(found, fields.page, PAGE);
      // `invite_status` is "0" both for a friend without an invitation and for one who hasn't
      // answered. Only `sent` tells them apart.
      return done(
        items.map((friend) => guestRecord(friend, member, invitationOf(event, friend))),
        pages,
      );
    }),

    /** The invited members with their answers. */
    'api/invitedEvent': forMember(({ member, fields }) => {
      const event = ownEvent(member, fields.event_id);
      if (!event) return refused(GONE);
      const { items, ...pages } = paged(invitationsTo(event), fields.page, PAGE);
      return done(
        items.map((one) => guestRecord(memberById(one.guest)!, member, one)),
        pages,
      );
    }),
  },
};
