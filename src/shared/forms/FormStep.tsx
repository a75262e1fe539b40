import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { useFaults } from '@/components/form/useFaults';
import { DarkPage } from '@/components/page/DarkPage';
import { Panel } from '@/components/page/Panel';
import { WhiteButton } from '@/components/press/WhiteButton';
import { CommonStyle } from '@/components/theme/CommonStyle';
import type { Busy } from '@/core/hooks/useSubmit';

import { faultsIn, type Field, type Form } from './fields';
import { FormFields } from './FormFields';

interface FormStepProps {
  /** Of the whole form. */
  title: string;
  /** Says what to do, above the fields. */
  text?: string;
  fields: Field[];
  form: Form;
  onFill: (change: Form) => void;
  /** Stands below the fields: what no table holds, such as pictures. */
  children?: ReactNode;
  button: string;
  /** The button stands below the panel instead of in it. */
  buttonBelow?: boolean;
  /** The button, once nothing is wrong with the fields. */
  onDone: () => void;
  busy?: Busy;
  /** All is done: nothing is left to fill in. */
  isOver?: boolean;
}

/** A page of a form on the dark background picture. The first fault in it is said, and led to. */
export function FormStep({
  title,
  text,
  fields,
  form,
  onFill,
  children,
  button,
  buttonBelow = false,
  onDone,
  busy,
  isOver = false,
}: FormStepProps) {
  const faults = useFaults(faultsIn(fields, form));
  const done = <WhiteButton title={button} onPress={() => faults.found() || onDone()} />;
  return (
    <DarkPage hasArrow heading={title} busy={busy}>
      {!isOver && (
        <>
          <Panel wide>
            {text !== undefined && <Text style={CommonStyle.fontRegular14White}>{text}</Text>}
            <FormFields dark fields={fields} form={form} onFill={onFill} faults={faults} />
            {children}
            {!buttonBelow && done}
          </Panel>
          {buttonBelow && done}
        </>
      )}
    </DarkPage>
  );
}
