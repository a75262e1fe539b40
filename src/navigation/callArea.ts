import { sameLogin } from '@/core/connection/session';

import type { Calls, Source } from './areaFunctions';

/** Has another area load something; ends when it has, and never fails. */
export async function callArea<Name extends keyof Calls>(name: Name, ...given: Calls[Name]) {
  const isSameLogin = sameLogin();
  try {
    const { sources } = await import('./areaFunctions');
    const source: Source<Name> = sources[name];
    const area = await source();
    if (isSameLogin()) await area[name](...given);
  } catch {
    // An area that can't be fetched says so on its own screens.
  }
}
