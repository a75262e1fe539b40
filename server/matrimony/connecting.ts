import { type Area, done, forMember, type MemberCall, refused } from '../frame.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { forOwner, GONE, isShown } from './access.ts';
import { askedBy, askingFor, connectedFor, connectedWith, setConnection } from './connections.ts';
import { isApproved, type Profile, profileFor, profiles } from './profiles.ts';

const TAKEN_BACK = 'This request is no longer there.';

/**
 * Makes a handler by which an approved member acts on another one. `act` returns the message for the member,
 * or undefined if there is no such request any more.
 */
const withOther = (act: (call: MemberCall, other: Profile) => string | undefined) =>
  forOwner((call) => {
    const other = profiles.get(call.fields.request_user_id);
    if (!isApproved(call.own)) return refused('Your profile is still waiting for its approval.');
    if (!other || other === call.own || !isShown(call.member, other)) return refused(GONE);
    const message = act(call, other);
    return message ? done('', { message }) : refused(TAKEN_BACK);
  });

const requestNews = (from: Member): News => ({
  from,
  type: '14',
  subject: 'Matrimony',
  message: `${from.full_name} would like to get to know you.`,
  other: from.id,
});

const connectionNews = (from: Member): News => ({
  from,
  type: '15',
  subject: 'Matrimony',
  message: `${from.full_name} would like to get to know you too.`,
  other: from.id,
});

function accept(member: Member, other: Profile): string {
  setConnection(member.id, other.id, '1');
  notify(other.id, connectionNews(member));
  return `You and ${other.first_name} are connected now.`;
}

/** Answers a request by the app's code. The member who has sent the request can take it back with "2". */
function answer(code: string, member: Member, other: Profile): string | undefined {
  const state = connectedFor(member.id, other.id);
  const isAsked = askingFor(member.id).includes(other.id);
  // The app may repeat the request after a lost answer.
  if (code === '1' && state === '1') return `You and ${other.first_name} are connected now.`;
  if (code === '1' && isAsked) return accept(member, other);
  if (code === '2' && ['0', '2', '5'].includes(state)) {
    if (state === '0') setConnection(member.id, other.id, isAsked ? '2' : '5');
    return 'The request has been removed.';
  }
  if (code === '3' && ['1', '3'].includes(state)) {
    if (state === '1') setConnection(member.id, other.id, '3');
    return `You and ${other.first_name} are no longer connected.`;
  }
}

/** Makes a handler for a list of members. */
const people = (ids: (member: number) => number[]) =>
  forMember(({ member }) =>
    done(
      ids(member.id).flatMap((id) => {
        const profile = profiles.get(id);
        if (!profile) return [];
        const { user_id, username, first_name, last_name, file_names } = profileFor(
          member.id,
          profile,
        );
        const full_name = `${first_name} ${last_name}`;
        return { user_id, full_name, username, file_path: file_names[0] };
      }),
    ),
  );

/** Requests for connections, the answers to them, and the lists of connected members. */
export const connecting: Area = {
  news: (member, round) => {
    const asking = memberById(askingFor(member.id)[round]);
    const connected = memberById(connectedWith(member.id)[round]);
    return [
      ...(asking ? [requestNews(asking)] : []),
      ...(connected ? [connectionNews(connected)] : []),
    ];
  },

  paths: {
    'api/addConnection': withOther(({ member }, other) => {
      if (askingFor(member.id).includes(other.id)) return accept(member, other);
      if (!['0', '1'].includes(connectedFor(member.id, other.id))) {
        setConnection(member.id, other.id, '0');
        notify(other.id, requestNews(member));
      }
      return `${other.first_name} has your request.`;
    }),

    'api/acceptRejectConnectionRequest': withOther(({ member, fields }, other) =>
      answer(fields.status, member, other),
    ),

    'api/getSentConnectionRequest': people(askedBy),
    'api/getConnectionRequest': people(askingFor),
    'api/getAcceptConnection': people(connectedWith),
    'api/getAcceptConnectionOnlyId': forMember(({ member }) =>
      done(connectedWith(member.id).join()),
    ),
  },
};
