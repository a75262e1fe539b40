import { useRoute } from '@react-navigation/native';

import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { useSubmit } from '@/core/hooks/useSubmit';
import { openFrom } from '@/navigation/open';

/** Sends the family details, or that the member skips them, and then opens the hobbies. */
export function useFamilyDetails() {
  const screen = useRoute();
  const { busy, submit } = useSubmit();

  /** Resolves with true if the server has accepted the fields. */
  async function send(fields: FormFields) {
    const { kind } = await submit({
      path: ApiList.ADD_MATRI_FAMILY_DETAILS,
      fields,
      urlencoded: true,
      retry: true,
    });
    if (kind === 'done') openFrom(screen, 'Step9_Hobbies');
    return kind === 'done';
  }
  return { busy, send };
}
