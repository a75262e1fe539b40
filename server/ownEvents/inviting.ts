/*
 * Lets hosts invite friends, withdraw invitations and ask again, and lets guests answer. Each
 * request is checked first, then changes the shared `invitations` table, and then notifies the
 * other side if something has really changed. The same two builders of news serve these live
 * notifications and the sample ones, so both read alike.
 */
import { type Area, done, forMember, type Handler, refused } from '../frame.ts';
import { friendsShownTo } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import {
  GONE,
  type HostedEvent,
  hostedEvents,
  type Invitation,
  invitationOf,
  invitations,
  invitationsTo,
  isOver,
} from './events.ts';
import { ownEvent } from './hosting.ts';

const OVER = 'This event is over.';

/**
 * `again` brings its own leading space, as in "invites you once more: Bread and Psalms."
 */
const invitationNews = ({ id, host, event_name }: HostedEvent, again = ''): News => {
  const from = memberById(host)!;
  return {
    from,
    type: '10',
    subject: 'Invitation',
    message: `${from.full_name} invites you${again}: ${event_name}.`,
    other: id,
  };
};

/**
 * Expects an invitation that has been answered: anything but 1 reads as a refusal, even 0.
 */
const answerNews = ({ id, event_name }: HostedEvent, { guest, answer }: Invitation): News => {
  const from = memberById(guest)!;
  return {
    from,
    type: '11',
    subject: event_name,
    message: `${from.full_name} ${answer === 1 ? 'is coming' : 'can’t come'}.`,
    other: id,
  };
};

/** Sample notifications about invitations and about answers to them. */
export const invitingNews: NonNullable<Area['news']> = (member, round) => {
  const open = hostedEvents.rows.filter((event) => invitationOf(event, member)?.answer === 0);
  const own = hostedEvents.rows.filter(({ host }) => host === member.id);
  const answers = own.flatMap((event) =>
    invitationsTo(event)
      .filter(({ answer }) => answer > 0)
      .map((invitation) => answerNews(event, invitation)),
  );
  // Each round gives at most one invitation and one answer. Past the end of a list `slice` returns
  // nothing, so later rounds come back empty instead of failing.
  return [
    ...open.slice(round, round + 1).map((event) => invitationNews(event)),
    ...answers.slice(round, round + 1),
  ];
};

/** What a host can do with an invitation, by the app's code. A repeated request changes nothing. */
const changes: Record<string, (event: HostedEvent, guest: Member) => void> = {
  '0': (event, guest) => {
    const invitation = invitationOf(event, guest);
    if (invitation) invitations.remove(invitation);
  },
  '1': (event, guest) => {
    // Stops a repeated request from adding a second invitation and notifying the guest twice.
    if (invitationOf(event, guest)) return;
    invitations.add({ event: event.id, guest: guest.id, answer: 0, reason: '' });
    notify(guest.id, invitationNews(event));
  },
  '3': (event, guest) => {
    const invitation = invitationOf(event, guest);
    // Only a refusal can be asked about again. The reset to 0 makes a repeated request end here,
    // as a missing invitation does.
    if (invitation?.answer !== 2) return;
    Object.assign(invitation, { answer: 0, reason: '' });
    notify(guest.id, invitationNews(event, ' once more'));
  },
};

export const inviting: Record<string, Handler> = {
  'api/sendInvite': forMember(({ member, fields }) => {
    const event = ownEvent(member, fields.event_id);
    const guest = memberById(fields.reciver_user_id);
    // Looks at own keys only, so that a `type` such as "constructor" doesn't find an inherited
    // function.
    const change = Object.hasOwn(changes, fields.type) && changes[fields.type];
    if (!event || !change) return refused(GONE);
    if (isOver(event)) return refused(OVER);
    // `includes` compares objects, not ids. The check also applies to withdrawing an invitation,
    // so that works only for a guest in the host's list of friends.
    if (!guest || !friendsShownTo(member.id, member.id).includes(guest)) {
      return refused('Only friends can be invited.');
    }
    change(event, guest);
    return done();
  }),

  /** `type` "1" accepts the invitation. "2" declines it, and needs a reason. */
  'api/acceptRejectInvite': forMember(({ member, fields }) => {
    const event = hostedEvents.get(fields.event_id);
    const invitation = event && invitationOf(event, member);
    if (!invitation) return refused(GONE);
    if (isOver(event)) return refused(OVER);
    const { type, reason = '' } = fields;
    if (type !== '1' && (type !== '2' || !reason.trim())) {
      return refused('Please say why you can’t come.');
    }
    // Must be read before the new answer is stored. Declining an open invitation compares 0 with 2
    // and is news; sending it again compares 2 with 2 and isn't, though a changed reason is still
    // saved.
    const isNews = invitation.answer !== Number(type);
    Object.assign(invitation, type === '1' ? { answer: 1, reason: '' } : { answer: 2, reason });
    // If the answer is the same as before, the app has repeated the request after a lost answer.
    if (isNews) notify(event.host, answerNews(event, invitation));
    return done();
  }),
};
