import { useCallback, useState } from 'react';

import { onLoginEnd } from '@/core/connection/session';

/** What was changed in forms that closed before the server had it, by the names of the forms. */
const unsent = new Map<string, object>();
onLoginEnd(() => unsent.clear());

/**
 * The fields of a form: what the member has changed stands in the place of what is known, which may
 * still become newer while the form is open. A form that closes at once has a name, by which it finds
 * again what wasn't saved.
 */
export function useDraft<Fields extends object>(present: Fields, name = '') {
  const [changed, change] = useState(() => (unsent.get(name) ?? {}) as Partial<Fields>);
  const fill = useCallback(
    (part: Partial<Fields>) => change((before) => ({ ...before, ...part })),
    [],
  );

  /** `saving` tells whether the server has taken what is in the form now. */
  async function keepUntil(saving: Promise<boolean>) {
    unsent.set(name, changed);
    const isSaved = await saving;
    if (isSaved && unsent.get(name) === changed) unsent.delete(name);
  }

  return [{ ...present, ...changed }, fill, keepUntil] as const;
}
