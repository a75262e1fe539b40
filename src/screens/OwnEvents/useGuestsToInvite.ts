import { useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { recordKind } from '@/core/data/recordKind';
import { usePagedList } from '@/core/hooks/usePagedList';
import { type EventGuest, eventGuest } from '@/core/records/people';
import { type Id, isSame, list } from '@/core/records/shape';

/** The state of a friend's invitation. It is also the text on the button beside the friend. */
export type Standing = 'Invite' | 'Sent' | 'Re-invite';

const standings: Record<Standing, Pick<EventGuest, 'sent' | 'invite_status'>> = {
  Invite: { sent: 0, invite_status: 0 },
  Sent: { sent: 1, invite_status: 0 },
  'Re-invite': { sent: 1, invite_status: 2 },
};

export function standingOf({ sent, invite_status }: EventGuest): Standing {
  if (sent === 0) return 'Invite';
  return invite_status === 2 ? 'Re-invite' : 'Sent';
}

/** For each state, the type that is sent when the button is pressed, and the state that follows. */
const presses: Record<Standing, { type: string; makes: Standing }> = {
  Invite: { type: '1', makes: 'Sent' },
  'Re-invite': { type: '3', makes: 'Sent' },
  Sent: { type: '0', makes: 'Invite' },
};

const idOf = ({ user_id }: EventGuest) => user_id;

/** The host's friends, or those whose names match a search. `press` changes the invitation of one. */
export function useGuestsToInvite(event_id: Id, search: string) {
  const [guests] = useState(() => recordKind<EventGuest>(idOf, []));
  const question = { path: ApiList.EVENT_INVITE_FRIEND_LIST, urlencoded: true };
  const pages = usePagedList<EventGuest>({
    ...question,
    fields: { event_id, search },
    reads: eventGuest,
    idOf,
    kind: guests,
    onFocus: true,
  });

  /** An optimistic update: the new state is shown at once, and taken back if the server refuses it. */
  function press(guest: EventGuest) {
    const { type, makes } = presses[standingOf(guest)];
    const invitation = {
      name: 'invitation',
      valueIn: standingOf,
      turned: (to: Standing) => (now: EventGuest) => ({ ...now, ...standings[to] }),
      look: async (id: Id) => {
        const fields = { event_id, page: 1, search: guest.full_name };
        const answer = await ask({ ...question, fields, reads: list(eventGuest), quiet: true });
        const found = answer.kind === 'done' ? answer.data : [];
        const now = found.find(({ user_id }) => isSame(user_id, id));
        return now ? standingOf(now) : null;
      },
    };
    void guests.turn(guest, invitation, makes, () =>
      ask({
        path: ApiList.EVENT_SEND_INVITE_TO_FRIEND,
        fields: { event_id, reciver_user_id: guest.user_id, type },
      }),
    );
  }

  return { ...pages, press };
}
