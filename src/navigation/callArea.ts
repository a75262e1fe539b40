import { sameLogin } from '@/core/connection/session';

import type { Given } from './areaFunctions';

/** Calls a function that loads data of another area. Resolves when it has ended, and never rejects. */
export async function callArea<Name extends keyof Given>(name: Name, ...given: Given[Name]) {
  const isSameLogin = sameLogin();
  try {
    const { sources } = await import('./areaFunctions');
    const area = (await sources[name]()) as Record<Name, (...given: Given[Name]) => unknown>;
    if (isSameLogin()) await area[name](...given);
  } catch {
    // If the area's code can't be downloaded, its screens will say so when they open.
  }
}
