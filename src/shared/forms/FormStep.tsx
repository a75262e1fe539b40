import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { PressArea } from '@/components/press/PressArea';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import type { Busy } from '@/core/hooks/useSubmit';

import { faultsIn, type Field, type Form } from './fields';
import { FormFields } from './FormFields';

interface FormStepProps {
  /** The title of the whole form. */
  title: string;
  /** The heading of this step, and an explanation below it. */
  heading?: string;
  text?: string;
  /** Skips this step. */
  onSkip?: () => void;
  fields: Field[];
  form: Form;
  onFill: (change: Form) => void;
  /** Content below the fields that `fields` can't describe, such as pictures. */
  children?: ReactNode;
  button: string;
  /** Puts the button below the panel instead of into it. */
  buttonBelow?: boolean;
  /** Called when the button is pressed and no field has a mistake. */
  onDone: () => void;
  /** A second button, beside the first. */
  other?: { button: string; onDone: () => void };
  busy?: Busy;
  header?: ComponentProps<typeof DarkPage>['header'];
  /** Leaves more room between the fields. */
  roomy?: boolean;
}

/**
 * A page of a form on the dark background picture. If a field has a mistake, the page shows it and moves the
 * cursor there.
 */
export function FormStep({
  title,
  heading,
  text,
  onSkip,
  fields,
  form,
  onFill,
  children,
  button,
  buttonBelow = false,
  onDone,
  other,
  busy,
  header,
  roomy = false,
}: FormStepProps) {
  const faults = useFaults(faultsIn(fields, form));
  const end = (finish: () => void) => () => {
    if (!faults.found()) finish();
  };
  const done = <WhiteButton title={button} onPress={end(onDone)} />;
  const buttons = other ? (
    <View style={styles.buttons}>
      <View style={styles.button}>
        <WhiteButton outlined title={other.button} onPress={end(other.onDone)} />
      </View>
      <View style={styles.button}>{done}</View>
    </View>
  ) : (
    done
  );
  return (
    <DarkPage hasArrow header={header} heading={title} busy={busy}>
      <Panel wide style={roomy && styles.roomy}>
        {heading !== undefined && (
          <View style={styles.head}>
            <Text role="heading" style={[CommonStyle.pageHeadingWhite, styles.heading]}>
              {heading}
            </Text>
            {onSkip && (
              <PressArea onPress={onSkip}>
                <Text style={[CommonStyle.fontRegular14White, styles.skip]}>Skip</Text>
              </PressArea>
            )}
          </View>
        )}
        {text !== undefined && <Text style={CommonStyle.fontRegular14White}>{text}</Text>}
        <FormFields dark fields={fields} form={form} onFill={onFill} faults={faults} />
        {children}
        {!buttonBelow && buttons}
      </Panel>
      {buttonBelow && buttons}
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  roomy: { gap: moderateScale(24) },
  head: inRow(12),
  heading: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: moderateScale(12) },
  // Large text needs the whole width.
  button: { flexGrow: 1, flexBasis: textBoxScale(120) },
  skip: { textDecorationLine: 'underline' },
});
