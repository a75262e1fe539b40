import { sameLogin } from '@/core/connection/session';

import type { Given } from './areaFunctions';

type Load<Name extends keyof Given> = (...given: Given[Name]) => unknown;

/** Calls a function that loads data of another area. Resolves when it has ended, and never rejects. */
export async function callArea<Name extends keyof Given>(name: Name, ...given: Given[Name]) {
  const isSameLogin = sameLogin();
  try {
    const { sources } = await import('./areaFunctions');
    type Area = Record<Name, Load<Name> & { join?: Load<Name> }>;
    const { [name]: load } = (await sources[name]()) as Area;
    // The screen that shows the data may have opened by now, and be loading it already.
    if (isSameLogin()) await (load.join ?? load)(...given);
  } catch {
    // If the area's code can't be downloaded, its screens will say so when they open.
  }
}
