/*
 * Lets the member pick one income range from the stored options. Each option can be turned into
 * the edit that it would cause, and this serves twice: to recognise the edit that is waiting in
 * the store, and to apply the chosen one. `RangeEditor` gets a message until something is chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { RadioRow } from '@/components/form/RadioRow';
import { Loaded } from '@/components/status/Loaded';
import { useStored } from '@/core/hooks/useStored';
import type { IncomeOption } from '@/core/records/matrimony';
import { useStore } from '@/core/store/Store';
import type { ScreenProps } from '@/navigation/routes';

import { getMatrimonyIncomeOptions } from '../data';
import { incomeText } from '../texts';
import { RangeEditor } from './components/RangeEditor';
import { applyEdits, incomeEdit } from './edits';

export function MatrimonyIncomePreference({ route }: ScreenProps<'MatrimonyIncomePreference'>) {
  const { value: incomes, failed, reload } = useStored(getMatrimonyIncomeOptions);
  // `dataId` comes from the route and goes into each edit, so the comparison below and the edit
  // that is applied are built in the same way.
  const editOf = (option: IncomeOption) => incomeEdit(option, route.params?.dataId);
  // An income that hasn't been sent yet is selected when the editor opens. A saved one isn't.
  const waiting = useStore((state) => state.MatrimonyReducer.editedUserPreference.income);
  const [picked, pick] = useState<IncomeOption>();
  // A pick on this page wins over the waiting edit. Without either, or while the options are
  // loading, nothing is chosen.
  const chosen = picked ?? incomes?.find((option) => editOf(option) === waiting);

  return (
    <RangeEditor
      title="Income"
      heading="Set Income"
      fault={
        chosen
          ? undefined
          : "Please select at least one preferred range for your partner's annual income."
      }
      onApply={() => chosen && applyEdits({ income: editOf(chosen) })}
    >
      <Loaded value={incomes} failed={failed} onRetry={reload}>
        {(options) => (
          <View role="radiogroup" aria-label="Income">
            {options.map((option) => (
              <RadioRow
                key={option.id}
                markLast
                title={incomeText(option.income_from, option.income_to)}
                chosen={option.id === chosen?.id}
                onPress={() => pick(option)}
              />
            ))}
          </View>
        )}
      </Loaded>
    </RangeEditor>
  );
}
