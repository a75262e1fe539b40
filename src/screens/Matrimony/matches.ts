import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { ask } from '@/core/connection/request';
import { recordKind } from '@/core/data/recordKind';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { MatrimonyDashboard, MatrimonyProfile, Standing } from '@/core/records/matrimony';
import { type Id, isSame } from '@/core/records/shape';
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

export const isApproved = (own: Partial<MatrimonyProfile> | null) => own?.is_approved === '1';

/** The same for the member who is signed in. */
export const useConnection = (member: Standing) =>
  connectionOf(
    member,
    useStore((state) => state.MatrimonyReducer.matrimonyProfileDetails),
  );

const answers = ApiList.ACCEPT_REJECT_MATRI_CONNECTIONS;

/** What is sent for each step, and how the two stand afterwards. */
const steps = {
  connect: { path: ApiList.ADD_REMOVE_MATRI_CONNECTION, connected: '0' },
  accept: { path: answers, status: '1', connected: '1' },
  reject: { path: answers, status: '2', connected: '2' },
  remove: { path: answers, status: '3', connected: '3' },
};
export type Step = keyof typeof steps;

/** Resolves with whether the server has taken the step. */
async function takeStep(step: Step, member: Id): Promise<boolean> {
  const { path, connected, ...fields } = steps[step];
  const answer = await ask({
    path,
    fields: { request_user_id: member, ...fields },
    plain: true,
    quiet: false,
  });
  if (answer.kind !== 'done') return false;
  if (answer.reply.message) showToast(answer.reply.message);
  const action_id = ManageData.LoginUserID;
  matches.change(member, (entry) => ({ ...entry, connected, action_id }));
  return true;
}

/** Steps towards a connection and back, one at a time. Then `reload` brings what has come of it. */
export function useSteps(reload: () => Promise<unknown>) {
  const { busy, run } = useTask();
  const take = (step: Step, { user_id }: Standing) =>
    run(async () => {
      if (await takeStep(step, user_id)) await reload();
    });
  return { busy, take };
}
