import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { Standing } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

import { showStanding } from './matches';

const answers = ApiList.ACCEPT_REJECT_MATRI_CONNECTIONS;

/** What is sent for each step, and the state of the connection afterwards. */
const steps = {
  connect: { path: ApiList.ADD_REMOVE_MATRI_CONNECTION, connected: '0' },
  accept: { path: answers, status: '1', connected: '1' },
  reject: { path: answers, status: '2', connected: '2' },
  remove: { path: answers, status: '3', connected: '3' },
};
export type Step = keyof typeof steps;

async function takeStep(step: Step, member: Id) {
  const { path, connected, ...fields } = steps[step];
  const answer = await ask({
    path,
    fields: { request_user_id: member, ...fields },
    plain: true,
    quiet: false,
  });
  if (answer.kind === 'done') {
    if (answer.reply.message) showToast(answer.reply.message);
    showStanding({ user_id: member, connected, action_id: ManageData.LoginUserID });
  }
  return answer.kind;
}

/** Makes and ends connections, one step at a time. `reload` then fetches the result. */
export function useSteps(reload: () => Promise<unknown>) {
  const { busy, run } = useTask();
  const take = (step: Step, { user_id }: Standing) =>
    run(async () => {
      const outcome = await takeStep(step, user_id);
      // The server may have taken the step even though its answer was lost.
      if (outcome === 'done' || outcome === 'noAnswer') await reload();
    });
  return { busy, take };
}
