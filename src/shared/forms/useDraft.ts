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

/** The changes kept for a form, without the fields that have been saved elsewhere since. */
function unsentIn<Fields extends object>(name: string, present: Fields): Partial<Fields> {
  const kept = unsent.get(name);
  if (!kept) return {};
  const { changed, present: before, isOnTheWay } = kept as Unsent & { present: Fields };
  const stands = ([field]: [string, unknown]) =>
    isOnTheWay || before[field as keyof Fields] === present[field as keyof Fields];
  return Object.fromEntries(Object.entries(changed).filter(stands)) as Partial<Fields>;
}

/**
 * The fields of a form: the member's changes on top of the saved values, which may still be renewed while
 * the form is open. A form that closes before it is saved has a name, by which the next one finds changes
 * that could not be saved.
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
