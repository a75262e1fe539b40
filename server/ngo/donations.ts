/*
 * Takes donations to NGOs and shows members the history of their own. The payment handler finds
 * the giver through a temporary token instead of forMember, checks the form and stores a row with
 * donate, which the seed uses as well. The history reads the same table and looks up each NGO at
 * that moment.
 */
import { type Area, done, forMember, loginOver, refused } from '../frame.ts';
import type { Member } from '../members.ts';
import { Table } from '../table.ts';
import { holderOf } from '../tokens.ts';
import { approved, ngoRecord, ngos, typeName } from './ngos.ts';

/** "0" failed, "1" paid, "2" pending. */
type Status = '0' | '1' | '2';

interface Donation {
  id: number;
  giver: number;
  ngo: number;
  amount: string;
  payment_status: Status;
}

const donations = new Table<Donation>();

export const donate = (giver: Member, ngo: number, amount: string, payment_status: Status = '2') =>
  donations.add({ giver: giver.id, ngo, amount, payment_status });

const donationRecord = ({ id, ngo, amount, payment_status }: Donation) => {
  // The NGO of a donation has to stay in its table: without it, ngoRecord would throw here and the
  // whole history would fail.
  const to = ngos.get(ngo)!;
  const { name, file_path, filename } = ngoRecord(to);
  const given = { amount, money: amount, payment_status };
  return { id, name, file_path, filename, ngo_type: typeName(to), ...given };
};

export const donationPaths = {
  'api/getPaymentHistory': forMember(({ member }) =>
    done(donations.newestFirst.filter(({ giver }) => giver === member.id).map(donationRecord)),
  ),

  /** The local server transfers no money, so the donation stays pending. */
  'api/addPayment': ({ headers, fields }) => {
    const giver = holderOf(headers.tempaccesstoken, 'registration');
    if (!giver) return loginOver;
    const { ngo_id, wallet_address = '', amount = '' } = fields;
    // A pending NGO is refused like an unknown one. A missing id becomes NaN, which equals no id.
    const ngo = approved().find(({ id }) => id === Number(ngo_id));
    if (!ngo) return refused('This NGO takes no donations.');
    // The negation also catches NaN: 'abc' gives NaN, and NaN > 0 is false. An empty amount counts
    // as 0.
    if (!(Number(amount) > 0)) return refused('Please check the amount.');
    if (wallet_address.trim().length < 6) return refused('Please check the address.');
    donate(giver, ngo.id, amount);
    return done('', { message: 'Thank you! Your donation is on its way.' });
  },
} satisfies Area['paths'];
