import { type Area, done, refused } from '../frame.ts';
import { tidy } from '../members.ts';
import { untilReset } from '../table.ts';
import { HOUR } from '../times.ts';
import { newToken } from '../tokens.ts';
import { CODE_SENT, endCode, isCode, sendCode, WRONG_CODE } from './codes.ts';
import { isEmail } from './rules.ts';

/** A proof holds for as long as a form may stay open. */
const PROOF_LASTS = HOUR;

/** What is to be proved, by the temporary token of who asked for the code. */
const asked = untilReset(new Map<string, string>());
/** The addresses and numbers that somebody has proved to be theirs, and until when that counts. */
const proofs = untilReset(new Map<string, number>());

/** Whether the code for an email address or a phone number was entered a little while ago. */
export const isProved = (contact: string) => (proofs.get(tidy(contact)) ?? 0) > Date.now();

/** A proof that has served says nothing about whoever names the same contact next. */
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
