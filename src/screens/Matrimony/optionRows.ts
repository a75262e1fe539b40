import type { DropdownRow } from '@/components/form/DropdownComp';
import type { HeightOption, IncomeOption, TitledOption } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

import { incomeText } from './texts';

// Options of the server as rows of a dropdown. `short` is shown in the field once one is chosen.

export const titledRow = ({ id, title }: TitledOption): DropdownRow => ({ id, name: title });

export const namedRow = ({ id, name }: { id: Id; name: string }): DropdownRow => ({ id, name });

export const heightRow = ({ id, feet, inch, cm }: HeightOption): DropdownRow => ({
  id,
  name: `${feet} Feet ${inch} Inches - (${cm} Cm)`,
  short: `${feet} feet ${inch} inches`,
});

export function incomeRow({ id, income_from, income_to }: IncomeOption): DropdownRow {
  const hasBothEnds = Number(income_from) > 0 && Number(income_to) > 0;
  const short = hasBothEnds
    ? `${income_from} LPA to ${income_to} LPA`
    : incomeText(income_from, income_to);
  return { id, name: short.toUpperCase(), short };
}
