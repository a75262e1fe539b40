/*
 * Registers visitors as guests in two steps. The first checks the form, keeps it under a temporary
 * token and sends a code. The second finds the form by that token, and only the right code turns
 * it into a member with a guest token. Until then, nothing is stored among the members.
 */
import { type Area, done, refused } from '../frame.ts';
import { addMember, type Member, memberByEmail, tidy } from '../members.ts';
import { untilReset } from '../table.ts';
import { issueToken, newToken } from '../tokens.ts';
import { CODE_SENT, redeem, sendCode, WRONG_CODE } from './codes.ts';
import { HAS_ACCOUNT, personFault } from './rules.ts';

type Form = Pick<Member, 'full_name' | 'email' | 'country_code' | 'phone' | 'address'>;

/** The forms of visitors who haven't entered their code yet, by temporary token. */
const forms = untilReset(new Map<string, Form>());

/**
 * Only a finished account with a password counts. Guests and people in the middle of a
 * registration may still book as guests.
 */
const hasAccount = (email: string) => {
  const known = memberByEmail(email);
  return known?.signsInBy === 'password' && !known.step;
};

/** Lets visitors book events, after they have given their name and proved their email address. */
export const guests: Area = {
  paths: {
    'api/Guest_user_registration': ({ fields }) => {
      const { full_name = '', country_code, phone, address = '' } = fields;
      const email = tidy(fields.email);
      // An address of spaces counts as missing. It is reported only if `personFault` finds
      // nothing.
      const fault = personFault(fields) ?? (address.trim() ? null : 'Please enter your address.');
      if (fault) return refused(fault);
      if (hasAccount(email)) return refused(HAS_ACCOUNT);
      const temp_access_Token = newToken();
      forms.set(temp_access_Token, {
        full_name: full_name.trim(),
        email,
        country_code,
        phone,
        address: address.trim(),
      });
      // The code belongs to the email address, not to the token, so a later form with the same
      // address replaces the earlier code.
      sendCode('guestBooking', { id: email });
      return done('', { message: CODE_SENT, temp_access_Token, request: { ...fields, email } });
    },

    'api/guestotpVerify': ({ fields, headers }) => {
      const form = forms.get(headers.tempaccesstoken);
      if (!form) return refused(WRONG_CODE);
      return redeem('guestBooking', { id: form.email }, fields.otp, () => {
        // Checked again, because an account may have been registered between the form and the
        // code.
        if (hasAccount(form.email)) return refused(HAS_ACCOUNT);
        // A returning guest keeps the same member and id, and gets the details of the new form.
        const guest = memberByEmail(form.email) ?? addMember(form);
        Object.assign(guest, form, { signsInBy: 'otp' });
        return done('', { guest_access_token: issueToken('guest', guest.id) });
      });
    },

    'api/guestResendOtp': ({ fields }) => {
      const email = tidy(fields.email);
      // This request is matched by its email address, so the forms of all tokens are searched.
      const isKnown = [...forms.values()].some((form) => form.email === email);
      if (!isKnown) return refused('Please fill in the form again.');
      sendCode('guestBooking', { id: email });
      return done('', { message: CODE_SENT });
    },
  },
};
