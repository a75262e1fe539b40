import { useBackKey } from '@/core/hooks/useBackKey';
import { open } from '@/navigation/open';
import { type Field, type Form, needed } from '@/shared/forms/fields';

import { registration } from './answers';
import { ProfileStep } from './ProfileStep';

const MISSING = 'Please select profile for and gender to continue.';

/** The gender that each answer to `profile_for` implies. Other answers leave the choice to the member. */
const genderOf: Record<string, string> = { 2: '1', 3: '2', 4: '1', 5: '2' };

const questions: Field[] = [
  needed('profile_for', 'This profile is for', MISSING, {
    kind: 'choice',
    choices: {
      1: 'Myself',
      2: 'My Son',
      3: 'My Daughter',
      4: 'My Brother',
      5: 'My Sister',
      6: 'My Relative',
    },
    changes: (person): Form => (person in genderOf ? { gender: genderOf[person] } : {}),
  }),
  needed('gender', 'Select gender', MISSING, {
    kind: 'choice',
    choices: { 1: 'Male', 2: 'Female' },
    follows: ({ profile_for }) => profile_for in genderOf,
  }),
];

export function Step1_GetStarted() {
  useBackKey(leave);
  return (
    <ProfileStep
      name="Step1_GetStarted"
      heading="Let's get started"
      questions={questions}
      header={{ onBack: leave }}
    />
  );
}

/** Discards all answers, so that the next registration starts from scratch. */
function leave() {
  open('More');
  registration.begin();
}
