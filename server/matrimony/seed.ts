/*
 * Fills the table of matrimony profiles from sample data when the server seeds itself. Each
 * profile joins a member's own row with the `answers` stored under that member's first name, and
 * texts such as a religion or a hobby become ids of options on the way. Members that already exist
 * come first, then the newcomers, who are first added as members, and finally the connections,
 * which need the ids of both sides. The members and the entries of their "About" pages have to be
 * there before.
 */
import { type SceneName, scenes } from '../media/index.ts';
import { addSample, type Member, members, sampleNamed } from '../members.ts';
import { entries } from '../profiles/about.ts';
import { languagesWith } from '../profiles/languages.ts';
import { DAY, now } from '../times.ts';
import { setConnection, type State } from './connections.ts';
import {
  allHobbies,
  communities,
  heights,
  incomes,
  qualifications,
  religions,
  withId,
} from './options.ts';
import { cities } from './places.ts';
import { type Family, profiles } from './profiles.ts';
import { answers, newcomers } from './samples.ts';

/** The pictures that members with these hobbies add to their profiles. */
const hobbyScenes: Record<string, SceneName> = {
  Astronomy: 'starry-night',
  Baking: 'birthday-cake',
  Choir: 'choir',
  Cooking: 'campfire',
  Fishing: 'fishing-boat',
  Gardening: 'flowers',
  Hiking: 'mountains',
  Piano: 'piano',
  Running: 'forest-path',
  Swimming: 'lighthouse',
  Travelling: 'harbour',
};

/** The code of the marital status for each code of a relationship. */
const maritalStatus: Record<number, string> = { 1: '1', 5: '3', 6: '4' };

/**
 * Finds the id of an option by its text. If there is none, the server doesn't start, and shows the text.
 */
function idOf(rows: { id: number; title?: string; name?: string }[], text: string): string {
  // `name` counts only in rows without a `title`. If two rows have the same text, the first one
  // wins.
  const row = rows.find(({ title, name }) => text === (title ?? name));
  if (!row) throw new Error(`${text} can't be chosen`);
  return String(row.id);
}

/**
 * First names in lower case, because `sampleNamed` builds an email address from them.
 */
const connections: [from: string, to: string, state: State][] = [
  ['daniel', 'esther', '1'],
  ['daniel', 'paula', '0'],
  ['ingrid', 'daniel', '0'],
  ['beatriz', 'daniel', '0'],
  ['daniel', 'sofia', '2'],
  ['samuel', 'teresa', '1'],
  ['joy', 'aaron', '0'],
];

/** The office or college on the member's "About" page. */
const placeOf = (member: Member, list: 'work' | 'education') =>
  String(
    entries.rows.find((entry) => entry.member === member.id && entry.list === list)?.fields
      .collage_office ?? '',
  );

/**
 * Splits six values by their position, so a comma inside one of them would shift all that follow.
 * The numbers of brothers and sisters stay texts.
 */
function familyOf(home: string): Family {
  const [father_name, mother_name, total_brothers, total_sisters, financial_status, native_place] =
    home.split(',');
  return {
    father_name,
    mother_name,
    total_brothers,
    total_sisters,
    financial_status,
    native_place,
  };
}

/**
 * The fields about children. A negative number means that they live elsewhere. Single people have no such
 * fields.
 */
function childrenOf(status: string, children: number) {
  if (status === '1') return { children_status: '', no_of_children: '' };
  if (children === 0) return { children_status: 'No', no_of_children: '' };
  // For example, -2 gives "Yes, Not living together" and "2", while 4 gives "Yes, Living together"
  // and "More than 3".
  const count = Math.abs(children);
  return {
    children_status: children > 0 ? 'Yes, Living together' : 'Yes, Not living together',
    no_of_children: count > 3 ? 'More than 3' : String(count),
  };
}

/**
 * Expects a member whose first name is in `answers`, whose relationship is in `maritalStatus` and
 * whose address is the name of a city. `seedProfiles` checks the first two only for existing
 * members; the data of the newcomers has to fulfil them by itself.
 */
function addProfile(member: Member, created: number, office: string, college: string) {
  // Only the first two words of the name are used.
  const [first_name, last_name] = member.full_name.split(' ');
  const [
    community,
    tongue,
    height,
    diet,
    hobbies,
    qualification,
    income,
    workWith,
    children,
    home,
  ] = answers[first_name];
  const marital_status = maritalStatus[member.relationship];
  const city = cities.find(({ name }) => name === member.address)!;
  // The range also decides about work: without one, `work_status` is "2", and the occupation, the
  // company and both ends of the income stay empty.
  const range = withId(incomes, income);
  const likes = hobbies.split(',');
  // The pictures follow the order of `scenes`, not that of the hobbies: "Piano,Hiking" gives the
  // mountains first, then the piano. A hobby without a scene adds nothing.
  const shown = scenes.filter(({ name }) => likes.some((hobby) => hobbyScenes[hobby] === name));
  profiles.add({
    id: member.id,
    created,
    pictures: [member.profile_image, ...shown.map(({ image }) => image)],
    hobbies: likes.map((hobby) => Number(idOf(allHobbies, hobby))),
    ...(home && { family: familyOf(home) }),
    first_name,
    last_name,
    gender: String(member.gender),
    dob: member.dob,
    phone: member.phone,
    email: member.email,
    religion_id: idOf(religions, member.faith),
    community_id: idOf(communities, community),
    language_id: idOf(languagesWith(), tongue),
    country_id: String(city.country_id),
    state_id: String(city.state_id),
    city_id: String(city.id),
    marital_status,
    diet: String(diet),
    height_id: String(heights.find(({ feet, inch }) => `${feet} ${inch}` === height)!.id),
    ...childrenOf(marital_status, children),
    h_qualification: idOf(qualifications, qualification),
    h_college1: college,
    work_status: range ? '1' : '2',
    work_with: String(workWith),
    other_work_with_desc: '',
    occupation: range ? member.work : '',
    current_compony: range ? office : '',
    annual_income_from: String(range?.income_from ?? ''),
    annual_income_to: String(range?.income_to ?? ''),
    my_self_desc: member.bio,
  });
}

/** Creates the matrimony profiles of sample members and of the newcomers. */
export function seedProfiles() {
  // This list is complete before the newcomers join the table, so none of them gets a second
  // profile here.
  const free = members.rows.filter(
    ({ full_name, relationship }) =>
      maritalStatus[relationship] && answers[full_name.split(' ')[0]],
  );
  // The profiles are 20, 23, 26 days old and so on, all older than that of the first newcomer,
  // which is one day old.
  free.forEach((member, index) => {
    const college = placeOf(member, 'education') || 'Larkmere High School';
    addProfile(
      member,
      now() - (20 + index * 3) * DAY,
      placeOf(member, 'work') || member.work,
      college,
    );
  });
  newcomers.forEach((row, index) => {
    const [name, gender, birthday, town, work, office, college, relationship, faith, bio] = row;
    const person = { name, gender, birthday, town, work };
    // `addSample` leaves these three fields blank, but `addProfile` reads them, so they are set in
    // between. The growing length of the table gives each newcomer another index, and thereby
    // another phone number.
    const member = Object.assign(addSample(person, members.rows.length), {
      relationship,
      faith,
      bio,
    });
    addProfile(member, now() - (index + 1) * DAY, office, college);
  });
  // Comes last, because a name without a member would fail at `.id`.
  connections.forEach(([from, to, state]) =>
    setConnection(sampleNamed(from).id, sampleNamed(to).id, state),
  );
}
