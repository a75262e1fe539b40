import { ManageData } from '@/core/connection/ManageData';
import type { FormFields } from '@/core/connection/request';
import { matrimonyProfile } from '@/core/records/matrimony';
import { type Id, isSame } from '@/core/records/shape';
import { current } from '@/core/store/Store';

import { getMatriProfileDetails, isProfile } from '../data';

/** Asks the server whether the member has a profile. Resolves with undefined if it doesn't say. */
export async function hasMatrimonyProfile() {
  const own = await getMatriProfileDetails(ManageData.LoginUserID);
  return own ? isProfile(own) : undefined;
}

const chosenIn = <Option extends { id?: Id }>(options: Option[] | null, chosen: unknown) =>
  options?.find(({ id }) => isSame(id, String(chosen)));

/** The names of the chosen options, of which the form has only the ids. */
function namesIn(form: FormFields) {
  const height = chosenIn(current('GET_MATRI_HEIGHT'), form.height_id);
  return {
    religion_name: chosenIn(current('GET_MATRI_RELIGIONS'), form.religion_id)?.title,
    community_name: chosenIn(current('GET_MATRI_COMMUNITY'), form.community_id)?.title,
    language_name: chosenIn(current('GET_MATRI_LANGUAGE_FOR_MOTHER_TONGUE'), form.language_id)
      ?.name,
    country_name: chosenIn(current('GET_MATRI_COUNTRY'), form.country_id)?.name,
    state_name: chosenIn(current('GET_MATRI_STATE'), form.state_id)?.name,
    city_name: chosenIn(current('GET_MATRI_CITY'), form.city_id)?.name,
    h_qualification: chosenIn(current('GET_MATRI_QUALIFICATION_OPTION'), form.h_qualification)
      ?.title,
    feet: height?.feet,
    inch: height?.inch,
  };
}

/**
 * Shows a profile that was just created, until the server has sent it. Otherwise the home page would ask the
 * member to create one.
 */
export function showAsCreated(form: FormFields) {
  const user_id = ManageData.LoginUserID;
  if (isProfile(getMatriProfileDetails.known(user_id))) return;
  const own = matrimonyProfile.read({ ...form, ...namesIn(form), user_id, is_approved: '0' });
  getMatriProfileDetails.begin(user_id)(own);
  void getMatriProfileDetails(user_id);
}
