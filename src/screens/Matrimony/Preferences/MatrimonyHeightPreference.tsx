import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DropdownComp, type DropdownRow } from '@/components/form/DropdownComp';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';
import type { HeightOption } from '@/core/records/matrimony';
import type { ScreenProps } from '@/navigation/routes';

import { getMatrimonyHeight } from '../data';
import { RangeEditor } from './components/RangeEditor';
import { applyEdits } from './edits';
import { validateHeightRange } from './ranges';

export function MatrimonyHeightPreference({ route }: ScreenProps<'MatrimonyHeightPreference'>) {
  const [saved = {}] = route.params?.alreadySelect ?? [];
  const { value: heights, failed, reload } = useStored(getMatrimonyHeight);
  const [chosen, setChosen] = useState<{ from?: HeightOption; upto?: HeightOption }>({});
  const withCm = (cm?: string) => heights?.find((height) => height.cm === cm);
  const from = chosen.from ?? withCm(saved.cm_from);
  const upto = chosen.upto ?? withCm(saved.cm_upto);
  const fault =
    (!(from && upto) && 'Please select height range in both fields.') ||
    (!(from && upto && validateHeightRange(from, upto)) &&
      'Invalid height range. Please select a valid range.') ||
    undefined;

  const field = {
    light: true,
    title: 'Select height',
    options: heights,
    failed,
    onRetry: reload,
    rowOf: heightRow,
    searchable: false,
  };
  return (
    <RangeEditor
      title="Height Range"
      heading="Set Height"
      fault={fault}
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

const heightRow = ({ id, feet, inch, cm }: HeightOption): DropdownRow => {
  const short = `${feet} feet ${inch} inches`;
  return { id, short, name: `${short} - (${cm} cm)` };
};

const styles = StyleSheet.create({ fields: { gap: moderateScale(18) } });
