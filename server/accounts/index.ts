import type { Area } from '../frame.ts';
import { account } from './account.ts';
import { contacts } from './contacts.ts';
import { guests } from './guests.ts';
import { login } from './login.ts';
import { passwordReset } from './passwordReset.ts';
import { referrals } from './referrals.ts';
import { registration } from './registration.ts';

/** Sign-in, registration, forgotten passwords, referrals and codes. */
export const accounts: Area[] = [
  login,
  guests,
  registration,
  passwordReset,
  referrals,
  contacts,
  account,
];
