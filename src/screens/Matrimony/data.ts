import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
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

/** Answers to choose from, which stay as they are for as long as the app runs. */
const asked = { freshFor: Infinity };

/** A list to choose from. An empty one is no answer. */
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

/** The cities of a state, or of a country where no state is known. */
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

/** Members without a matrimony profile have one without content. */
const orNone: Shape<Partial<MatrimonyProfile>> = { read: matrimonyProfile.read, empty: {} };

/** Reads the member's own matrimony profile. */
export const getMatriProfileDetails = storedValue({
  path: ApiList.GET_MATRI_USER_DETAILS,
  fields: (user_id: Id) => ({ user_id }),
  reads: orNone,
  into: 'GET_MATRI_USER_DETAILS',
  copy: 'MaritalProfileDetails',
});

/** Whether the member is known to have one. */
export async function hasMatrimonyProfile(): Promise<boolean> {
  const own = await getMatriProfileDetails(ManageData.LoginUserID);
  return own?.user_id !== undefined;
}

/**
 * Has the home know of a profile that was just created, also while the server can't be asked for it: whoever
 * has none is asked to make one.
 */
export function showAsCreated(form: object) {
  const user_id = ManageData.LoginUserID;
  const own = matrimonyProfile.read({ ...form, user_id, is_approved: '0' });
  getMatriProfileDetails.begin(user_id)(own);
  void getMatriProfileDetails(user_id);
}

/** Reads whom the member looks for. */
export const GetMatriPartnerPreference = storedValue({
  ...asked,
  path: ApiList.GET_MATRI_PARTNER_PREFERENCE,
  reads: partnerPreference,
  quiet: false,
  into: 'GET_MATRI_PARTNER_PREFERENCE',
});

export const getMatrimonyDashboard = storedValue({
  path: ApiList.GET_MATRI_DASHBOARD,
  reads: matrimonyDashboard,
  kind: matches.within('featured', 'newMatches'),
  onFocus: true,
  into: 'GET_MATRI_DASHBOARD',
});

/** Ids come as one text, with commas between them. */
const joinedIds: Shape<string[]> = {
  read: (given) => text.read(given)?.split(',').filter(Boolean),
};

/** Reads with whom the member is connected by matrimony; the chat list marks them. */
export const getMatriConnectionsIds = storedValue({
  path: ApiList.GET_MATRI_ACCEPTED_CONNECTIONS_IDS,
  reads: joinedIds,
  into: 'GET_MATRI_ACCEPTED_CONNECTIONS_IDS',
});
