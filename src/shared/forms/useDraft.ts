import { useCallback, useState } from 'react';

import { onLoginEnd } from '@/core/connection/session';

interface Unsent {
  changed: object;
  /** The saved values at the time of the change. */
  present: object;
  isOnTheWay: boolean;
}

/** Changes from forms that closed before they were saved, by the names of the forms. */
const unsent = new Map<string, Unsent>();
onLoginEnd(() => unsent.clear());

/** The changes that were kept for a form. Fields that have been saved elsewhere since are left out. */
function unsentIn<Fields extends object>(name: string, present: Fields): Partial<Fields> {
  const kept = unsent.get(name);
  if (!kept) return {};
  const { changed, present: before, isOnTheWay } = kept as Unsent & { present: Fields };
  const stands = ([field]: [string, unknown]) =>
    isOnTheWay || before[field as keyof Fields] === present[field as keyof Fields];
  return Object.fromEntries(Object.entries(changed).filter(stands)) as Partial<Fields>;
}

/**
 * The values of a form: the saved ones, with the member's changes on top. If the form closes before it is
 * saved, it needs a `name`. Then it shows changes that could not be saved when it opens again.
 */
export function useDraft<Fields extends object>(present: Fields, name = '') {
  const [changed, change] = useState(() => unsentIn(name, present));
  const fill = useCallback(
    (part: Partial<Fields>) => change((before) => ({ ...before, ...part })),
    [],
  );

  /** Keeps the changes until `saving` resolves to true. */
  async function keepUntil(saving: Promise<boolean>) {
    const kept: Unsent = { changed, present, isOnTheWay: true };
    unsent.set(name, kept);
    const isSaved = await saving;
    kept.isOnTheWay = false;
    if (isSaved && unsent.get(name) === kept) unsent.delete(name);
  }

  return [{ ...present, ...changed }, fill, keepUntil] as const;
}
