import type { DropdownRow } from '@/components/form/DropdownComp';
import type { Given, StoredValue } from '@/core/data/stored';
import { useStored } from '@/core/hooks/useStored';

import type { Form } from './fields';

/** The options of a field, loaded from the server. */
export interface OptionList {
  useOptions: (form: Form) => {
    /** null until they are loaded. */
    options: DropdownRow[] | null;
    failed: boolean;
    onRetry: () => unknown;
  };
}

/**
 * Creates an option list from a stored value. `idsIn` returns the answers that the list depends on, such as
 * the state for a list of cities.
 */
export const optionList = <Ids extends Given, Option>(
  source: StoredValue<Ids, Option[]>,
  rowOf: (option: Option) => DropdownRow,
  idsIn: (form: Form) => [...Ids],
): OptionList => ({
  useOptions: (form) => {
    const { value, failed, reload } = useStored(source, ...idsIn(form));
    return { options: value?.map(rowOf) ?? null, failed, onRetry: reload };
  },
});
