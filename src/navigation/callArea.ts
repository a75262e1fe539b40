import { sameLogin } from '@/core/connection/session';

import type { Given } from './areaFunctions';

/** Has another area load something; ends when it has, and never fails. */
export async function callArea<Name extends keyof Given>(name: Name, ...given: Given[Name]) {
  const isSameLogin = sameLogin();
  try {
    const { sources } = await import('./areaFunctions');
    const area = (await sources[name]()) as Record<Name, (...given: Given[Name]) => unknown>;
    if (isSameLogin()) await area[name](...given);
  } catch {
    // An area that can't be fetched says so on its own screens.
  }
}
