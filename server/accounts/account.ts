import { type Area, done, forMember, refused } from '../frame.ts';
import { eraseMember, type Member, memberByEmail, members, tidy } from '../members.ts';
import { saved } from '../profiles/records.ts';
import { endTokensOf } from '../tokens.ts';
import { endCode } from './codes.ts';
import { endProof, isProved } from './contacts.ts';
import { isEmail } from './rules.ts';

type Contacts = Pick<Member, 'email' | 'phone'>;

/** Checks a new email address and phone number. Returns the fault, or null if both are fine. */
function contactFault(member: Member, { email, phone }: Contacts): string | null {
  const hasPhone = (other: Member) =>
    other.phone === phone && other.country_code === member.country_code;
  if (!isEmail(email)) return 'Please enter a valid email address.';
  if (!/^\d{6,15}$/.test(phone)) return 'Please enter a valid phone number.';
  if ((memberByEmail(email) ?? member) !== member)
    return 'Another account uses this email address.';
  if (members.rows.some((other) => other !== member && hasPhone(other))) {
    return 'Another account uses this phone number.';
  }
  return isProved(email) ? null : 'Please enter the code that we have sent to this email address.';
}

/** The ways to leave: deactivating the account and deleting it, by the app's code. */
const ways: Record<string, { leave: (member: Member) => void; message: string }> = {
  '0': {
    leave: (member) => (member.active = false),
    message: 'Your account is deactivated. Sign in again whenever you want it back.',
  },
  '2': { leave: eraseMember, message: 'Your account and everything in it is deleted.' },
};

/** Changes the contacts of a member, and deactivates or deletes accounts. */
export const account: Area = {
  paths: {
    /** A change of either contact needs the code that was sent to the email address. */
    'api/updateUserEmailPhone': forMember(({ member, fields }) => {
      const email = tidy(fields.email ?? member.email);
      const phone = tidy(fields.phone ?? member.phone);
      if (email === member.email && phone === member.phone) return saved(member);
      const fault = contactFault(member, { email, phone });
      if (fault) return refused(fault);
      endProof(email);
      if (email !== member.email) {
        // A code that was sent to the old address must not change the password any more.
        endCode('passwordReset', member);
        endTokensOf(member.id, { kind: 'passwordReset' });
      }
      return saved(Object.assign(member, { email, phone }));
    }),

    'api/accountDeleteOrDeactiveByUser': forMember(({ member, fields }) => {
      const way = Object.hasOwn(ways, fields.status) && ways[fields.status];
      if (!way) return refused('This is not possible.');
      endTokensOf(member.id);
      way.leave(member);
      return done('', { message: way.message });
    }),
  },
};
