import { key } from './slice';

export const matrimonyKeys = {
  matrimonyQualificationOptions: key('GET_MATRI_QUALIFICATION_OPTION', null as unknown),
  matrimonyReligions: key('GET_MATRI_RELIGIONS', null as unknown),
  matrimonyCommunity: key('GET_MATRI_COMMUNITY', null as unknown),
  matrimonyCountry: key('GET_MATRI_COUNTRY', null as unknown),
  matrimonyLangForMothertTongue: key('GET_MATRI_LANGUAGE_FOR_MOTHER_TONGUE', null as unknown),
  matrimonyState: key('GET_MATRI_STATE', null as unknown),
  matrimonyCity: key('GET_MATRI_CITY', null as unknown),
  matrimonyHeight: key('GET_MATRI_HEIGHT', null as unknown),
  matrimonyHobbies: key('GET_MATRI_HOBBIES', null as unknown),
  matrimonyIncomeOptions: key('GET_MATRI_INCOME_LIST', null as unknown),
  matrimonyProfileDetails: key('GET_MATRI_USER_DETAILS', null as unknown),
  matrimonyDashboard: key('GET_MATRI_DASHBOARD', null as unknown),
  matrimonyPartnerPreference: key('GET_MATRI_PARTNER_PREFERENCE', null as unknown),
  editedUserPreference: key('STORE_USER_PREFERENCE', {} as Record<string, unknown>),
  matriConnectionIds: key('GET_MATRI_ACCEPTED_CONNECTIONS_IDS', '' as string | string[]),
};
