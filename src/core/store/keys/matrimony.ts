/*
 * Defines the matrimony slice: the options for the forms, the member's own profile, the dashboard,
 * and the partner preferences both as stored and as edited. Edits have a row of their own, so the
 * stored preferences stay as they were until they are set themselves.
 */
import type {
  HeightOption,
  HobbyOptions,
  IncomeOption,
  MatrimonyDashboard,
  MatrimonyProfile,
  NamedOption,
  PartnerPreference,
  PlaceOption,
  PreferenceEdits,
  TitledOption,
} from '../../records/matrimony';
import { key } from './slice';

/**
 * Null in `matrimonyProfileDetails` means not loaded, and a profile without an id means loaded but
 * not created, so a check for null alone doesn't show whether the member has a profile.
 * `matriConnectionIds` is a list only once it has been set; test it with `Array.isArray` before
 * using list methods.
 */
export const matrimonyKeys = {
  matrimonyQualificationOptions: key(
    'GET_MATRI_QUALIFICATION_OPTION',
    null as TitledOption[] | null,
  ),
  matrimonyReligions: key('GET_MATRI_RELIGIONS', null as TitledOption[] | null),
  matrimonyCommunity: key('GET_MATRI_COMMUNITY', null as TitledOption[] | null),
  matrimonyCountry: key('GET_MATRI_COUNTRY', null as NamedOption[] | null),
  matrimonyLangForMothertTongue: key(
    'GET_MATRI_LANGUAGE_FOR_MOTHER_TONGUE',
    null as NamedOption[] | null,
  ),
  matrimonyState: key('GET_MATRI_STATE', null as PlaceOption[] | null),
  matrimonyCity: key('GET_MATRI_CITY', null as PlaceOption[] | null),
  matrimonyHeight: key('GET_MATRI_HEIGHT', null as HeightOption[] | null),
  matrimonyHobbies: key('GET_MATRI_HOBBIES', null as HobbyOptions | null),
  matrimonyIncomeOptions: key('GET_MATRI_INCOME_LIST', null as IncomeOption[] | null),
  /** A profile without an id means that the member hasn't created one yet. */
  matrimonyProfileDetails: key('GET_MATRI_USER_DETAILS', null as Partial<MatrimonyProfile> | null),
  matrimonyDashboard: key('GET_MATRI_DASHBOARD', null as MatrimonyDashboard | null),
  matrimonyPartnerPreference: key('GET_MATRI_PARTNER_PREFERENCE', null as PartnerPreference | null),
  /** Changed preferences that haven't been sent yet. */
  editedUserPreference: key('STORE_USER_PREFERENCE', {} as PreferenceEdits),
  matriConnectionIds: key('GET_MATRI_ACCEPTED_CONNECTIONS_IDS', '' as '' | string[]),
};
