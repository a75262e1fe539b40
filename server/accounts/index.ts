import type { Area } from '../frame.ts';
import { addMember, memberByEmail } from '../members.ts';
import { forgetCodes } from './codes.ts';
import { login } from './login.ts';
import { passwordReset } from './passwordReset.ts';
import { profile } from './profile.ts';
import { referrals } from './referrals.ts';
import { registration } from './registration.ts';

const seed = () => {
  forgetCodes();
  const { password } = memberByEmail('anna@vellora.test')!;
  addMember({
    full_name: 'Martha Lindqvist',
    email: 'martha@vellora.test',
    password,
    active: false,
  });
};

/** Sign-in, registration, forgotten passwords, referrals and the profile that a login begins with. */
export const accounts: Area[] = [{ seed }, login, registration, passwordReset, referrals, profile];
