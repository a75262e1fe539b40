import { ApiList } from '@/core/connection/ApiList';
import type { FormFields } from '@/core/connection/request';
import { useSubmit } from '@/core/hooks/useSubmit';
import { open } from '@/navigation/open';

/** Tells the server of the family, or that nothing is told, and goes on to the hobbies. */
export function useFamilyDetails() {
  const { busy, submit } = useSubmit();

  /** False where the server hasn't taken it. */
  async function send(fields: FormFields) {
    const question = { path: ApiList.ADD_MATRI_FAMILY_DETAILS, fields, plain: true, quiet: false };
    const { kind } = await submit({ ...question, retry: true });
    if (kind === 'done') open('Step9_Hobbies');
    return kind === 'done';
  }
  return { busy, send };
}
