import { useCallback, useState } from 'react';

import { onLoginEnd } from '@/core/connection/session';

interface Unsent {
  changed: object;
  /** What was known as it was changed. */
  present: object;
  isOnTheWay: boolean;
}

/** What was changed in forms that closed before the server had it, by the names of the forms. */
const unsent = new Map<string, Unsent>();
onLoginEnd(() => unsent.clear());

/** What a form finds again. A field that has been saved elsewhere since then is newer. */
function unsentIn<Fields extends object>(name: string, present: Fields): Partial<Fields> {
  const kept = unsent.get(name);
  if (!kept) return {};
  const { changed, present: before, isOnTheWay } = kept as Unsent & { present: Fields };
  const stands = ([field]: [string, unknown]) =>
    isOnTheWay || before[field as keyof Fields] === present[field as keyof Fields];
  return Object.fromEntries(Object.entries(changed).filter(stands)) as Partial<Fields>;
}

/**
 * The fields of a form: what the member has changed stands in the place of what is known, which may
 * still become newer while the form is open. A form that closes at once has a name, by which it finds
 * again what wasn't saved.
 */
export function useDraft<Fields extends object>(present: Fields, name = '') {
  const [changed, change] = useState(() => unsentIn(name, present));
  const fill = useCallback(
    (part: Partial<Fields>) => change((before) => ({ ...before, ...part })),
    [],
  );

  /** `saving` tells whether the server has taken what is in the form now. */
  async function keepUntil(saving: Promise<boolean>) {
    const kept: Unsent = { changed, present, isOnTheWay: true };
    unsent.set(name, kept);
    const isSaved = await saving;
    kept.isOnTheWay = false;
    if (isSaved && unsent.get(name) === kept) unsent.delete(name);
  }

  return [{ ...present, ...changed }, fill, keepUntil] as const;
}
