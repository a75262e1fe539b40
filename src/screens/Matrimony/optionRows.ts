import type { DropdownRow } from '@/components/form/DropdownComp';
import type { HeightOption, IncomeOption, TitledOption } from '@/core/records/matrimony';
import type { Id } from '@/core/records/shape';

// How the server's options stand in a sheet, and in the field once they are chosen.

export const titledRow = ({ id, title }: TitledOption): DropdownRow => ({ id, name: title });

export const namedRow = ({ id, name }: { id: Id; name: string }): DropdownRow => ({ id, name });

export const heightRow = ({ id, feet, inch, cm }: HeightOption): DropdownRow => ({
  id,
  name: `${feet} Feet ${inch} Inches - (${cm} Cm)`,
  short: `${feet} feet ${inch} inches`,
});

/** In lakhs a year. The lowest has no lower end, or one of 0, and the highest no upper one. */
export function incomeRow({ id, income_from, income_to }: IncomeOption): DropdownRow {
  const short =
    (!Number(income_from) && `Less than ${income_to} LPA`) ||
    (!Number(income_to) && `More than ${income_from} LPA`) ||
    `${income_from} LPA to ${income_to} LPA`;
  return { id, name: short.toUpperCase(), short };
}
