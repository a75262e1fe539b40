import { ApiList } from '@/core/connection/ApiList';
import { storedValue } from '@/core/data/stored';
import { referralList } from '@/core/records/referrals';

/** Loads the members who have registered with this member's referral code. */
export const GetReferralList = storedValue({
  path: ApiList.REFERRAL_LIST,
  fields: (search?: string) => ({ page: 1, search: search || undefined }),
  reads: referralList,
  into: 'REFERRED_USERS_LIST',
});
