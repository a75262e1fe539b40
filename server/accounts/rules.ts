import { DAY } from '../times.ts';
import { countries } from './countries.ts';

type Form = Record<string, string | undefined>;

/** The app asks for at least 6570 days. One less, because the next day may have begun where the person is. */
const OF_AGE = 6569 * DAY;
const EARLIEST = Date.parse('1900-01-01');

/** Whether somebody born on this day may be a member. */
export const isBirthday = (day: string) =>
  Date.parse(day) >= EARLIEST && Date.now() - Date.parse(day) >= OF_AGE;

export const HAS_ACCOUNT = 'There is already an account with this email address. Please sign in.';

export const isEmail = (text: string) =>
  text.length <= 100 && /^[^\s@]+@[^\s@]+\.[^\s@.]{2,}$/.test(text);

function isMobile(phone: string, dialCode: string | undefined): boolean {
  const country = countries.find(({ std_code }) => std_code === dialCode);
  if (!country || !/^\d+$/.test(phone)) return false;
  const least = country.country_code === 'IN' ? country.mobile_digit : 6;
  return phone.length >= least && phone.length <= country.mobile_digit;
}

/** Checks a new password and its repetition. Returns the fault, or null. */
export function passwordFault(password = '', repeated = ''): string | null {
  if (password.length < 6) return 'A password needs at least 6 characters.';
  if (/\s/.test(password)) return 'A password can have no spaces.';
  return password === repeated ? null : 'The two passwords are not the same.';
}

/** Checks a name, an email address and a phone number. Returns the fault, or null. */
export function personFault({ full_name = '', email = '', phone = '', country_code }: Form) {
  if (full_name.trim().length < 4) return 'Please enter your full name.';
  if (!isEmail(email.trim())) return 'Please enter a valid email address.';
  return isMobile(phone, country_code) ? null : 'Please enter a valid mobile number.';
}

export function registrationFault(form: Form): string | null {
  const { gender = '', dob = '' } = form;
  const fault = personFault(form);
  if (fault) return fault;
  if (!['1', '2', '3'].includes(gender)) return 'Please select your gender.';
  if (!isBirthday(dob)) return 'Vellora is for people aged 18 and over.';
  if (form.termscondition !== '1') return 'Please accept the terms and conditions.';
  return passwordFault(form.password, form.confirm_password);
}
