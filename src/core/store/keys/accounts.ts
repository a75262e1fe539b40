/*
 * Holds the rows for referrals and for the guest login, two slices that differ in what a logout
 * does to them.
 */
import type { ReferralList } from '../../records/referrals';
import { key } from './slice';

export const referralKeys = {
  referredUsers: key('REFERRED_USERS_LIST', null as ReferralList | null),
};

/**
 * Either action type sets this row, and `change` wants a value with both: null goes with the
 * removal.
 */
export const guestLoginKeys = {
  guestLoginInfo: key(['GUEST_LOGIN_DETAILS_SAVE', 'GUEST_LOGIN_REMOVE'], null as string | null),
};
