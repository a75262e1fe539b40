import { type Area, done, refused } from '../frame.ts';
import { tidy } from '../members.ts';
import { untilReset } from '../table.ts';
import { HOUR } from '../times.ts';
import { newToken } from '../tokens.ts';
import { CODE_SENT, endCode, isCode, sendCode, WRONG_CODE } from './codes.ts';
import { isEmail } from './rules.ts';

/** How long a contact counts as proved. The person needs this time to fill in the rest of the form. */
const PROOF_LASTS = HOUR;

/** The contacts that are being proved, by the temporary token of the request. */
const asked = untilReset(new Map<string, string>());
/** Until when each proved email address or phone number counts as proved. */
const proofs = untilReset(new Map<string, number>());

/** Whether the right code for an email address or a phone number was entered recently. */
export const isProved = (contact: string) => (proofs.get(tidy(contact)) ?? 0) > Date.now();

/** Called when a form was accepted. The next form with the same contact needs a new proof. */
export function endProof(contact: string) {
  proofs.delete(tidy(contact));
  endCode('contact', { id: tidy(contact) });
}

/** A code for any email address or phone number, also of people who aren't members. */
export const contacts: Area = {
  paths: {
    /** `type` "1" texts the code to `mobile`, "2" mails it. */
    'api/sendRandomOtp': ({ fields }) => {
      const byText = fields.type === '1';
      const contact = tidy(byText ? fields.mobile : fields.email);
      if (byText ? !/^\d{6,15}$/.test(contact) : !isEmail(contact)) {
        return refused(`Please enter a valid ${byText ? 'phone number' : 'email address'}.`);
      }
      sendCode('contact', { id: contact });
      const temp_access_Token = newToken();
      asked.set(temp_access_Token, contact);
      return done('', { message: CODE_SENT, temp_access_Token });
    },

    'api/otpRandomVerify': ({ fields, headers }) => {
      const contact = asked.get(headers.tempaccesstoken);
      if (!contact || !isCode('contact', { id: contact }, fields.otp)) return refused(WRONG_CODE);
      proofs.set(contact, Date.now() + PROOF_LASTS);
      return done();
    },
  },
};
