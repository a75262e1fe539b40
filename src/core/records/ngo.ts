import { type Id, id, list, type Of, optional, record, text } from './shape';

/** Together they are the path of a picture. */
const served = { file_path: text, filename: text };

const ngoPicture = record({ id, ...served });
interface NgoPicture extends Of<typeof ngoPicture> {}

const ngoMember = record({ id, name: text });
interface NgoMember extends Of<typeof ngoMember> {}

const ngoCertificate = record(served);
interface NgoCertificate extends Of<typeof ngoCertificate> {}

/** Lists tell less about an NGO than its own page. */
export const ngoProfile = record({
  id,
  /** Who has registered it. */
  user_id: optional(id),
  name: text,
  about: text,
  address1: text,
  address2: text,
  /** Its cover. */
  ...served,
  /** By its name. */
  ngo_type: text,
  work_details: text,
  fund_taken: text,
  fund_given: text,
  phone: text,
  /** The dialling code, without a plus sign. */
  country_code: text,
  /** "0": waits, "1": yes, "2": no. */
  is_approved: text,
  member: list<NgoMember>(ngoMember),
  gallery: list<NgoPicture>(ngoPicture),
  certificate: list<NgoCertificate>(ngoCertificate),
});
export interface NgoProfile extends Of<typeof ngoProfile> {}

export const ngoDashboard = record({
  /** Those that are shown one by one. */
  banner: list<NgoProfile>(ngoProfile),
  ngo_list: list<NgoProfile>(ngoProfile),
});

export const ngoType = record({ id, name: text });

/** What the first half of the registration hands to the second. */
export interface NgoRegistrationForm {
  input: { ngoName: string; aboutNgo: string; addressLineOne: string; addressLineTwo: string };
  memberData: { name: string }[];
  ngoType: { id: Id; name: string };
  MobileNo: string;
  /** The dialling code. */
  typeSelected: string;
}

export const ngoDonation = record({
  /** Whom it is for. */
  name: text,
  ngo_type: text,
  ...served,
  amount: text,
  /** The same amount on the donation's own page. */
  money: text,
  /** "0": failed, "1": paid, "2": on its way. */
  payment_status: text,
});
export interface NgoDonation extends Of<typeof ngoDonation> {}
