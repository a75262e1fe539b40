import type { DropdownRow } from '@/components/form/DropdownComp';
import type { Given, StoredValue } from '@/core/data/stored';
import { useStored } from '@/core/hooks/useStored';

import type { Form } from './fields';

/** Answers to choose from that the server has. */
export interface OptionList {
  useOptions: (form: Form) => {
    /** Nothing until they have come. */
    options: DropdownRow[] | null;
    failed: boolean;
    onRetry: () => unknown;
  };
}

/** A list that may depend on another answer, such as the cities of a state: `idsIn` finds that one. */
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
