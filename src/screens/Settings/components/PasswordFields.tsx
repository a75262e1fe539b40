/*
 * Draws one password field for each name in labels. The texts stay with the caller: a change
 * builds a new form and hands it to onChange. The faults object supplies further props for each
 * field and takes the member to the next one.
 */
import { StyleSheet, View } from 'react-native';

import { leadsTo } from '@/components/form/leadsTo';
import { PasswordField } from '@/components/form/PasswordField';
import type { useFaults } from '@/components/form/useFaults';
import { moderateScale } from '@/components/theme/ScreenSizing';

import { SIDE } from './SettingsPage';

interface PasswordFieldsProps<Name extends string> {
  /** The labels of the fields in their order, by the server's field names. */
  labels: Record<Name, string>;
  form: Record<Name, string>;
  /**
   * Receives the whole form with one entry replaced, so a state setter can be passed directly.
   */
  onChange: (form: Record<Name, string>) => void;
  faults: Pick<ReturnType<typeof useFaults<Name>>, 'of' | 'goTo'>;
}

/** Password fields below each other. The return key moves from one to the next. */
export function PasswordFields<Name extends string>({
  labels,
  form,
  onChange,
  faults,
}: PasswordFieldsProps<Name>) {
  // Object.keys keeps the order in which such names were written, so labels decides the order on
  // the screen and that of the return key.
  const names = Object.keys(labels) as Name[];
  return (
    <View style={styles.fields}>
      {names.map((name, index) => {
        // Undefined after the last name. With two names, index 0 leads to the second field, while
        // index 1 finds nothing and gets the "done" key instead.
        const next = names[index + 1];
        return (
          <PasswordField
            key={name}
            light
            {...faults.of(name)}
            placeholder={labels[name]}
            value={form[name]}
            onChangeText={(text) => onChange({ ...form, [name]: text })}
            autoComplete={name === 'old_password' ? 'current-password' : 'new-password'}
            {...(next ? leadsTo(() => faults.goTo(next)) : { returnKeyType: 'done' })}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: moderateScale(14), marginHorizontal: SIDE, marginTop: moderateScale(8) },
});
