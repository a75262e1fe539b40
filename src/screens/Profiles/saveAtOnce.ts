import { saveProfileFields } from '@/core/data/ownProfile';
import type { Field, Form } from '@/shared/forms/fields';

/**
 * Saves fields of the member's own profile as an optimistic update. Resolves to true if the server has saved
 * them.
 */
export function saveAtOnce(path: string, fields: Field[], form: Form): Promise<boolean> {
  // Choices are numbers in the profile, but texts in the form.
  const codes = fields
    .filter(({ kind }) => kind === 'choice')
    .map(({ name }) => [name, Number(form[name])]);
  return saveProfileFields(path, form, { ...form, ...Object.fromEntries(codes) });
}
