import { ApiList } from '@/core/connection/ApiList';
import { ask } from '@/core/connection/request';
import { recordKind } from '@/core/data/recordKind';
import { showToast } from '@/core/device/toast';
import type { MatchEntry, MatrimonyDashboard, MatrimonyProfile } from '@/core/records/matrimony';
import { type Id, isSame } from '@/core/records/shape';
import { change, type State, useStore } from '@/core/store/Store';

const onDashboard = (name: 'featured' | 'newMatches') => ({
  items: (state: State) => state.MatrimonyReducer.matrimonyDashboard?.[name],
  put: (items: MatchEntry[], state: State) =>
    change('GET_MATRI_DASHBOARD', {
      ...(state.MatrimonyReducer.matrimonyDashboard as MatrimonyDashboard),
      [name]: items,
    }),
});

/** Members as others find them, on the home and in the lists that screens hold. */
export const matches = recordKind<MatchEntry>(
  ({ user_id }) => user_id,
  [onDashboard('featured'), onDashboard('newMatches')],
);

export type Connection = 'none' | 'asked' | 'asksYou' | 'connected';

/** How a member stands to the one with `ownId`; undefined where nothing can be done about it. */
export function connectionOf(
  { connected, action_id }: Pick<MatchEntry, 'connected' | 'action_id'>,
  ownId: Id | undefined,
): Connection | undefined {
  if (['2', '3', '5'].includes(connected)) return 'none';
  if (connected === '1') return 'connected';
  if (connected !== '0') return undefined;
  return isSame(action_id, ownId) ? 'asked' : 'asksYou';
}

export const useOwnId = () =>
  useStore((state) => state.dashboardReducer.profileData?.data.profile.id);

/** Connections are for those whose own profile is approved. */
export const isApproved = (own: Partial<MatrimonyProfile> | null) => own?.is_approved === '1';

/** Asks a member for a connection; resolves with whether the server has passed it on. */
export async function connect(
  { user_id }: Pick<MatchEntry, 'user_id'>,
  ownId: Id,
): Promise<boolean> {
  const answer = await ask({
    path: ApiList.ADD_REMOVE_MATRI_CONNECTION,
    fields: { request_user_id: user_id },
  });
  if (answer.kind !== 'done') return false;
  if (answer.reply.message) showToast(answer.reply.message);
  matches.change(user_id, (entry) => ({ ...entry, connected: '0', action_id: ownId }));
  return true;
}
