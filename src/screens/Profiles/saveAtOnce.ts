import { saveProfileFields } from '@/core/data/ownProfile';
import type { Field, Form } from '@/shared/forms/fields';

/**
 * Saves fields of the own profile, which show at once and go back when the server doesn't take them. Says
 * whether it has.
 */
export function saveAtOnce(path: string, fields: Field[], form: Form): Promise<boolean> {
  // The profile holds what is chosen as a number.
  const codes = fields
    .filter(({ kind }) => kind === 'choice')
    .map(({ name }) => [name, Number(form[name])]);
  return saveProfileFields(path, form, { ...form, ...Object.fromEntries(codes) });
}
