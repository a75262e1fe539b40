import { recordKind } from '@/core/data/recordKind';
import type { MatrimonyDashboard, MatrimonyProfile, Standing } from '@/core/records/matrimony';
import { isSame } from '@/core/records/shape';
import { change, type State, useStore } from '@/core/store/Store';

const onDashboard = (name: 'featured' | 'newMatches') => ({
  items: (state: State) => state.MatrimonyReducer.matrimonyDashboard?.[name],
  put: (items: Standing[], state: State) =>
    change('GET_MATRI_DASHBOARD', {
      ...(state.MatrimonyReducer.matrimonyDashboard as MatrimonyDashboard),
      [name]: items,
    }),
});

/** Members as others find them, on the home, in the lists that screens hold and on their own pages. */
export const matches = recordKind<Standing>(
  ({ user_id }) => user_id,
  [onDashboard('featured'), onDashboard('newMatches')],
);

/** Has every place say how a member stands, once one of them knows. */
export const showStanding = ({ user_id, connected, action_id }: Standing) =>
  matches.change(user_id, (entry) =>
    entry.connected === connected && isSame(entry.action_id, action_id)
      ? entry
      : { ...entry, connected, action_id },
  );

export const isApproved = (own: Partial<MatrimonyProfile> | null) => own?.is_approved === '1';

export type Connection = 'none' | 'asked' | 'asksYou' | 'connected';

/**
 * How a member stands to the one with this own profile. Whatever offers a step draws it from this;
 * undefined: there is none. Connections are for those whose profile is approved.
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

/** The same for the member who is signed in. */
export const useConnection = (member: Standing) =>
  connectionOf(
    member,
    useStore((state) => state.MatrimonyReducer.matrimonyProfileDetails),
  );
