import type { ComponentProps } from 'react';

import { open } from '@/navigation/open';
import { type Field, fieldsIn } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';

import { registration } from './answers';

interface ProfileStepProps extends Omit<
  ComponentProps<typeof FormStep>,
  'title' | 'roomy' | 'fields' | 'form' | 'onFill' | 'button' | 'buttonBelow' | 'onDone'
> {
  name: (typeof registration.steps)[number];
  questions?: Field[];
  /** By default, the next step opens. */
  onDone?: () => unknown;
}

/** One page of the registration. Its answers are kept when the member goes back or forward. */
export function ProfileStep({
  name,
  questions = [],
  onDone = () => open(registration.after(name)),
  ...page
}: ProfileStepProps) {
  const [{ form }, fill] = registration.useAnswers();
  return (
    <FormStep
      {...page}
      title="Matrimony"
      fields={fieldsIn(questions, form)}
      form={form}
      onFill={(change) => fill({ form: { ...form, ...change } })}
      button="Continue"
      buttonBelow
      roomy
      onDone={onDone}
    />
  );
}
