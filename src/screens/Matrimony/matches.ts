import { recordKind } from '@/core/data/recordKind';
import type { MatrimonyDashboard, MatrimonyProfile, Standing } from '@/core/records/matrimony';
import { isSame } from '@/core/records/shape';
import { change, type State } from '@/core/store/Store';

const onDashboard = (name: 'featured' | 'newMatches') => ({
  items: (state: State) => state.MatrimonyReducer.matrimonyDashboard?.[name],
  put: (items: Standing[], state: State) =>
    change('GET_MATRI_DASHBOARD', {
      ...(state.MatrimonyReducer.matrimonyDashboard as MatrimonyDashboard),
      [name]: items,
    }),
});

/** Matches, wherever they are shown: on the home page, in other lists and on their profile pages. */
export const matches = recordKind<Standing>(
  ({ user_id }) => user_id,
  [onDashboard('featured'), onDashboard('newMatches')],
  undefined,
  withStanding,
);

/**
 * Copies the state of a connection into an entry. Lists send no `action_id`, so a missing one isn't a change.
 */
function withStanding(entry: Standing, { connected, action_id }: Standing): Standing {
  const hasNewAction = !!Number(action_id) && !isSame(entry.action_id, action_id);
  const isChanged = entry.connected !== connected || hasNewAction;
  return isChanged ? { ...entry, connected, action_id } : entry;
}

/** Shows the new state of a connection in all lists and on the profile page. */
export const showStanding = (standing: Standing) =>
  matches.change(standing.user_id, (entry) => withStanding(entry, standing));

export const isApproved = (own: Partial<MatrimonyProfile> | null) => own?.is_approved === '1';

export type Connection = 'none' | 'asked' | 'asksYou' | 'connected';

/**
 * How the member is connected with another one. `own` is the member's own profile. The result is undefined if
 * no button is to be shown, because connections need an approved profile.
 */
export function connectionOf(
  { connected, action_id }: Omit<Standing, 'user_id'>,
  own: Partial<MatrimonyProfile> | null,
): Connection | undefined {
  if (!isApproved(own)) return undefined;
  if (['2', '3', '5'].includes(connected)) return 'none';
  if (connected === '1') return 'connected';
  if (connected !== '0') return undefined;
  return isSame(action_id, own?.user_id) ? 'asked' : 'asksYou';
}
