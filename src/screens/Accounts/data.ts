import { ApiList } from '@/core/ApiList';
import type { ReferralList } from '@/core/data/records';
import { submitForm } from '@/core/request';
import { change, Store } from '@/core/store/Store';

let asked = 0;

/**
 * Brings the members who registered with the member's code into the store. Only the answer to the
 * latest question counts.
 */
export async function GetReferralList(form: { page?: number; search?: string } = {}) {
  const mine = ++asked;
  const outcome = await submitForm<ReferralList>({
    path: ApiList.REFERRAL_LIST,
    fields: form,
    quiet: 'refusals',
  });
  if (outcome.kind !== 'done' || mine !== asked) return;
  Store.dispatch(change('REFERRED_USERS_LIST', outcome.reply.data ?? null));
}
