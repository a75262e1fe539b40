import { languagesWith } from '../profiles/languages.ts';
import { Table } from '../table.ts';
import { HOUR, now } from '../times.ts';
import { actionOf, connectedFor } from './connections.ts';
import { allHobbies, communities, heights, qualifications, religions, withId } from './options.ts';
import { cities, countries, states } from './places.ts';

/** The answers of a member, exactly as the form contains them: ids of options, codes and texts. */
export interface Answers {
  first_name: string;
  last_name: string;
  /** 1 a man, 2 a woman. */
  gender: string;
  dob: string;
  phone: string;
  email: string;
  religion_id: string;
  community_id: string;
  language_id: string;
  country_id: string;
  /** "0" in a country without states. */
  state_id: string;
  city_id: string;
  marital_status: string;
  diet: string;
  height_id: string;
  children_status: string;
  no_of_children: string;
  h_qualification: string;
  h_college1: string;
  /** "1" employed, "2" unemployed. */
  work_status: string;
  work_with: string;
  other_work_with_desc: string;
  occupation: string;
  current_compony: string;
  annual_income_from: string;
  annual_income_to: string;
  my_self_desc: string;
}

export interface Family {
  father_name: string;
  mother_name: string;
  total_brothers: string;
  total_sisters: string;
  financial_status: string;
  native_place: string;
}

export interface Profile extends Answers {
  /** The id of the member. */
  id: number;
  created: number;
  pictures: string[];
  hobbies: number[];
  family?: Family;
}

/** A new profile is approved after this time. */
const APPROVED_AFTER = HOUR;

export const profiles = new Table<Profile>();

export const isApproved = ({ created }: Profile) => now() - created >= APPROVED_AFTER;

const nameIn = (rows: { id: number; name: string }[], id: string) => withId(rows, id)?.name ?? '';
const titleIn = (rows: { id: number; title: string }[], id: string) =>
  withId(rows, id)?.title ?? '';

/** The record of a profile in a list. */
export function matchEntry(profile: Profile, viewer: number) {
  const { id, pictures, first_name, last_name, dob } = profile;
  const { feet, inch } = withId(heights, profile.height_id)!;
  return {
    user_id: id,
    file_path: pictures[0],
    first_name,
    last_name,
    dob,
    feet,
    inch,
    religion_name: titleIn(religions, profile.religion_id),
    country_name: nameIn(countries, profile.country_id),
    state_name: nameIn(states, profile.state_id),
    city_name: nameIn(cities, profile.city_id),
    connected: connectedFor(viewer, id),
  };
}

/** The fields that are hidden until two members are connected. */
const secrets = {
  phone: '',
  email: '',
  current_compony: '',
  other_work_with_desc: '',
  h_college1: '',
};

/** A profile with everything that the viewer may see. */
export function profileFor(viewer: number, profile: Profile) {
  const { id, created: _created, pictures, hobbies, family, ...answers } = profile;
  const isOpen = id === viewer || connectedFor(viewer, id) === '1';
  return {
    ...answers,
    ...matchEntry(profile, viewer),
    ...(!isOpen && secrets),
    username: `VM${10_000 + id}`,
    file_names: pictures,
    language_name: nameIn(languagesWith(), profile.language_id),
    community_name: titleIn(communities, profile.community_id),
    h_qualification: titleIn(qualifications, profile.h_qualification),
    hobby: hobbies.map((hobby) => withId(allHobbies, hobby)!),
    family_details: family
      ? { ...family, ...(!isOpen && { father_name: '', mother_name: '' }) }
      : {},
    is_approved: isApproved(profile) ? '1' : '0',
    action_id: actionOf(viewer, id),
  };
}
