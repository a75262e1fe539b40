/*
 * Edits the lowest and highest age as two text fields. Both start with the saved ages and stay
 * strings all the way into the edit. Each render checks them again and hands the resulting
 * message, or undefined, to `RangeEditor` together with the action that applies them.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInputComp } from '@/components/form/TextInputComp';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { ScreenProps } from '@/navigation/routes';

import { RangeEditor } from './components/RangeEditor';
import { applyEdits } from './edits';
import { isAgeValid } from './ranges';

export function MatrimonyAgePreference({ route }: ScreenProps<'MatrimonyAgePreference'>) {
  // Only the first saved entry counts. The two defaults cover a route without parameters and an
  // empty list, so both fields then start empty.
  const [saved = {}] = route.params?.alreadySelect ?? [];
  const [from, setFrom] = useState(saved.age_from ?? '');
  const [upto, setUpto] = useState(saved.age_upto ?? '');

  return (
    <RangeEditor
      title="Age Range"
      heading="Set Range"
      fault={faultIn(from, upto)}
      onApply={() => applyEdits({ age_from: from, age_upto: upto })}
    >
      <View style={styles.fields}>
        <AgeField label="From" value={from} onChangeTxt={setFrom} />
        <AgeField label="To" value={upto} onChangeTxt={setUpto} />
      </View>
    </RangeEditor>
  );
}

/**
 * Empty fields are handled first, so '25' and '' ask for the missing age instead of reporting an
 * invalid range.
 */
function faultIn(from: string, upto: string): string | undefined {
  if (!from || !upto) return 'Please enter age range in both fields.';
  return isAgeValid(from, upto)
    ? undefined
    : 'Invalid age range. Please enter a valid range (18 - 50).';
}

const AgeField = (
  props: Pick<ComponentProps<typeof TextInputComp>, 'label' | 'value' | 'onChangeTxt'>,
) => (
  <TextInputComp
    {...props}
    keyboardType="numeric"
    returnKeyType="done"
    containerStyle={styles.field}
  />
);

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: moderateScale(14) },
  field: { flex: 1 },
});
