/*
 * Puts the NGO area together from its seed, its news and its paths, with the handlers for changes
 * and donations spread in from their own modules. The handlers written here only read: they pick
 * rows with approved or ngosOf and shape them with ngoRecord or ngoDetails.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import { friendsOf } from '../friends/relations.ts';
import { searchFor } from '../text.ts';
import { changePaths } from './changes.ts';
import { donationPaths } from './donations.ts';
import { approved, ngoDetails, ngoRecord, ngosOf } from './ngos.ts';
import { seedNgos } from './seed.ts';
import { ngoTypes } from './texts.ts';

/** How many NGOs the first page shows as banners. It lists the others in a row. */
const FEATURED = 4;

/** The NGOs of members. Others see a new one when it is approved. */
export const ngo: Area = {
  seed: seedNgos,

  news: (member, round) => [
    {
      from: friendsOf(member.id)[round],
      type: '17',
      subject: 'Helping together',
      message: 'The well that you gave to has water now. Thank you!',
      other: 1,
    },
  ],

  paths: {
    'api/getDashboard': forMember(() => {
      const records = approved().map(ngoRecord);
      // The seed approves eleven NGOs, which makes four banners and a list of seven. With four or
      // fewer, the list is empty.
      return done({ banner: records.slice(0, FEATURED), ngo_list: records.slice(FEATURED) });
    }),

    'api/getMyNgo': forMember(({ member }) =>
      done(ngosOf(member).map((one) => ({ ...ngoRecord(one), is_approved: one.is_approved }))),
    ),

    'api/getAllNgo': forMember(({ fields }) => {
      const fits = searchFor(fields.search);
      return done(
        approved()
          .filter(({ name }) => fits(name))
          .map(ngoRecord),
      );
    }),

    'api/getNgoDetails': forMember(({ member, fields }) => {
      // An approved NGO of the member is in both lists, but find stops at the first. Somebody
      // else's pending NGO is in neither, so it gets the same answer as a missing one.
      const found = [...approved(), ...ngosOf(member)].find(
        ({ id }) => id === Number(fields.ngo_id),
      );
      return found ? done(ngoDetails(found)) : refused('This NGO is no longer there.');
    }),

    'api/getNgoType': forMember(() => done(ngoTypes)),
    ...changePaths,
    ...donationPaths,
  },
};
