import { list, type Of, record, text } from './shape';

const referredUser = record({
  full_name: text,
  email: text,
  profile_image: text,
  /** When they registered, in the server's time zone. */
  created_date: text,
});
export interface ReferredUser extends Of<typeof referredUser> {}

/** The people who registered with the member's code, and the dollars that the member has earned. */
export const referralList = record({ referral_user_list: list(referredUser), remain_amount: text });
export interface ReferralList extends Of<typeof referralList> {}
