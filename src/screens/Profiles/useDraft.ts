import { useCallback, useState } from 'react';

/**
 * The fields of a form: what the member has changed stands in the place of what the profile says, which
 * may still become newer while the form is open.
 */
export function useDraft<Fields extends object>(present: Fields) {
  const [changed, change] = useState<Partial<Fields>>({});
  const fill = useCallback(
    (part: Partial<Fields>) => change((before) => ({ ...before, ...part })),
    [],
  );
  return [{ ...present, ...changed }, fill] as const;
}
