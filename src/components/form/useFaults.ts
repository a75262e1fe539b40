import { useRef, useState } from 'react';

import { showToast } from '@/core/device/toast';

/** What a field lets its form do with it. */
export interface FieldHandle {
  focus: () => void;
}

/**
 * The checks of a form, named and ordered as its fields: each says what is wrong, or nothing. A field
 * takes `{...faults.of('name')}`; its mark goes as soon as the field is right.
 */
export function useFaults<Name extends string>(checks: Record<Name, string | undefined>) {
  const [marked, mark] = useState<Name>();
  const fields = useRef<Partial<Record<Name, FieldHandle | null>>>({});
  const goTo = (name: Name) => fields.current[name]?.focus();

  return {
    /** Says the first fault and leads to its field. False when there is none. */
    found(): boolean {
      const first = (Object.keys(checks) as Name[]).find((name) => checks[name]);
      mark(first);
      if (first === undefined) return false;
      showToast(checks[first]);
      // The return key lets go of its field after this.
      setTimeout(() => goTo(first), 50);
      return true;
    },
    of: (name: Name) => ({
      fault: name === marked ? checks[name] : undefined,
      ref: (field: FieldHandle | null) => {
        fields.current[name] = field;
      },
    }),
    /** Takes the mark away, as when the form begins anew. */
    forget: () => mark(undefined),
    /** Moves the cursor to a field, as the return key of the one before it does. */
    goTo,
  };
}
