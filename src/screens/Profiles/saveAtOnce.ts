import { saveProfileFields } from '@/core/data/ownProfile';
import type { Field, Form } from '@/shared/forms/fields';

/**
 * Saves fields of the own profile. They show at once, and go back if the server refuses them. Resolves with
 * whether they were saved.
 */
export function saveAtOnce(path: string, fields: Field[], form: Form): Promise<boolean> {
  // The profile holds choices as numbers, the form as texts.
  const codes = fields
    .filter(({ kind }) => kind === 'choice')
    .map(({ name }) => [name, Number(form[name])]);
  return saveProfileFields(path, form, { ...form, ...Object.fromEntries(codes) });
}
