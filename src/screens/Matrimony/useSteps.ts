import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { ask } from '@/core/connection/request';
import { showToast } from '@/core/device/toast';
import { useTask } from '@/core/hooks/useTask';
import type { Standing } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

import { showStanding } from './matches';

const answers = ApiList.ACCEPT_REJECT_MATRI_CONNECTIONS;

/** The request for each step, and the state of the connection after it. */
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
    urlencoded: true,
  });
  if (answer.kind === 'done') {
    if (answer.reply.message) showToast(answer.reply.message);
    showStanding({ user_id: member, connected, action_id: ManageData.LoginUserID });
  }
  return answer.kind;
}

/**
 * Sends, answers and ends connection requests, one at a time. Afterwards it calls `reload` to show the
 * result.
 */
export function useSteps(reload: () => Promise<unknown>) {
  const { busy, run } = useTask();
  const take = (step: Step, { user_id }: Standing) =>
    run(async () => {
      const outcome = await takeStep(step, user_id);
      // If no answer came, the server may still have done it.
      if (outcome === 'done' || outcome === 'noAnswer') await reload();
    });
  return { busy, take };
}
