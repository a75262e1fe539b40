/*
 * Edits the lowest and highest height with two dropdowns that share one list of stored options.
 * The saved preference holds centimetres while the edit needs ids, so the saved values are first
 * looked up among the loaded options. `RangeEditor` gets a message for as long as the pair is
 * incomplete or invalid.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DropdownComp, type DropdownRow } from '@/components/form/DropdownComp';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { HeightOption } from '@/core/records/matrimony';
import type { ScreenProps } from '@/navigation/routes';

import { getMatrimonyHeight } from '../data';
import { heightRow } from '../optionRows';
import { RangeEditor } from './components/RangeEditor';
import { applyEdits } from './edits';
import { validateHeightRange } from './ranges';

export function MatrimonyHeightPreference({ route }: ScreenProps<'MatrimonyHeightPreference'>) {
  const [saved = {}] = route.params?.alreadySelect ?? [];
  const { value: heights, failed, reload } = useStored(getMatrimonyHeight);
  // Holds only what the member has picked on this page. Saved heights aren't copied into it,
  // because their options may not be loaded yet on the first render.
  const [chosen, setChosen] = useState<{ from?: HeightOption; upto?: HeightOption }>({});
  const withCm = (cm?: string) => heights?.find((height) => height.cm === cm);
  // Worked out on each render, so the saved heights appear once the options arrive. If 150 to 170
  // is saved and the member picks only 175 as the upper end, the lower end is still found through
  // '150'.
  const from = chosen.from ?? withCm(saved.cm_from);
  const upto = chosen.upto ?? withCm(saved.cm_upto);

  const field = {
    light: true,
    title: 'Select height',
    options: heights,
    failed,
    onRetry: reload,
    rowOf,
    searchable: false,
  };
  return (
    <RangeEditor
      title="Height Range"
      heading="Set Height"
      fault={faultIn(from, upto)}
      onApply={() => applyEdits({ height_from_id: from?.id, height_upto_id: upto?.id })}
    >
      <View style={styles.fields}>
        <DropdownComp
          {...field}
          label="From"
          value={from?.id ?? ''}
          onChange={(height) => setChosen({ ...chosen, from: height })}
        />
        <DropdownComp
          {...field}
          label="To"
          value={upto?.id ?? ''}
          onChange={(height) => setChosen({ ...chosen, upto: height })}
        />
      </View>
    </RangeEditor>
  );
}

/**
 * While the options are loading, both ends are undefined and the first message applies.
 */
function faultIn(from?: HeightOption, upto?: HeightOption): string | undefined {
  if (!from || !upto) return 'Please select height range in both fields.';
  return validateHeightRange(from, upto)
    ? undefined
    : 'Invalid height range. Please select a valid range.';
}

/** The same row as in the registration, but in lower case. */
function rowOf(height: HeightOption): DropdownRow {
  // The row is copied with the new name, so the result of `heightRow` itself stays unchanged.
  const row = heightRow(height);
  return { ...row, name: row.name.toLowerCase() };
}

const styles = StyleSheet.create({ fields: { gap: moderateScale(18) } });
