/*
 * Asks for the parents' names and the numbers of siblings. Continue sends nothing: it opens the
 * next step, which sends these answers together with its own. Skipping does send, with the
 * `skipped` fields, and asks whether to leave only if that doesn't succeed.
 */
import { keep } from '@/components/form/FilteredField';
import type { Field } from '@/shared/forms/fields';

import { ProfileStep } from './ProfileStep';
import { useExit } from './useExit';
import { skipped, useFamilyDetails } from './useFamilyDetails';

const EXIT = `Your family details are crucial for better matches. Are you sure you want to go back without completing this section?
Completing it will enhance your profile and increase your chances of finding the perfect match.`;

/**
 * A name needs two characters after trimming, so spaces alone are refused. To go on without the
 * names, the member has to skip.
 */
const parent = (name: string, label: string, missing: string): Field => ({
  name,
  label,
  placeholder: 'Enter name',
  typing: { autoCapitalize: 'words' },
  fault: (form) => (form[name].trim().length < 2 ? missing : undefined),
});

/**
 * Has no `fault`, so an empty answer is accepted; the filter keeps other characters than digits
 * out.
 */
const number = (name: string, label: string): Field => ({
  name,
  label,
  placeholder: 'Enter number',
  filter: keep.digits,
  typing: { keyboardType: 'numeric' },
});

const questions = [
  parent('mother_name', "Mother's name", "Please enter Mother's name."),
  parent('father_name', "Father's name", "Please enter Father's name."),
  number('total_sisters', 'No. of Sisters (Optional)'),
  number('total_brothers', 'No. of Brothers (Optional)'),
];

export function Step7_FamilyDetails() {
  const { busy, send } = useFamilyDetails();
  const exit = useExit(EXIT);
  return (
    <>
      <ProfileStep
        name="Step7_FamilyDetails"
        header={{ hideArrow: true }}
        heading="Add family details"
        text="This helps to find common connections"
        questions={questions}
        busy={busy}
        onSkip={async () => (await send(skipped)) || exit.ask()}
      />
      {exit.question}
    </>
  );
}
