import { ApiList } from '@/core/connection/ApiList';
import type { Into } from '@/core/data/slots';
import { storedValue } from '@/core/data/stored';
import {
  heightOption,
  hobbyOptions,
  incomeOption,
  matrimonyDashboard,
  matrimonyProfile,
  type MatrimonyProfile,
  namedOption,
  partnerPreference,
  placeOption,
  titledOption,
} from '@/core/records/matrimony';
import { filled, type Id, list, type Shape, text } from '@/core/records/shape';

import { matches } from './matches';

/** Lists of options are loaded only once while the app runs. */
const asked = { urlencoded: true, freshFor: Infinity };

/** A list of options. An empty one counts as a failure. */
const choices = <Option>(path: string, option: Shape<Option>, into: Into<Option[]>) =>
  storedValue<[], Option[]>({ ...asked, path, reads: filled(list(option)), into });

export const getMatrimonyReligions = choices(
  ApiList.GET_MATRI_RELIGION,
  titledOption,
  'GET_MATRI_RELIGIONS',
);
export const getMatrimonyCommunity = choices(
  ApiList.GET_MATRI_COMMUNITY,
  titledOption,
  'GET_MATRI_COMMUNITY',
);
export const getMatrimonyCountry = choices(
  ApiList.GET_MATRI_COUNTRY,
  namedOption,
  'GET_MATRI_COUNTRY',
);
export const getMatrimonyLanguage = choices(
  ApiList.GET_MATRI_LANGUAGE,
  namedOption,
  'GET_MATRI_LANGUAGE_FOR_MOTHER_TONGUE',
);
export const getMatrimonyHeight = choices(
  ApiList.GET_MATRI_HEIGHT,
  heightOption,
  'GET_MATRI_HEIGHT',
);
export const getMatrimonyQualificationOption = choices(
  ApiList.GET_MATRI_QUALIFICATION_OPTION,
  titledOption,
  'GET_MATRI_QUALIFICATION_OPTION',
);
export const getMatrimonyIncomeOptions = choices(
  ApiList.GET_MATRI_INCOME_LIST,
  incomeOption,
  'GET_MATRI_INCOME_LIST',
);

export const getMatrimonyState = storedValue({
  ...asked,
  path: ApiList.GET_MATRI_STATE,
  fields: (country_id: Id) => ({ country_id }),
  reads: list(placeOption),
  into: 'GET_MATRI_STATE',
});

/** The cities of a state, or of a country without states. */
export const getMatrimonyCity = storedValue({
  ...asked,
  path: ApiList.GET_MATRI_CITY,
  fields: (place: Id, kind?: string) =>
    kind === 'state' ? { state_id: place } : { country_id: place },
  reads: list(placeOption),
  into: 'GET_MATRI_CITY',
});

export const getMatrimonyHobbies = storedValue({
  ...asked,
  path: ApiList.GET_MATRI_HOBBIES,
  reads: hobbyOptions,
  into: 'GET_MATRI_HOBBIES',
});

/** For members without a matrimony profile the server sends an empty record. */
const orNone: Shape<Partial<MatrimonyProfile>> = { read: matrimonyProfile.read, empty: {} };

/** Loads the member's own matrimony profile. */
export const getMatriProfileDetails = storedValue({
  path: ApiList.GET_MATRI_USER_DETAILS,
  urlencoded: true,
  fields: (user_id: Id) => ({ user_id }),
  reads: orNone,
  into: 'GET_MATRI_USER_DETAILS',
  copy: 'MaritalProfileDetails',
});

/** False for the empty record of a member without a profile. */
export const isProfile = (own: Partial<MatrimonyProfile> | null): own is MatrimonyProfile =>
  own?.user_id !== undefined;

/** Loads the partner preferences. */
export const GetMatriPartnerPreference = storedValue({
  ...asked,
  path: ApiList.GET_MATRI_PARTNER_PREFERENCE,
  reads: partnerPreference,
  quiet: false,
  into: 'GET_MATRI_PARTNER_PREFERENCE',
});

export const getMatrimonyDashboard = storedValue({
  path: ApiList.GET_MATRI_DASHBOARD,
  urlencoded: true,
  reads: matrimonyDashboard,
  kind: matches.within('featured', 'newMatches'),
  onFocus: true,
  into: 'GET_MATRI_DASHBOARD',
});

/** The ids come as one text, separated by commas. */
const joinedIds: Shape<string[]> = {
  read: (given) => text.read(given)?.split(',').filter(Boolean),
};

/** Loads the ids of the member's matrimony connections, which the chat list marks. */
export const getMatriConnectionsIds = storedValue({
  path: ApiList.GET_MATRI_ACCEPTED_CONNECTIONS_IDS,
  urlencoded: true,
  reads: joinedIds,
  into: 'GET_MATRI_ACCEPTED_CONNECTIONS_IDS',
});
