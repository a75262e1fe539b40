import {
  asItCame,
  type Id,
  id,
  list,
  type Of,
  optional,
  record,
  reference,
  type Shape,
  text,
} from './shape';

// The server sends codes as numbers or as texts. Here they are always texts.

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
   * "1": connected. "0": one of the two has sent a request. "2", "3", "5": not connected. With any other
   * value the app offers no action.
   */
  connected: text,
  /** The id of the member who has sent the request. */
  action_id: reference,
};

/** A member in a list of matches. */
export const matchEntry = record({ ...person, file_path: text });
export interface MatchEntry extends Of<typeof matchEntry> {}

/** Whether a member is connected with the signed-in one. */
export type Standing = Pick<MatchEntry, 'user_id' | 'connected' | 'action_id'>;

/** A member in a list of connections. */
export const connectionEntry = record({
  user_id: id,
  full_name: text,
  username: text,
  file_path: text,
});
export interface ConnectionEntry extends Of<typeof connectionEntry>, Standing {}

const familyDetails = record({
  father_name: text,
  mother_name: text,
  total_brothers: text,
  total_sisters: text,
  financial_status: text,
  native_place: text,
});

/** A profile for members who look for a husband or a wife. */
export const matrimonyProfile = record({
  ...person,
  /** Other members can search for the profile by this name. */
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
  /** "1": approved. "0": waiting for approval. */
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

// Options of the form's questions. Some have a title, others a name.
export const titledOption = record({ id, title: text });
export interface TitledOption extends Of<typeof titledOption> {}
export const namedOption = record({ id, name: text });
export interface NamedOption extends Of<typeof namedOption> {}

/** A state or a city. For a country without states the server sends a single row without an id. */
export const placeOption = record({ id: reference, name: text });
export interface PlaceOption extends Of<typeof placeOption> {}

export const heightOption = record({ id, feet: text, inch: text, cm: text });
export interface HeightOption extends Of<typeof heightOption> {}

/** A range of incomes in lakhs a year. One of its ends may be missing. */
export const incomeOption = record({ id, income_from: asItCame, income_to: asItCame });
export interface IncomeOption extends Of<typeof incomeOption> {}

const hobbyOption = record({ id, title: text, icon: text });
export interface HobbyOption extends Of<typeof hobbyOption> {}

/** The hobbies that members can choose from, in groups. */
export const hobbyOptions = record({
  Creative: list<HobbyOption>(hobbyOption),
  Fun: list<HobbyOption>(hobbyOption),
  Fitness: list<HobbyOption>(hobbyOption),
  Other: list<HobbyOption>(hobbyOption),
});
export interface HobbyOptions extends Of<typeof hobbyOptions> {}

/** An option that the member accepts for a partner, such as a religion; without an id, none. */
const preferenceEntry = record({
  id: optional(id),
  title: text,
  /** "1" in the first entry means that the member accepts any option. */
  open_all: text,
});
export interface PreferenceEntry extends Of<typeof preferenceEntry> {}

const fields = record({});

/** An entry without a title. The server sends a code in the field `code`, and the app knows its title. */
const coded = (code: string): Shape<PreferenceEntry> => ({
  read: (given) => {
    const entry = fields.read(given) as Record<string, unknown> | undefined;
    return preferenceEntry.read(entry && { ...entry, id: entry[code] });
  },
});

const basicPreference = record({
  id: optional(id),
  age_from: optional(text),
  age_upto: optional(text),
  feet_from: optional(text),
  inch_from: optional(text),
  cm_from: optional(text),
  feet_upto: optional(text),
  inch_upto: optional(text),
  cm_upto: optional(text),
});
export interface BasicPreference extends Of<typeof basicPreference> {}

const incomePreference = record({
  id: optional(id),
  /** In lakhs a year. Missing or 0 means no limit. */
  annual_income_from: optional(text),
  annual_income_upto: optional(text),
  open_all: optional(text),
});
export interface IncomePreference extends Of<typeof incomePreference> {}

const preferences = record({
  /** Contains a single record. */
  basic: list<BasicPreference>(basicPreference),
  marital_status: list(coded('status')),
  religion: list<PreferenceEntry>(preferenceEntry),
  community: list<PreferenceEntry>(preferenceEntry),
  mother_tounge: list<PreferenceEntry>(preferenceEntry),
  country: list<PreferenceEntry>(preferenceEntry),
  qualification: list<PreferenceEntry>(preferenceEntry),
  working_with: list(coded('working_with')),
  /** Contains a single record. */
  annual_income: list<IncomePreference>(incomePreference),
  diet: list(coded('diet')),
});
export interface PartnerPreference extends Of<typeof preferences> {}

/** Preferences without any entry. */
export const noPreference = preferences.read({})!;

/** What partner a member looks for. The server sends some lists inside of groups, which are opened here. */
export const partnerPreference: Shape<PartnerPreference> = {
  read: (given) => {
    const all = fields.read(given) as Record<string, object> | undefined;
    return preferences.read(
      all && {
        ...all,
        ...all.communityformatted,
        ...all.locationformatted,
        ...all.educationformatted,
        ...all.otherformatted,
      },
    );
  },
};

/** Changed preferences in the form that the server expects: a list is a text with its entries. */
export type PreferenceEdits = Partial<
  Record<
    | 'age_from'
    | 'age_upto'
    | 'height_from_id'
    | 'height_upto_id'
    | 'marital_status'
    | 'religion'
    | 'community'
    | 'mother_tounge'
    | 'country'
    | 'qualifications'
    | 'working_with'
    | 'income'
    | 'diet',
    Id
  >
>;
