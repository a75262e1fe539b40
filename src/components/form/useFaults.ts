import { useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';

/** What a form can do with its fields. */
export interface FieldHandle {
  focus: () => void;
}

/**
 * Checks the fields of a form. `checks` holds an error message for each wrong field, and undefined for the
 * others, in the order of the form. Pass `{...faults.of('name')}` to each field, and call `faults.found()`
 * before sending.
 */
export function useFaults<Name extends string>(checks: Record<Name, string | undefined>) {
  const [marked, mark] = useState<Name>();
  const fields = useRef<Partial<Record<Name, FieldHandle | null>>>({});
  const goTo = (name: Name) => fields.current[name]?.focus();

  return {
    /** Shows the first error and focuses its field. Returns false if there are no errors. */
    found(): boolean {
      const first = (Object.keys(checks) as Name[]).find((name) => checks[name]);
      mark(first);
      if (first === undefined) return false;
      showToast(checks[first]);
      // Later, because the return key still has to remove the focus from its own field.
      setTimeout(() => goTo(first), 50);
      return true;
    },
    of: (name: Name) => ({
      fault: name === marked ? checks[name] : undefined,
      ref: (field: FieldHandle | null) => {
        fields.current[name] = field;
      },
    }),
    /** Hides the error, for example when the form is emptied. */
    forget: () => mark(undefined),
    /** Focuses a field, for example from the return key of the field before it. */
    goTo,
  };
}
