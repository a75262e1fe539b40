import { list, type Of, record, text } from './shape';

const referredUser = record({
  full_name: text,
  email: text,
  profile_image: text,
  /** When they registered, in the server's own time. */
  created_date: text,
});
export interface ReferredUser extends Of<typeof referredUser> {}

/** Who registered with the member's code, and the dollars earned by it. */
export const referralList = record({ referral_user_list: list(referredUser), remain_amount: text });
export interface ReferralList extends Of<typeof referralList> {}
