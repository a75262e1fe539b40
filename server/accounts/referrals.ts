/*
 * Keeps who has brought in which member, and shows referrers their list and reward. `referrerWith`
 * turns a code into a member, whose id the registration stores as `referredBy`. When the
 * registration ends, `recordReferral` makes a row of it, and the list is built from these rows.
 */
import { type Area, done, forMember, paged, refused } from '../frame.ts';
import { isPresent, type Member, memberById, members, sampleNamed } from '../members.ts';
import { Table } from '../table.ts';
import { searchFor } from '../text.ts';
import { localText } from '../times.ts';

interface Referral {
  id: number;
  referrerId: number;
  memberId: number;
  created_date: string;
}

/** The reward for each referral, in dollars. */
const REWARD = 0.1;

const recorded = new Table<Referral>();

/** Finds the member with this referral code. Upper and lower case don't matter. */
export const referrerWith = (code: string) =>
  members.rows.find(
    (member) => isPresent(member) && member.referral_code === code.trim().toUpperCase(),
  );

/**
 * Without a referrer nothing is recorded. There is no check for an earlier row, so call this once
 * for each member.
 */
export function recordReferral({ id, referredBy }: Member, date?: string) {
  if (!referredBy) return;
  recorded.add({ referrerId: referredBy, memberId: id, created_date: localText(date) });
}

export const referrals: Area = {
  seed: () => {
    const joined = {
      grace: '2024-11-09 08:15',
      samuel: '2025-01-31 14:05',
      miriam: '2025-02-01 09:40',
      peter: '2025-02-16 19:22',
    };
    for (const [name, date] of Object.entries(joined)) {
      const member = sampleNamed(name);
      // This has to be set before `recordReferral` runs, because that reads the referrer from the
      // member.
      member.referredBy = sampleNamed('anna').id;
      member.joined_date = date.slice(0, 10);
      recordReferral(member, date);
    }
  },

  paths: {
    'api/checkReferralCode': ({ fields }) => {
      const referrer = referrerWith(fields.referral_code ?? '');
      if (!referrer) return refused('No member has this referral code.');
      return done({ refered_by: referrer.full_name }, { message: 'The referral code is valid.' });
    },

    'api/getReferralList': forMember(({ member, fields }) => {
      const own = recorded.newestFirst.filter(({ referrerId }) => referrerId === member.id);
      const fits = searchFor(fields.search);
      const list = own.flatMap(({ memberId, created_date }) => {
        const person = memberById(memberId)!;
        const { full_name, email, profile_image } = person;
        // Somebody who isn't present, or doesn't fit the search, is missing from the list but
        // still counts in `own`, and so in the amount.
        const isShown = isPresent(person) && fits(`${full_name} ${email}`);
        return isShown ? { full_name, email, profile_image, created_date } : [];
      });
      // The amount is rounded as text: three referrals give 0.30000000000000004 as a number, and
      // "0.30" here.
      return done({
        referral_user_list: paged(list, fields.page, 100).items,
        remain_amount: (own.length * REWARD).toFixed(2),
      });
    }),
  },
};
