import type { StoredValue } from '@/core/data/stored';
import { useStored } from '@/core/hooks/useStored';
import type { PartnerPreference, PreferenceEdits, PreferenceEntry } from '@/core/records/matrimony';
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
  /** The options that have been loaded so far. */
  known: () => Choice[];
}

/** Options that are loaded from the server. */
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

/**
 * Options that have a code on the server. Those with a code above `offered` are shown, but can't be chosen.
 */
function coded(names: Record<number, string>, offered = Infinity) {
  const all = Object.entries(names).map(([code, name]) => ({ id: Number(code), name }));
  const options = all.filter(({ id }) => id <= offered);
  const answer = { options, failed: false, reload: () => undefined };
  return { names, useOptions: () => answer, known: () => options };
}

export interface ListPreference extends Options {
  /** The title of the editor, and the heading above the options. */
  title: string;
  heading: string;
  /** The message if the member applies without a choice. */
  none: string;
  /** The field of the partner preference that holds the choices. */
  list: {
    [Name in keyof PartnerPreference]: PartnerPreference[Name] extends PreferenceEntry[]
      ? Name
      : never;
  }[keyof PartnerPreference];
  /** The name of an option's id when it is sent, and the type that the server expects beside it. */
  field: string;
  type?: number | string;
  /** The names of the options by their codes, if they have codes. */
  names?: Record<number, string>;
  /** Leaves out "Open to all". */
  narrow?: boolean;
  searchable?: boolean;
}

/** The names under which these preferences are sent. */
export type ListName = Exclude<
  keyof PreferenceEdits,
  'age_from' | 'age_upto' | 'height_from_id' | 'height_upto_id' | 'income'
>;

/** The preferences for which several options can be chosen. */
export const listPreferences: Record<ListName, ListPreference> = {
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
};
