import { id, list, type Of, optional, record, reference, text } from './shape';

// Codes come as numbers or as texts, and are texts here.

const person = {
  user_id: id,
  first_name: text,
  last_name: text,
  /** The day of birth, such as "1994-05-06". */
  dob: text,
  feet: text,
  inch: text,
  religion_name: text,
  country_name: text,
  state_name: text,
  city_name: text,
  /**
   * "1": connected. "0": one of the two has asked. "2", "3", "5": not connected. Anything else: there is
   * nothing to be done.
   */
  connected: text,
  /** Who has asked. */
  action_id: reference,
};

/** A member as lists of matches show them. */
export const matchEntry = record({ ...person, file_path: text });
export interface MatchEntry extends Of<typeof matchEntry> {}

const familyDetails = record({
  father_name: text,
  mother_name: text,
  total_brothers: text,
  total_sisters: text,
  financial_status: text,
  native_place: text,
});

/** What members tell of themselves to whoever looks for a husband or a wife. */
export const matrimonyProfile = record({
  ...person,
  /** What others find it by. */
  username: text,
  language_name: text,
  community_name: text,
  /** The first is the main picture. */
  file_names: list(text),
  my_self_desc: text,
  phone: text,
  email: text,
  hobby: list(record({ title: text })),
  marital_status: text,
  children_status: text,
  no_of_children: text,
  diet: text,
  /** "2": unemployed. */
  work_status: text,
  occupation: text,
  current_compony: text,
  /** In lakhs a year. */
  annual_income_from: text,
  annual_income_to: text,
  h_qualification: text,
  h_college1: text,
  family_details: optional(familyDetails),
  /** "1": approved. "0": waits for it. */
  is_approved: text,
});
export interface MatrimonyProfile extends Of<typeof matrimonyProfile> {}

const banner = record({ filename: text });

export const matrimonyDashboard = record({
  featured: list<MatchEntry>(matchEntry),
  newMatches: list<MatchEntry>(matchEntry),
  banner: list(banner),
});
export interface MatrimonyDashboard extends Of<typeof matrimonyDashboard> {}

/** Answers to choose from, which have a title or a name. */
export const titledOption = record({ id, title: text });
export interface TitledOption extends Of<typeof titledOption> {}
export const namedOption = record({ id, name: text });
export interface NamedOption extends Of<typeof namedOption> {}

/** A state or a city. A country without states has one row in their place, which has no id. */
export const placeOption = record({ id: reference, name: text });
export interface PlaceOption extends Of<typeof placeOption> {}

export const heightOption = record({ id, feet: text, inch: text, cm: text });
export interface HeightOption extends Of<typeof heightOption> {}

/** In lakhs a year; one of the two may be missing. */
export const incomeOption = record({ id, income_from: text, income_to: text });
export interface IncomeOption extends Of<typeof incomeOption> {}

export const hobbyOption = record({ id, title: text, icon: text });
export interface HobbyOption extends Of<typeof hobbyOption> {}

/** What there is to enjoy, in groups. */
export const hobbyOptions = record({
  Creative: list<HobbyOption>(hobbyOption),
  Fun: list<HobbyOption>(hobbyOption),
  Fitness: list<HobbyOption>(hobbyOption),
  Other: list<HobbyOption>(hobbyOption),
});
export interface HobbyOptions extends Of<typeof hobbyOptions> {}
