import type { StoredValue } from '@/core/data/stored';
import { useStored } from '@/core/hooks/useStored';
import type { PartnerPreference, PreferenceEntry } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

import {
  getMatrimonyCommunity,
  getMatrimonyCountry,
  getMatrimonyLanguage,
  getMatrimonyQualificationOption,
  getMatrimonyReligions,
} from '../data';
import { diets, employers, maritalStatuses } from '../MatrimonyLabels';
import { namedRow, titledRow } from '../optionRows';

export interface Choice {
  id: Id;
  name: string;
}

interface Options {
  useOptions: () => { options: Choice[] | null; failed: boolean; reload: () => unknown };
  /** Those that are there already. */
  known: () => Choice[];
}

/** Options that the server has. */
const asked = <Option>(
  source: StoredValue<[], Option[]>,
  choiceOf: (option: Option) => Choice,
): Options => ({
  useOptions: () => {
    const { value, failed, reload } = useStored(source);
    return { options: value?.map(choiceOf) ?? null, failed, reload };
  },
  known: () => source.known()?.map(choiceOf) ?? [],
});

/** Options that the server has codes for. Not all that it knows are offered. */
function coded(names: Record<number, string>, offered = Infinity) {
  const all = Object.entries(names).map(([code, name]) => ({ id: Number(code), name }));
  const options = all.filter(({ id }) => id <= offered);
  const answer = { options, failed: false, reload: () => undefined };
  return { names, useOptions: () => answer, known: () => options };
}

export interface ListPreference extends Options {
  /** The titles of its editor, and of the options there. */
  title: string;
  heading: string;
  /** Said when nothing is chosen. */
  none: string;
  /** Where the preference holds what is chosen. */
  list: {
    [Name in keyof PartnerPreference]: PartnerPreference[Name] extends PreferenceEntry[]
      ? Name
      : never;
  }[keyof PartnerPreference];
  /** What the server calls an option in a form, and by which type it knows the entry. */
  field: string;
  type?: number | string;
  /** The names of its codes, where it comes with codes. */
  names?: Record<number, string>;
  /** It can't be left open to all. */
  narrow?: boolean;
  searchable?: boolean;
}

/** The preferences of which several options can be chosen, by the names under which they are sent. */
export const listPreferences = {
  marital_status: {
    ...coded(maritalStatuses),
    title: 'Marital Status',
    heading: 'Set Marital Status',
    none: "Please select at least one marital status as your preferred partner's status.",
    list: 'marital_status',
    field: 'marital_status',
  },
  religion: {
    ...asked(getMatrimonyReligions, titledRow),
    title: 'Religion',
    heading: 'Set Religion',
    none: "Kindly choose at least one religion to specify your preferred partner's religious background.",
    list: 'religion',
    field: 'religion_id',
    type: 1,
  },
  community: {
    ...asked(getMatrimonyCommunity, titledRow),
    title: 'Community',
    heading: 'Set Community',
    none: "Kindly choose at least one community to specify your preferred partner's community.",
    list: 'community',
    field: 'community_id',
    type: 2,
  },
  mother_tounge: {
    ...asked(getMatrimonyLanguage, namedRow),
    title: 'Mother Tongue',
    heading: 'Set Mother Tongue',
    none: "Please select at least one language as your preferred partner's Language.",
    list: 'mother_tounge',
    field: 'mother_tounge_id',
    type: 3,
    searchable: true,
  },
  country: {
    ...asked(getMatrimonyCountry, namedRow),
    title: 'Country',
    heading: 'Set Country',
    none: "Please select at least one country as your preferred partner's location.",
    list: 'country',
    field: 'country_id',
    type: '4',
    narrow: true,
    searchable: true,
  },
  qualifications: {
    ...asked(getMatrimonyQualificationOption, titledRow),
    title: 'Qualification',
    heading: 'Set Qualification',
    none: "Please select at least one Qualification as your preferred partner's Qualification.",
    list: 'qualification',
    field: 'qualification',
    type: 7,
  },
  working_with: {
    ...coded(employers, 4),
    title: 'Working With',
    heading: 'Set Working With',
    none: 'Kindly choose at least one type of organization that you prefer your partner to be working with.',
    list: 'working_with',
    field: 'working_with',
    type: 8,
  },
  diet: {
    ...coded(diets),
    title: 'Diet',
    heading: 'Set Diet',
    none: 'Ensure you select at least one dietary preference for your potential partner.',
    list: 'diet',
    field: 'diet',
    type: 11,
  },
} satisfies Record<string, ListPreference>;

export type ListName = keyof typeof listPreferences;
