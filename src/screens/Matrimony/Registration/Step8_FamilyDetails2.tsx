/*
 * Asks for the native place and financial status, then sends all family details at once.
 * `familyForm` picks its fields from the shared answers, so the parents and siblings from the step
 * before are included. No question has a `fault`, so both may stay empty.
 */
import type { Field } from '@/shared/forms/fields';

import { familyForm, registration } from './answers';
import { ProfileStep } from './ProfileStep';
import { useFamilyDetails } from './useFamilyDetails';

const questions: Field[] = [
  {
    heading: 'Native place (Optional)',
    hint: 'Add the place your family is originally from. if you’re unsure add current family location.',
    name: 'birth_place',
    label: 'Enter native place...',
    longest: 200,
    typing: { autoCapitalize: 'words' },
  },
  {
    name: 'financial_status',
    label: 'Family financial status (Optional)',
    kind: 'choice',
    choices: { High: 'High', Middle: 'Middle', Aspiring: 'Aspiring' },
  },
];

export function Step8_FamilyDetails2() {
  const [answers] = registration.useAnswers();
  // Passing `onDone` replaces the default of opening the next step, so what follows is up to
  // `send`.
  const { busy, send } = useFamilyDetails();
  return (
    <ProfileStep
      name="Step8_FamilyDetails2"
      heading="You are almost done!"
      text="This helps to find common connections."
      questions={questions}
      busy={busy}
      onDone={() => send(familyForm(answers))}
    />
  );
}
