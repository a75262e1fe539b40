import { useRoute } from '@react-navigation/native';

import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { useSubmit } from '@/core/hooks/useSubmit';
import { openFrom } from '@/navigation/open';

/** The fields that are sent if the member skips the details. */
export const skipped = {
  mother_name: '',
  father_name: '',
  total_sisters: '',
  total_brothers: '',
  birth_place: '',
  financial_status: '',
  is_available_family_details: '2',
};

/** Sends the family details, or that the member skips them, and then opens the hobbies. */
export function useFamilyDetails() {
  const screen = useRoute();
  const { busy, submit } = useSubmit();

  /** Resolves with true if the registration goes on. */
  async function send(fields: FormFields) {
    const { kind } = await submit({
      path: ApiList.ADD_MATRI_FAMILY_DETAILS,
      fields,
      urlencoded: true,
      retry: true,
    });
    // A refusal doesn't matter if the member has skipped the details. Otherwise they can correct them.
    const goesOn = kind === 'done' || (kind === 'refused' && fields === skipped);
    if (goesOn) openFrom(screen, 'Step9_Hobbies');
    return goesOn;
  }
  return { busy, send };
}
