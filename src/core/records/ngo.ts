import { type Id, id, list, type Of, optional, record, text } from './shape';

/** The folder and the name of a picture on the server. */
const served = { file_path: text, filename: text };

const ngoPicture = record({ id, ...served });
interface NgoPicture extends Of<typeof ngoPicture> {}

const ngoMember = record({ id, name: text });
interface NgoMember extends Of<typeof ngoMember> {}

const ngoCertificate = record(served);
interface NgoCertificate extends Of<typeof ngoCertificate> {}

/** An NGO. Lists contain fewer of these fields than its own page. */
export const ngoProfile = record({
  id,
  /** The id of the member who has registered the NGO. */
  user_id: optional(id),
  name: text,
  about: text,
  address1: text,
  address2: text,
  /** The cover picture. */
  ...served,
  /** The name of the type, not its id. */
  ngo_type: text,
  work_details: text,
  fund_taken: text,
  fund_given: text,
  phone: text,
  /** The dialling code, without a plus sign. */
  country_code: text,
  /** "0": waiting for approval, "1": approved, "2": rejected. */
  is_approved: text,
  member: list<NgoMember>(ngoMember),
  gallery: list<NgoPicture>(ngoPicture),
  certificate: list<NgoCertificate>(ngoCertificate),
});
export interface NgoProfile extends Of<typeof ngoProfile> {}

export const ngoDashboard = record({
  /** The NGOs of the banner at the top. */
  banner: list<NgoProfile>(ngoProfile),
  ngo_list: list<NgoProfile>(ngoProfile),
});

export const ngoType = record({ id, name: text });

/** The answers from the first screen of the registration, which the second screen sends with its own. */
export interface NgoRegistrationForm {
  input: { ngoName: string; aboutNgo: string; addressLineOne: string; addressLineTwo: string };
  memberData: { name: string }[];
  ngoType: { id: Id; name: string };
  MobileNo: string;
  /** The dialling code. */
  typeSelected: string;
}

export const ngoDonation = record({
  /** The name of the NGO. */
  name: text,
  ngo_type: text,
  ...served,
  amount: text,
  /** The same amount on the donation's own page. */
  money: text,
  /** "0": failed, "1": paid, "2": in progress. */
  payment_status: text,
});
export interface NgoDonation extends Of<typeof ngoDonation> {}
