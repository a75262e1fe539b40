import dayjs from 'dayjs';

import { entriesIn } from '../entries.ts';
import { languagesWith } from '../profiles/languages.ts';
import { Table } from '../table.ts';
import { now } from '../times.ts';
import { communities, heights, incomes, qualifications, religions, withId } from './options.ts';
import { countries } from './places.ts';
import type { Answers, Profile } from './profiles.ts';

interface Choice {
  /** The name of the choice in the app's form. */
  field: string;
  /** The field of a profile that is compared with it. */
  answer: keyof Answers;
  /** The title of each option, by its id. */
  titles: Map<string, string>;
  /** The field that the app reads instead of `id`, if the app knows the titles itself. */
  code?: string;
}

const titled = (rows: { id: number; title?: string; name?: string }[]) =>
  new Map(rows.map(({ id, title, name }) => [String(id), title ?? name ?? '']));
const codes = (last: number) =>
  new Map(Array.from({ length: last }, (_, index) => [String(index + 1), '']));

/** The preferences for which a member can choose one or more options. */
const choices = {
  marital_status: {
    field: 'marital_status',
    answer: 'marital_status',
    titles: codes(5),
    code: 'status',
  },
  religion: { field: 'religion_id', answer: 'religion_id', titles: titled(religions) },
  community: { field: 'community_id', answer: 'community_id', titles: titled(communities) },
  mother_tounge: {
    field: 'mother_tounge_id',
    answer: 'language_id',
    titles: titled(languagesWith()),
  },
  country: { field: 'country_id', answer: 'country_id', titles: titled(countries) },
  qualifications: {
    field: 'qualification',
    answer: 'h_qualification',
    titles: titled(qualifications),
  },
  working_with: {
    field: 'working_with',
    answer: 'work_with',
    titles: codes(5),
    code: 'working_with',
  },
  diet: { field: 'diet', answer: 'diet', titles: codes(3), code: 'diet' },
} satisfies Record<string, Choice>;

type ChoiceName = keyof typeof choices;

interface Preference {
  id: number;
  owner: number;
  age_from: number;
  age_upto: number;
  height_from_id: number;
  height_upto_id: number;
  /** The ids of the chosen options. An empty list means that all options are fine. */
  chosen: Record<ChoiceName, string[]>;
  /** An id of `incomes`; 0 for any. */
  income: number;
}

const preferences = new Table<Preference>();

export const ageOf = (dob: string) => dayjs(now()).diff(dob, 'year');

// The range of ages that the app offers.
const YOUNGEST = 18;
const OLDEST = 50;
const YEARS_APART = 15;

const none = Object.fromEntries(
  Object.keys(choices).map((name) => [name, []]),
) as unknown as Record<ChoiceName, string[]>;

/** The preferences of a member. At first, only the age of the partner is limited. */
export function preferenceOf({ id, dob }: Profile): Preference {
  const age = ageOf(dob);
  return (
    preferences.rows.find(({ owner }) => owner === id) ??
    preferences.add({
      owner: id,
      age_from: Math.max(YOUNGEST, Math.min(age, OLDEST) - YEARS_APART),
      age_upto: Math.min(age + YEARS_APART, OLDEST),
      height_from_id: 1,
      height_upto_id: heights.length,
      chosen: none,
      income: 0,
    })
  );
}

export function fits(preference: Preference, other: Profile): boolean {
  const { age_from, age_upto, height_from_id, height_upto_id, chosen, income } = preference;
  const age = ageOf(other.dob);
  const height = Number(other.height_id);
  const range = withId(incomes, income);
  return (
    age >= age_from &&
    age <= age_upto &&
    height >= height_from_id &&
    height <= height_upto_id &&
    (!range || other.annual_income_from === String(range.income_from)) &&
    Object.entries(chosen).every(
      ([name, ids]) => ids.length === 0 || ids.includes(other[choices[name as ChoiceName].answer]),
    )
  );
}

/** The record of a member's preferences. */
export function preferenceData({ id, chosen, income, ...basic }: Preference) {
  const from = withId(heights, basic.height_from_id)!;
  const upto = withId(heights, basic.height_upto_id)!;
  const range = withId(incomes, income);
  const entries = (name: ChoiceName) => {
    const { code = 'id', titles }: Choice = choices[name];
    if (chosen[name].length === 0) return [{ [code]: '', title: '', open_all: '1' }];
    return chosen[name].map((one) => ({ [code]: one, title: titles.get(one), open_all: '0' }));
  };
  return {
    basic: [
      {
        id,
        age_from: basic.age_from,
        age_upto: basic.age_upto,
        feet_from: from.feet,
        inch_from: from.inch,
        cm_from: from.cm,
        feet_upto: upto.feet,
        inch_upto: upto.inch,
        cm_upto: upto.cm,
      },
    ],
    marital_status: entries('marital_status'),
    communityformatted: {
      religion: entries('religion'),
      community: entries('community'),
      mother_tounge: entries('mother_tounge'),
    },
    locationformatted: { country: entries('country') },
    educationformatted: {
      qualification: entries('qualifications'),
      working_with: entries('working_with'),
      annual_income: [
        {
          id,
          annual_income_from: range?.income_from ?? '',
          annual_income_upto: range ? Number(range.income_to) : '',
          open_all: range ? '0' : '1',
        },
      ],
    },
    otherformatted: { diet: entries('diet') },
  };
}

/** Reads the chosen options from a form. Returns undefined if there are none, or if one doesn't exist. */
function chosenIn(text: string, { field, titles }: Choice): string[] | undefined {
  const entries = entriesIn(text);
  if (String(entries[0]?.open_all) === '1') return [];
  const ids = entries.map((entry) => String(entry[field]));
  return ids.length > 0 && ids.every((id) => titles.has(id)) ? ids : undefined;
}

const BASIC = ['age_from', 'age_upto', 'height_from_id', 'height_upto_id'] as const;

/** Changes the given fields. If one is wrong, it changes nothing and returns the fault. */
export function updatePreference(
  preference: Preference,
  fields: Record<string, string | undefined>,
): string | undefined {
  const next = { ...preference, chosen: { ...preference.chosen } };

  const basic = BASIC.filter((name) => fields[name]);
  if (basic.length > 0 && fields.basic_id !== String(preference.id)) {
    return 'Please load your preferences again.';
  }
  // An age comes as it was typed. The app ignores anything after its digits.
  for (const name of basic) next[name] = parseInt(fields[name]!, 10);
  if (!(next.age_from >= YOUNGEST && next.age_upto >= next.age_from)) {
    return 'Please choose another age range.';
  }
  const [from, upto] = [next.height_from_id, next.height_upto_id].map((id) => withId(heights, id));
  if (!from || !upto || from.cm >= upto.cm) return 'Please choose another height range.';

  for (const name of Object.keys(choices) as ChoiceName[]) {
    const text = fields[name];
    if (text === undefined) continue;
    const chosen = chosenIn(text, choices[name]);
    if (!chosen) return 'Please choose from the list.';
    next.chosen[name] = chosen;
  }

  if (fields.income !== undefined) {
    const [{ income_from, income_to } = {}] = entriesIn(fields.income);
    const range = incomes.find(
      (row) =>
        String(row.income_from) === String(income_from) &&
        String(row.income_to) === String(income_to),
    );
    if (!range) return 'Please choose an income from the list.';
    next.income = range.id;
  }
  Object.assign(preference, next);
}
